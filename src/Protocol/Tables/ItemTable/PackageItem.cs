namespace TBL.ItemTable;

/// <summary>What a package holds.</summary>
[Sheet]
public sealed partial class PackageItem
{
    [Key] public readonly int ID; // item id of the package
    [Length(7)] public readonly int[] Item; // item ids in the package
    [Length(7)] public readonly int[] Quantity;
    [Length(5)] public readonly int[] ClassItemGroupID; // class item groups in the package
}
