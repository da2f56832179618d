namespace TBL.ItemTable;

/// <summary>What a package holds.</summary>
[Sheet]
public sealed partial class PackageItem
{
    /// <summary>Item id of the package.</summary>
    [Key] public readonly int ID;
    /// <summary>Item ids in the package.</summary>
    [Length(7)] public readonly int[] Item;
    [Length(7)] public readonly int[] Quantity;
    /// <summary>Class item groups in the package.</summary>
    [Length(5)] public readonly int[] ClassItemGroupID;
}
