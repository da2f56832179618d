namespace TBL.ItemTable;

/// <summary>What a package holds.</summary>
[Sheet]
public sealed partial class PackageItem
{
    [Key] public readonly int ID;
    [Length(7)] public readonly int[] Item;
    [Length(7)] public readonly int[] Quantity;
    [Length(5)] public readonly int[] ClassItemGroupID;
}
