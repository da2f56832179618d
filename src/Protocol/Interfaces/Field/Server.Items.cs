/*
 * Declares the requests for wearing, locking, selling and using items, for travel and for
 * costumes. Most return only eSERVER_ERROR, so what changed in the inventory has to reach the
 * client another way.
 */
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>Items, inventories and costumes.</summary>
partial interface Server
{
    /// <summary>
    /// The array may be null, which has to be told apart from an empty one before it is read.
    /// </summary>
    eSERVER_ERROR EquipmentItemListAsync(ItemUid[]? item_uid_list, bool is_notify);
    eSERVER_ERROR EquipItemLock(ItemUid itemUid, bool isLock);
    eSERVER_ERROR EquipmentItemSell(List<ItemUid> item_uid_list);
    [Waiting("Things are sold or taken apart.", For = "Game")]
    eSERVER_ERROR EquipmentItemTrash(List<ItemUid> item_uid_list);
    /// <summary>
    /// Consumables are sold by count from one uid, whereas equipment is sold by a list of uids.
    /// </summary>
    eSERVER_ERROR ConsumableItemSell(ItemUid item_uid, int sell_count);
    eSERVER_ERROR ArrangeConsumeInventory();
    eSERVER_ERROR ItemUse(ItemUIDInfo info);
    eSERVER_ERROR UseItemChangeNickName(ItemUIDInfo info, string afterName);
    eSERVER_ERROR UseTransportationPoint(int zoneID);
    eSERVER_ERROR UseItemTransportation(int zoneID);
    eSERVER_ERROR RecoveryOnceTransportationPoint(int zoneID);
    eSERVER_ERROR RecoveryAllTransportationPoint(int zoneID);
    eSERVER_ERROR EquipCostumeItem(ItemUid item_uid, eWearingCostumeType EquipSlot);
    eSERVER_ERROR UnequipCostumeItem(ItemUid item_uid, eWearingCostumeType EquipSlot);
    eSERVER_ERROR DismantleCostumeItem(ItemUid item_uid, out RewardInfo outRewardInfo);
    eSERVER_ERROR MakeCostumeEquip(short costumeMakeID, out RewardInfo out_reward_info);
}
