namespace TBL.Shop;

/// <summary>What an item gacha can give.</summary>
[Sheet]
public sealed partial class GeneralGacha
{
    [Key] public readonly int ID;
    /// <summary>The random group the row belongs to.</summary>
    public readonly int GachaRandomGroup;
    public readonly int ItemID;
    public readonly short ItemCount;
    /// <summary>Its probability within the group.</summary>
    public readonly short Prob;
}
