/*
 * Handles what a player does with the things he holds: wearing, locking, selling, throwing away
 * and using them up to take a new name. The requests check first, then change `Tables`, note the
 * same rows in a fresh `PCTables` and push that to the player. Consumables and gold go through
 * `Bag`, whereas equipment is moved or removed here. A change of worn pieces also renews the stats
 * and is told to the channel.
 */
using DB.game;
using MultiGame;
using OutGame;
using TBL.ItemTable;

namespace Service;

internal sealed partial class FieldSession
{
    /// <summary>Wears exactly these pieces; everything else goes into the bag.</summary>
    public override void EquipmentItemListAsync(ItemUid[]? item_uid_list, bool is_notify, Delegate_EquipmentItemListAsync__out__ return_action__, Current current__)
    {
        // A null list takes everything off. Repeated uids count once, and one that is not found
        // becomes null, which refuses the request below.
        var wanted = (item_uid_list ?? []).Distinct().Select(Tables.FindEquipItem).ToArray();
        // The whole list is judged before anything moves, so a refusal leaves the worn pieces as
        // they were. Two pieces for one slot are refused as well.
        if (wanted.Any(item => item == null || !CanWear(item)) || wanted.GroupBy(item => item!.GetEquipSlot()).Any(slot => slot.Count() > 1))
        {
            return_action__(eSERVER_ERROR.FAILURE);
            return;
        }
        var changes = PCTables.Create();
        // Copied by `ToArray`, because `Move` changes the list that `Except` reads. With A and B
        // worn and B and C wanted, A goes into the bag, C is put on and B is not touched.
        foreach (var item in Tables.equipment.Except(wanted).ToArray()) Move(item!, Tables.equipment, changes.equipment, Tables.inventory, changes.inventory);
        foreach (var item in wanted.Except(Tables.equipment).ToArray()) Move(item!, Tables.inventory, changes.inventory, Tables.equipment, changes.equipment);
        // Needs the new equipment in place, and must come before the push because it notes rows in
        // the same `changes`.
        UpdateStats(changes);
        _player.Push(changes);
        var worn = Tables.equipment.Sent();
        _channel.Tell(client => client.OnUpdateChangeEquipment(SceneId, worn), except: this);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public override void EquipItemLock(ItemUid itemUid, bool isLock, Delegate_EquipItemLock__out__ return_action__, Current current__)
    {
        if (Tables.FindEquipItem(itemUid) is not { } item)
        {
            return_action__(eSERVER_ERROR.FAILURE);
            return;
        }
        item.is_lock = isLock;
        // The piece may be worn or in the bag, and has to be noted in the list that matches where
        // it lies.
        var changes = PCTables.Create();
        (Tables.equipment.Contains(item) ? changes.equipment : changes.inventory).Note(item);
        _player.Push(changes);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public override void EquipmentItemSell(List<ItemUid> item_uid_list, Delegate_EquipmentItemSell__out__ return_action__, Current current__) =>
        return_action__(Discard(item_uid_list, isSold: true));

    public override void EquipmentItemTrash(List<ItemUid> item_uid_list, Delegate_EquipmentItemTrash__out__ return_action__, Current current__) =>
        return_action__(Discard(item_uid_list, isSold: false));

    public override void ConsumableItemSell(ItemUid item_uid, int sell_count, Delegate_ConsumableItemSell__out__ return_action__, Current current__)
    {
        var row = Item.Map_.GetValueOrDefault(Tables.consume_inventory.Find(item => item.item_uid == item_uid)?.item_id ?? 0);
        var changes = PCTables.Create();
        var bag = new Bag(Service, Tables, changes);
        // `Take` stands last because it already changes the stack; an item that may not be sold
        // must be refused before that.
        if (row is not { IsSell: true } || !bag.Take(item_uid, sell_count))
        {
            return_action__(eSERVER_ERROR.CONSUMABLE_ITEM_SELL_FAILURE);
            return;
        }
        // The price is for one piece: 3 sold at 20 bring 60 gold.
        bag.Add(eCostType.Gold, row.SellCostGold * sell_count);
        _player.Push(changes);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public override void ArrangeConsumeInventory(Delegate_ArrangeConsumeInventory__out__ return_action__, Current current__) => return_action__(eSERVER_ERROR.SUCCESS);

    /// <summary>Others read the new name when they meet the character again.</summary>
    public override void UseItemChangeNickName(ItemUIDInfo info, string afterName, Delegate_UseItemChangeNickName__out__ return_action__, Current current__)
    {
        var name = afterName.Trim();
        var deed = Item.Map_.GetValueOrDefault(Tables.consume_inventory.Find(item => item.item_uid == info.item_uid)?.item_id ?? 0);
        var changes = PCTables.Create();
        // The name is judged only if the item is of the kind that changes names.
        var answer = deed is not { ItemUseType: eItemUseType.RequestChangeNickname } ? eSERVER_ERROR.FAILURE : NewName.Judge(name, Service.Accounts);
        // The item is used up only after the name has been accepted, so a refused name costs
        // nothing.
        if (answer == eSERVER_ERROR.SUCCESS && new Bag(Service, Tables, changes).Take(info.item_uid, 1))
        {
            var list = _player.Account.Shared.character_list;
            // The name is held twice, in the account's list at the index of the character's uid
            // and in the character's own row, and both must change together.
            list.character_names[Array.IndexOf(list.character_uids, Tables.character_uid)] = name;
            Tables.character_name.name = name;
            changes.character_name.Note(Tables.character_name);
            _player.Push(changes);
        }
        return_action__(answer);
    }

    /// <summary>
    /// All or nothing: one piece that is locked or not in the bag refuses the whole list. Worn
    /// pieces are not searched, so they have to be taken off first.
    /// </summary>
    private eSERVER_ERROR Discard(List<ItemUid> uids, bool isSold)
    {
        var items = uids.Distinct().Select(uid => Tables.inventory.Find(item => item.item_uid == uid)).ToArray();
        if (items.Any(item => item is null or { is_lock: true })) return eSERVER_ERROR.EQUIPMENT_ITEM_SELL_LIST_FAILURE;
        var changes = PCTables.Create();
        foreach (var item in items) changes.inventory.NoteRemoval(Tables.inventory, item!);
        // The prices are added up and paid in one go, where a piece without a row counts as 0: 30,
        // 30 and an unknown one bring 60.
        if (isSold) new Bag(Service, Tables, changes).Add(eCostType.Gold, items.Sum(item => Item.Map_.GetValueOrDefault(item!.item_id)?.SellCostGold ?? 0));
        _player.Push(changes);
        return eSERVER_ERROR.SUCCESS;
    }

    /// <summary>
    /// A piece needs a row of its own and a level that the character has reached; the class `None`
    /// fits everybody.
    /// </summary>
    private bool CanWear(t_equip_item item) => item.tbl_equip is { } row && row.RequireLv <= Tables.character.level
        && (row.EquipClassType == eCharacterClassType.None || row.EquipClassType == Tables.class_type);

    /// <summary>
    /// The row itself changes lists and keeps its uid, so the removal and the arrival are noted
    /// separately, each for its own list.
    /// </summary>
    private static void Move(t_equip_item item, List<t_equip_item> from, List<t_equip_item> noteFrom, List<t_equip_item> to, List<t_equip_item> noteTo)
    {
        noteFrom.NoteRemoval(from, item);
        to.Add(item);
        noteTo.Note(item);
    }

    private void UpdateStats(PCTables changes)
    {
        Stats = Stats.Of(Tables);
        Tables.battlePower.value = Stats.Power;
        // Health is only ever lowered here: 900 becomes 800 under a new maximum of 800, but a
        // higher maximum does not heal.
        Tables.hp.value = Math.Min(Tables.hp.value, Stats.MaxHealth);
        changes.battlePower.Note(Tables.battlePower);
        changes.hp.Note(Tables.hp);
        // Told to the player as well, unlike the change of equipment.
        _channel.Tell(client => client.OnCharacterMaxHP(SceneId, Stats.MaxHealth));
    }
}
