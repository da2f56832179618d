namespace TBL.ItemEnchant;

/// <summary>What an enchant costs at a level, and its chances.</summary>
[Sheet]
public sealed partial class ItemEnchantCost
{
    [Key] public readonly int ID;
    public readonly int EnchantCostGroupID; // cost group the row belongs to
    public readonly short EnchantLv;
    public readonly int RequireGold; // gold for one attempt
    public readonly int RequireItemID;
    public readonly int RequireContentsUseLinkID; // key of the ContentsUseLink row that lists the items accepted as enchant stones
    public readonly int ExtractBackItemID; // item handed back when the enchanted item is extracted
    public readonly int RequireItemQuantity; // stones used by one attempt
    public readonly ePercentageType PercentageProbType;
    public readonly float BigSuccessProb; // chance of a big success as a fraction of 1
    public readonly float SuccessProb; // chance of a success as a fraction of 1
    public readonly float FailProb;
    public readonly float BigFailProb;
}
