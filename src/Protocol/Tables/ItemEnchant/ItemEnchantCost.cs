namespace TBL.ItemEnchant;

/// <summary>What an enchant costs at a level, and its chances.</summary>
[Sheet]
public sealed partial class ItemEnchantCost
{
    [Key] public readonly int ID;
    public readonly int EnchantCostGroupID;
    public readonly short EnchantLv;
    public readonly int RequireGold;
    public readonly int RequireItemID;
    public readonly int RequireContentsUseLinkID;
    public readonly int ExtractBackItemID;
    public readonly int RequireItemQuantity;
    public readonly ePercentageType PercentageProbType;
    public readonly float BigSuccessProb;
    public readonly float SuccessProb;
    public readonly float FailProb;
    public readonly float BigFailProb;
}
