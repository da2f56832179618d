/*
 * Moves costumes between costume_inventory and costume_equipment, so that each lies in one of the
 * two and each slot shows one at most. Every request is a deed of the player, and its checks come
 * before the lists change. A costume that is taken apart leaves the inventory for a drawn reward,
 * which is the answer to the client.
 */
using OutGame;
using TBL.ItemTable;

namespace Service;

// What one wears over it, for the looks alone.
internal sealed partial class FieldSession
{
    /// <summary>Wears a costume in the place of the one that is worn there.</summary>
    public override void EquipCostumeItem(ItemUid item_uid, eWearingCostumeType EquipSlot, Delegate_EquipCostumeItem__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var tables = deed.Mine.Tables;
            // Asked first, because a worn costume is not in the inventory and would otherwise be
            // reported as missing.
            Need(!tables.costume_equipment.Exists(worn => worn.item_uid == item_uid), eSERVER_ERROR.ALREADY_EQUIPPED);
            var costume = Need(tables.costume_inventory.Find(held => held.item_uid == item_uid), eSERVER_ERROR.NO_ITEM_UID);
            // The client names the slot, but the costume decides: both must agree, and a costume
            // without a slot is refused.
            Need(EquipSlot != eWearingCostumeType.None && costume.GetEquipSlot() == EquipSlot, eSERVER_ERROR.INVALID_EQUIP_TYPE);
            Need(costume.GetEquipCharacter() is var wearer && (wearer == eCharacterClassType.None || wearer == tables.class_type), eSERVER_ERROR.INVALID_EQUIP_CLASS_TYPE);
            // The old costume is copied to the inventory before the next line removes it from the
            // worn ones; the other way round it would be lost.
            tables.costume_inventory.AddRange(tables.costume_equipment.Where(worn => worn.GetEquipSlot() == EquipSlot));
            tables.costume_equipment.RemoveAll(worn => worn.GetEquipSlot() == EquipSlot);
            tables.costume_inventory.Remove(costume);
            tables.costume_equipment.Add(costume);
        }, return_action__.Invoke);

    public override void UnequipCostumeItem(ItemUid item_uid, eWearingCostumeType EquipSlot, Delegate_UnequipCostumeItem__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var tables = deed.Mine.Tables;
            var costume = Need(tables.costume_equipment.Find(worn => worn.item_uid == item_uid), eSERVER_ERROR.NOT_EQUIPPED_ITEM);
            tables.costume_equipment.Remove(costume);
            tables.costume_inventory.Add(costume);
        }, return_action__.Invoke);

    /// <summary>Only what is not worn is taken apart.</summary>
    public override void DismantleCostumeItem(ItemUid item_uid, Delegate_DismantleCostumeItem__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var held = deed.Mine.Tables.costume_inventory;
            var costume = Need(held.Find(item => item.item_uid == item_uid), eSERVER_ERROR.NO_ITEM_UID);
            var drop = Need(Costume.Map_.GetValueOrDefault(costume.item_id)).DismantleDropID;
            // A costume without a drop cannot be taken apart, and it is refused while it is still
            // held.
            Need(drop > 0);
            held.Remove(costume);
            var reward = deed.Mine.Reward(eRewardReasonType.CostumeItemDismantle);
            reward.AddDraws(drop);
            return reward.Shown;
        }, return_action__.Invoke);
}
