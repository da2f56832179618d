/*
 * Declares the requests that enchant, make, convert and take apart items, and those for their
 * options and gems. Most parameters are of type ItemUid, whether they name the item to change or
 * one that is needed for it, so the order of arguments is all that keeps the roles apart. New
 * option lines take two steps: ItemOptionLineChange, then Yes or No for the item.
 */
using MultiGame.ItemConvert;
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>Enchanting, making and taking apart.</summary>
partial interface Server
{
    /// <summary>
    /// Gives two results, and a caller reads both: the returned error tells whether the request
    /// went through, out_result_type how the enchanting ended.
    /// </summary>
    eSERVER_ERROR ItemEnchant(ItemUid enchant_item_uid, List<ItemUIDInfo> require_item_uid_info_list, ItemUid prob_up_item_uid,
        ItemUid failed_prevent_item_uid, out eItemEnchantResultType out_result_type, out short out_result_value);
    eSERVER_ERROR ItemEnchantCountReSet(ItemUid enchant_count_reset_item_uid, short enchant_reset_count);
    eSERVER_ERROR ItemEnchantTryMaxCountLimitResore(ItemUid limit_resore_item_uid, ItemUid require_item_uid);
    [Waiting("Equipment has no levels of its own; enchanting makes it better.")]
    eSERVER_ERROR ItemLevelUp(ItemUid level_up_item_uid, List<ItemUid> item_uid_list, out int bigSuccessAddExp);
    eSERVER_ERROR ItemMake(int makeInfoID, ItemUid materialEquipItemID, int makeEnchantConditionIndex, ItemUid makePaperItemUID,
        out RewardInfo out_reward_info);
    [Waiting("ItemMake makes everything.")]
    eSERVER_ERROR EquipItemMake(int makeInfoID, ItemUid makePaperItemUID, out RewardInfo out_reward_info);
    eSERVER_ERROR EquipItemExtract(ItemUid extract_item_uid, out RewardInfo out_reward_info);
    /// <summary>
    /// Asks for one conversion; ItemConvertMadeCounts brings the counts of several in one answer.
    /// </summary>
    eSERVER_ERROR ItemConvertCheckCount(int itemConvertID, out int madeItemCount);
    eSERVER_ERROR ItemConvertMadeCounts(out List<ItemConvertMadeEntity> itemConvertMadeEntitieList);
    /// <summary>
    /// The list of materials may be null, so the server has to allow for a request that names none.
    /// </summary>
    eSERVER_ERROR ItemConvertProcess(int itemConvertID, List<ItemUid>? materialItemUIDList, out RewardInfo out_reward_info);
    [Waiting("The service counts by itself.")]
    eSERVER_ERROR ItemConvertSetMadeCount(int itemConvertID, int madeItemCount);
    eSERVER_ERROR ItemOptionOpenExp(ItemUid expItemUID, List<ItemUid> itemUIDList);
    eSERVER_ERROR ItemOptionLineOpen(ItemUid optionLineOpenItemUID);
    /// <summary>
    /// An empty list locks no line; the list itself is not declared nullable.
    /// </summary>
    eSERVER_ERROR ItemOptionLineChange(ItemUid changeItemUID, List<int> lockOptionLineIndexList, int needItemSelectedIndex);
    eSERVER_ERROR ItemOptionLineChangeYes(ItemUid itemUID);
    eSERVER_ERROR ItemOptionLineChangeNo(ItemUid itemUID);
    eSERVER_ERROR ItemGemCompose(List<ItemUIDInfo> item_uid_info_list);
    eSERVER_ERROR ItemGemSocketEquipment(ItemUid item_uid, int gem_socket_index, ItemUid gem_item_uid);
    /// <summary>
    /// The item and the index of the socket are enough to find the gem, so its uid is not sent.
    /// </summary>
    eSERVER_ERROR ItemGemSocketUnEquipment(ItemUid item_uid, int gem_socket_index);
    eSERVER_ERROR ItemGemSocketTypeChange(ItemUid item_uid);
}
