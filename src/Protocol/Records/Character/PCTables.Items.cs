using TBL.ClientOnlyTable;

namespace DB.game;

// Every list handed out is a new one; its rows are those of the set.
public partial class PCTables
{
    public List<t_equip_item> CurrentEquipment => equipment;

    /// <summary>The average level of the worn equipment as last worked out.</summary>
    public float equipItemAvgLevel { get; set; }

    public void UpdateAvgEquipItemLevel() => equipItemAvgLevel = SharedProcess.CalculateAvgEquipItemLevel(equipment);

    /// <summary>A piece of equipment, worn or not.</summary>
    public t_equip_item? FindEquipItem(ItemUid item_uid) => item_uid == 0 ? null
        : equipment.Find(item => item.item_uid == item_uid) ?? inventory.Find(item => item.item_uid == item_uid);

    public List<t_equip_item> GetEquipItem(params eInvenItemType[] types) => OfType(equipment, types);
    public List<t_equip_item> GetInvenItemList(params eInvenItemType[] types) => OfType(inventory, types);
    public List<t_consume_item> GetConsumeItemList(params eInvenItemType[] types) => OfType(consume_inventory, types);

    public List<t_equip_item> GetInvenTradableItemList(eInvenItemType[] types) =>
        GetInvenItemList(types).FindAll(item => item.IsTradeable());

    public List<t_consume_item> GetConsumeTradableItemList(eInvenItemType[] types) =>
        GetConsumeItemList(types).FindAll(item => item.IsTradeable());

    /// <summary>Adds worn equipment of these types to a list of the caller's.</summary>
    public void GetEquipItem(List<t_equip_item> equipItemList, List<eInvenItemType> typeFilter) =>
        equipItemList.AddRange(OfType(equipment, typeFilter));

    /// <summary>Adds equipment of these types that is not worn to a list of the caller's.</summary>
    public void GetInvenItemList(List<t_equip_item> equipItemList, List<eInvenItemType> typeFilter) =>
        equipItemList.AddRange(OfType(inventory, typeFilter));

    /// <summary>The equipment that a tab of the bag shows.</summary>
    public List<t_equip_item> GetInvenItemList(eInvenTabType type) => inventory.FindAll(item => TabOf(item) is var tab
        && (type == eInvenTabType.EquipAll ? tab is not (null or eInvenTabType.None) : tab == type));

    /// <summary>The consumables that a tab of the bag shows; gems have a tab of their own.</summary>
    public List<t_consume_item> GetConsumeItemList(eInvenTabType type) => consume_inventory.FindAll(item => TabOf(item) is var tab
        && (type == eInvenTabType.ConsumeAll ? tab is not (null or eInvenTabType.None or eInvenTabType.Gem) : tab == type));

    private static List<T> OfType<T>(List<T> items, IReadOnlyCollection<eInvenItemType> types) where T : t_item =>
        items.FindAll(item => types.Contains(item.GetInventoryType()));

    /// <summary>The tab of an item; types without a row are shown in none.</summary>
    private static eInvenTabType? TabOf(t_item item) => InventorySortType.Map_.GetValueOrDefault(item.GetInventoryType())?.SubCategory;
}
