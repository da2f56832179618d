namespace TBL.Shop;

/// <summary>What an item gacha can give.</summary>
[Sheet]
public sealed partial class GeneralGacha
{
    [Key] public readonly int ID;
    public readonly int GachaRandomGroup; // the random group the row belongs to
    public readonly int ItemID;
    public readonly short ItemCount;
    public readonly short Prob; // its probability within the group
}
