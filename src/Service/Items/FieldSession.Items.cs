using DB.game;
using OutGame;
using TBL.ItemTable;

namespace Service;

internal sealed partial class FieldSession
{
    /// <summary>Wears exactly these pieces; everything else goes into the bag.</summary>
    public override void EquipmentItemListAsync(ItemUid[]? item_uid_list, bool is_notify, Delegate_EquipmentItemListAsync__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var tables = deed.Mine.Tables;
            var wanted = (item_uid_list ?? []).Distinct().Select(deed.Mine.Equipment).ToArray();
            Need(wanted.All(item => CanWear(tables, item)) && wanted.DistinctBy(item => item.GetEquipSlot()).Count() == wanted.Length);
            tables.inventory.AddRange(tables.equipment.Except(wanted));
            tables.inventory.RemoveAll(wanted.Contains);
            tables.equipment.Clear();
            tables.equipment.AddRange(wanted);
        }, return_action__.Invoke);

    public override void EquipItemLock(ItemUid itemUid, bool isLock, Delegate_EquipItemLock__out__ return_action__, Current current__) =>
        _player.Do(deed => { deed.Mine.Equipment(itemUid).is_lock = isLock; }, return_action__.Invoke);

    public override void EquipmentItemSell(List<ItemUid> item_uid_list, Delegate_EquipmentItemSell__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Give(eCostType.Gold, Discard(deed, item_uid_list).Sum(item => Item.Map_.GetValueOrDefault(item.item_id)?.SellCostGold ?? 0)),
            return_action__.Invoke);

    public override void EquipmentItemTrash(List<ItemUid> item_uid_list, Delegate_EquipmentItemTrash__out__ return_action__, Current current__) =>
        _player.Do(deed => { Discard(deed, item_uid_list); }, return_action__.Invoke);

    public override void ConsumableItemSell(ItemUid item_uid, int sell_count, Delegate_ConsumableItemSell__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var item = deed.Mine.Take(item_uid, sell_count, eSERVER_ERROR.CONSUMABLE_ITEM_SELL_FAILURE);
            Need(item.IsSell, eSERVER_ERROR.CONSUMABLE_ITEM_SELL_FAILURE);
            deed.Mine.Give(eCostType.Gold, item.SellCostGold * sell_count);
        }, return_action__.Invoke);

    public override void ArrangeConsumeInventory(Delegate_ArrangeConsumeInventory__out__ return_action__, Current current__) => return_action__(eSERVER_ERROR.SUCCESS);

    /// <summary>Others read the new name when they meet the character again.</summary>
    public override void UseItemChangeNickName(ItemUIDInfo info, string afterName, Delegate_UseItemChangeNickName__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            Need(deed.Mine.Take(info.item_uid, 1, eSERVER_ERROR.FAILURE).ItemUseType == eItemUseType.RequestChangeNickname);
            var judgement = NewName.Judge(afterName.Trim(), Service.Accounts);
            Need(judgement == eSERVER_ERROR.SUCCESS, judgement);
            Service.Accounts.Name(deed, Me, afterName.Trim());
        }, return_action__.Invoke);

    private static List<t_equip_item> Discard(Deed deed, List<ItemUid> uids)
    {
        var held = deed.Mine.Tables.inventory;
        var items = uids.Distinct().Select(uid => Need(held.Find(item => item.item_uid == uid), eSERVER_ERROR.EQUIPMENT_ITEM_SELL_LIST_FAILURE)).ToList();
        Need(!items.Exists(item => item.is_lock), eSERVER_ERROR.EQUIPMENT_ITEM_SELL_LIST_FAILURE);
        held.RemoveAll(items.Contains);
        return items;
    }

    private static bool CanWear(PCTables wearer, t_equip_item item) => item.tbl_equip is { } row && row.RequireLv <= wearer.character.level
        && (row.EquipClassType == eCharacterClassType.None || row.EquipClassType == wearer.class_type);
}
