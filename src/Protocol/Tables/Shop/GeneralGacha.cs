namespace TBL.Shop;

/// <summary>What an item gacha can give.</summary>
[Sheet]
public sealed partial class GeneralGacha
{
    [Key] public readonly int ID;
    public readonly int GachaRandomGroup;
    public readonly int ItemID;
    public readonly short ItemCount;
    public readonly short Prob;
}
