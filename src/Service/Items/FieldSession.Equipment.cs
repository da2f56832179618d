/*
 * Decides which pieces a character wears, locks, sells or throws away. Pieces lie either in
 * tables.equipment, where they are worn, or in tables.inventory, the bag. A change of equipment
 * sends the whole wanted set, which is checked piece by piece through NeedWearable and then
 * replaces the old one. Selling and trashing share Discard, which takes all the named pieces or
 * refuses them all.
 */
using DB.game;
using TBL.ItemTable;

namespace Service;

// What one wears in a fight. Others see it change with the records.
internal sealed partial class FieldSession
{
    /// <summary>Wears exactly these pieces; everything else goes into the bag.</summary>
    public override void EquipmentItemListAsync(ItemUid[]? item_uid_list, bool is_notify, Delegate_EquipmentItemListAsync__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var tables = deed.Mine.Tables;
            // No list means an empty one, which takes everything off. A uid sent twice counts
            // once, else the piece would seem to claim its slot twice.
            var wanted = (item_uid_list ?? []).Distinct().Select(uid => deed.Mine.Equipment(uid, eSERVER_ERROR.NO_ITEM_UID)).ToArray();
            foreach (var item in wanted) NeedWearable(tables, item);
            // Two pieces for one slot leave fewer slots than pieces: three pieces in two slots are
            // refused.
            Need(wanted.DistinctBy(static item => item.GetEquipSlot()).Count() == wanted.Length, eSERVER_ERROR.INVALID_EQUIP_TYPE);
            // In a bag that is too full already, pieces may still change places.
            Need(wanted.Length >= tables.equipment.Count || deed.Mine.Room >= tables.equipment.Count - wanted.Length, eSERVER_ERROR.INVENTORY_FULL);
            // What comes off goes into the bag before the worn list is cleared, or it would be
            // gone. With five worn and three wanted the bag ends up two fuller, whichever pieces
            // change places, and that is the room asked for above.
            tables.inventory.AddRange(tables.equipment.Except(wanted));
            tables.inventory.RemoveAll(wanted.Contains);
            tables.equipment.Clear();
            tables.equipment.AddRange(wanted);
        }, return_action__.Invoke);

    /// <summary>The change itself has told everybody.</summary>
    public override void ChangeEquipmentNotify(Current current__) { }

    public override void EquipItemLock(ItemUid itemUid, bool isLock, Delegate_EquipItemLock__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var item = deed.Mine.Equipment(itemUid, eSERVER_ERROR.EQUIP_ITEM_LOCK_NO_ITEM);
            // Asking for the state that the piece is in already is an error, with its own code for
            // each direction.
            Need(item.is_lock != isLock, isLock ? eSERVER_ERROR.EQUIP_ITEM_ALREADY_LOCK : eSERVER_ERROR.EQUIP_ITEM_ALREADY_UNLOCK);
            item.is_lock = isLock;
        }, return_action__.Invoke);

    public override void EquipmentItemSell(List<ItemUid> item_uid_list, Delegate_EquipmentItemSell__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var sold = Discard(deed, item_uid_list);
            // The pieces are out of the bag by now, so a refusal here relies on the deed being
            // dropped as a whole.
            Need(sold.TrueForAll(static item => item.GetIsSell()), eSERVER_ERROR.EQUIPMENT_ITEM_SELL_LIST_FAILURE);
            deed.Mine.Earn(eCostType.Gold, sold.Sum(static item => (long)item.GetSellCostGold()), eSERVER_ERROR.ITEM_SELL_OVERFLOW_COST);
        }, return_action__.Invoke);

    /// <summary>
    /// Follows the rules of a sale, except that pieces which cannot be sold may go too, and nothing
    /// is earned.
    /// </summary>
    public override void EquipmentItemTrash(List<ItemUid> item_uid_list, Delegate_EquipmentItemTrash__out__ return_action__, Current current__) =>
        _player.Do(deed => { Discard(deed, item_uid_list); }, return_action__.Invoke);

    /// <summary>Takes pieces out of the bag. What is worn, locked, or waits for a choice of options stays.</summary>
    private static List<t_equip_item> Discard(Deed deed, List<ItemUid> uids)
    {
        var tables = deed.Mine.Tables;
        // A set, so that a piece named twice is sold and paid once, and the count below compares
        // distinct uids.
        var wanted = uids.ToHashSet();
        // Looks only into the bag. If one of three uids is worn or unknown, two are found, and the
        // whole list is refused.
        var items = tables.inventory.FindAll(item => wanted.Contains(item.item_uid));
        Need(items.Count == wanted.Count && !items.Exists(item => item.is_lock || tables.equipmentOptionChangeInfoList.Exists(offer => offer.item_uid == item.item_uid)),
            eSERVER_ERROR.EQUIPMENT_ITEM_SELL_LIST_FAILURE);
        tables.inventory.RemoveAll(item => wanted.Contains(item.item_uid));
        return items;
    }

    private static void NeedWearable(PCTables wearer, t_equip_item item)
    {
        var row = Need(EquipItem.Map_.GetValueOrDefault(item.item_id), eSERVER_ERROR.INVALID_EQUIP_TYPE);
        Need(row.EquipClassType == eCharacterClassType.None || row.EquipClassType == wearer.class_type, eSERVER_ERROR.INVALID_EQUIP_CLASS_TYPE);
        // The level itself is enough: a piece for level 20 fits at 20.
        Need(row.RequireLv <= wearer.character.level, eSERVER_ERROR.NEED_LEVEL_UP);
    }
}
