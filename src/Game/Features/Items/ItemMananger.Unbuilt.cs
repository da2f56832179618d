using DB.game;

namespace Game;

/// <summary>What the player does with items, asked of the server.</summary>
public static partial class ItemMananger
{
    public static Task RequestEquipItem(ItemUid itemUid, bool notifyEquip) => Later();

    public static Task RequestEquipItem(List<ItemUid> equipItemList, bool notifyEquip) => Later();

    /// <summary>Pays the way to a zone with a scroll.</summary>
    public static Task<eSERVER_ERROR> UseItemTransportation(int zoneID) => Task.FromResult(Unbuilt.Answer(eSERVER_ERROR.FAILURE_IGNORE));

    public static Task<eSERVER_ERROR> RequestEnchatCountReset(ItemUid item_uid, short enchantCount) => Task.FromResult(Unbuilt.Answer(eSERVER_ERROR.FAILURE_IGNORE));

    /// <summary>Notes what is worn, before something worn changes.</summary>
    public static void CaptureEquipedItems() => Unbuilt.Tell();

    /// <summary>Has the stats of what is worn counted anew, after something worn changed.</summary>
    public static void ReapplyEquipedItems() => Unbuilt.Tell();

    /// <summary>Sorts as the bag is sorted.</summary>
    /// <param name="preCompare">Decides first.</param>
    public static void SetInventorySort(
        List<t_equip_item> itemList, bool equipitemOnlyFirstOrder, bool levelDescending = false, Comparison<t_equip_item>? preCompare = null) => Unbuilt.Tell();

    public static float[] GetEquipOptionValue() => Unbuilt.Answer<float[]>([]);

    /// <summary>Whether the player still has to take or leave new options of a piece; says so, if wished.</summary>
    public static bool CheckItemOptionOpenPending(ItemUid equipItemUId, bool errorMsg) => Unbuilt.Answer(false);

    private static Task Later()
    {
        Unbuilt.Tell();
        return Task.CompletedTask;
    }
}
