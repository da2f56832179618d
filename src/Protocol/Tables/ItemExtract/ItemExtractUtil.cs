using TBL.ItemTable;

namespace TBL.ItemExtract;

/// <summary>The order in which yields are shown.</summary>
public static class ItemExtractUtil
{
    /// <summary>By kind, then the finest first.</summary>
    public static int Sorting((Item Item, int Count) a, (Item Item, int Count) b) => Sorting(a.Item, b.Item);

    /// <inheritdoc cref="Sorting(ValueTuple{Item, int}, ValueTuple{Item, int})"/>
    public static int Sorting(Item a, Item b) =>
        (a.InventoryType, -a.Grade, a.ID).CompareTo((b.InventoryType, -b.Grade, b.ID));
}
