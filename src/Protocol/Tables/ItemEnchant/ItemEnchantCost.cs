namespace TBL.ItemEnchant;

/// <summary>What an enchant costs at a level, and its chances.</summary>
[Sheet]
public sealed partial class ItemEnchantCost
{
    [Key] public readonly int ID;
    /// <summary>Cost group the row belongs to.</summary>
    public readonly int EnchantCostGroupID;
    public readonly short EnchantLv;
    /// <summary>Gold for one attempt.</summary>
    public readonly int RequireGold;
    public readonly int RequireItemID;
    /// <summary>Key of the ContentsUseLink row that lists the items accepted as enchant stones.</summary>
    public readonly int RequireContentsUseLinkID;
    /// <summary>Item handed back when the enchanted item is extracted.</summary>
    public readonly int ExtractBackItemID;
    /// <summary>Stones used by one attempt.</summary>
    public readonly int RequireItemQuantity;
    public readonly ePercentageType PercentageProbType;
    /// <summary>Chance of a big success as a fraction of 1.</summary>
    public readonly float BigSuccessProb;
    /// <summary>Chance of a success as a fraction of 1.</summary>
    public readonly float SuccessProb;
    public readonly float FailProb;
    public readonly float BigFailProb;
}
