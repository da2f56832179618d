namespace TBL.ItemBuff;

/// <summary>Rules of buff potions; the first row counts.</summary>
[Sheet]
public sealed partial class BasicInfo
{
    [Key] public readonly int ID;
    public readonly byte MaxItemBuffGroupQuantity;
}
