using DB.game;
using MultiGame;
using OutGame;

namespace Game;

/// <summary>What the player does with items, asked of the server.</summary>
public static partial class ItemMananger
{
    /// <summary>Pays the way to a zone with a scroll.</summary>
    public static Task<eSERVER_ERROR> UseItemTransportation(int zoneID) => Task.FromResult(Unbuilt.Answer(eSERVER_ERROR.FAILURE_IGNORE));

    public static Task<eSERVER_ERROR> RequestEnchatCountReset(ItemUid item_uid, short enchantCount) => Task.FromResult(Unbuilt.Answer(eSERVER_ERROR.FAILURE_IGNORE));

    /// <summary>Tries to better an item; none when the server could not be reached.</summary>
    /// <param name="prob_up_item_uid">A scroll that makes it likelier, 0 for none.</param>
    /// <param name="failed_prevent_item_uid">What protects the item, 0 for none.</param>
    public static Task<ServerPrx.TwowayResponseObject_ItemEnchant__?> RequestItemEnchant(
        ItemUid item_uid, List<ItemUIDInfo> require_item_uid_info_list, ItemUid prob_up_item_uid, ItemUid failed_prevent_item_uid) =>
        Task.FromResult(Unbuilt.Answer<ServerPrx.TwowayResponseObject_ItemEnchant__?>(null));
}
