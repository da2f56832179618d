using MultiGame;
using OutGame;

namespace Game;

// What becomes of a piece at the forge. Its screens tell the player how it went.
public static partial class ItemMananger
{
    /// <summary>Tries to better an item; none when the server could not be reached.</summary>
    /// <param name="prob_up_item_uid">A scroll that makes it likelier, 0 for none.</param>
    /// <param name="failed_prevent_item_uid">What protects the item, 0 for none.</param>
    public static async Task<ServerPrx.TwowayResponseObject_ItemEnchant__?> RequestItemEnchant(
        ItemUid item_uid, List<ItemUIDInfo> require_item_uid_info_list, ItemUid prob_up_item_uid, ItemUid failed_prevent_item_uid)
    {
        CaptureEquipedItems();
        var answer = await Requests.AskPlainly(server => server.ItemEnchant(item_uid, require_item_uid_info_list, prob_up_item_uid, failed_prevent_item_uid));
        if (answer is { ret__: eSERVER_ERROR.SUCCESS }) ReapplyEquipedItems();
        return answer;
    }

    /// <summary>Gives an item so many of its tries back.</summary>
    public static async Task<eSERVER_ERROR> RequestEnchatCountReset(ItemUid item_uid, short enchantCount) =>
        (await Requests.AskPlainly(server => server.ItemEnchantCountReSet(item_uid, enchantCount)))?.ret__ ?? eSERVER_ERROR.FAILURE;

    /// <summary>Uses other pieces up for one; none when the server could not be reached.</summary>
    public static Task<ServerPrx.TwowayResponseObject_ItemLevelUp__?> RequestItemLevelup(ItemUid item_uid, List<ItemUid> materialList) =>
        Requests.AskPlainly(server => server.ItemLevelUp(item_uid, materialList));
}
