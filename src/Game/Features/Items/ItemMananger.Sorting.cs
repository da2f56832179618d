using DB.game;

namespace Game;

public static partial class ItemMananger
{
    /// <summary>Sorts as the bag is sorted.</summary>
    /// <param name="equipitemOnlyFirstOrder">What is worn stands first.</param>
    /// <param name="preCompare">Decides first.</param>
    public static void SetInventorySort(
        List<t_equip_item> itemList, bool equipitemOnlyFirstOrder, bool levelDescending = false, Comparison<t_equip_item>? preCompare = null)
    {
        ItemCompareUtility.CalculateItemCompareInfos(itemList);
        var order = new EquipItemCompare { equipitemOnlyFirstOrder = equipitemOnlyFirstOrder, levelDescending = levelDescending, preCompare = preCompare };
        itemList.SortStably(order.Compare);
    }
}
