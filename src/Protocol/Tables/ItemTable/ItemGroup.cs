namespace TBL.ItemTable;

/// <summary>The kinds of item that belong to a group.</summary>
[Sheet]
public sealed partial class ItemGroup
{
    [Key] public readonly eItemGroupType GroupID;
    /// <summary>The inventory types that belong to the group.</summary>
    [Length(25)] public readonly eInvenItemType[] InventoryType;
}
