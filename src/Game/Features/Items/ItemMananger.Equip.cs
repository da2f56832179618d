using DB;
using DB.game;
using ZozivuVIR;

namespace Game;

// What the character wears. The servers push the changed records before they answer.
public static partial class ItemMananger
{
    private const int TakenApart = 101080, OptionsPending = 10000011;

    /// <summary>Wears a piece in the place of the one that is worn there.</summary>
    /// <param name="notifyEquip">Amid the play: has the server tell of it, and keeps none of the player's input back.</param>
    public static Task<bool> RequestEquipItem(ItemUid itemUid, bool notifyEquip) =>
        RecordHost.Player.FindEquipItem(itemUid) is { tbl_equip: not null } piece ? RequestEquipItem(piece, notifyEquip) : Task.FromResult(false);

    /// <inheritdoc cref="RequestEquipItem(ItemUid, bool)"/>
    public static Task<bool> RequestEquipItem(t_equip_item newItem, bool notifyEquip)
    {
        var pieces = RecordHost.Player.equipment.Prepend(newItem).Where(piece => piece.GetEquipSlot() != eWearingEquipmentType.None);
        return RequestEquipItem([.. pieces.DistinctBy(piece => piece.GetEquipSlot()).OrderBy(piece => piece.GetEquipSlot()).Select(piece => piece.item_uid)], notifyEquip);
    }

    /// <summary>Wears these pieces and no others.</summary>
    public static Task<bool> RequestEquipItem(List<ItemUid> equipItemList, bool notifyEquip) =>
        AskToChangeWorn(server => server.EquipmentItemListAsync([.. equipItemList], notifyEquip), quiet: notifyEquip);

    public static Task<bool> RequestCostumeEquipItem(ItemUid uid) =>
        RecordHost.Player.costume_inventory.Find(costume => costume.item_uid == uid) is { } costume
            ? AskToChangeWorn(server => server.EquipCostumeItem(uid, costume.GetEquipSlot())) : Task.FromResult(false);

    public static Task<bool> RequestCostumeUnEquipItem(ItemUid uid) =>
        RecordHost.Player.costume_equipment.Find(costume => costume.item_uid == uid) is { } costume
            ? AskToChangeWorn(server => server.UnequipCostumeItem(uid, costume.GetEquipSlot())) : Task.FromResult(false);

    public static Task<bool> RequestCostumeDismantle(ItemUid uid) => Requests.Ask(server => server.DismantleCostumeItem(uid), reply =>
    {
        if (Global.UIManager.OpenUI<UICommonRewardPopup>(false) is not { } popup) return;
        popup.InitRewardList(reply.outRewardInfo);
        popup.SetTitle(TakenApart);
    });

    public static Task<bool> RequestSellEquipmentitemAsync(List<ItemUid> item_uid_list) => Requests.Ask(server => server.EquipmentItemSell(item_uid_list));

    public static Task<bool> RequestSellConsumableItemAsync(ItemUid itemUID, int count) => Requests.Ask(server => server.ConsumableItemSell(itemUID, count));

    /// <summary>Asks for what may change something worn, whose stats then count.</summary>
    public static Task<bool> AskToChangeWorn<TReply>(Func<MultiGame.ServerPrx, ValueTask<TReply>> request, Action<TReply>? apply = null, bool quiet = false) where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        CaptureEquipedItems();
        return Requests.Ask(request, reply =>
        {
            ReapplyEquipedItems();
            apply?.Invoke(reply);
        }, quiet);
    }

    /// <summary>Notes what is worn, before something worn changes.</summary>
    public static void CaptureEquipedItems() =>
        InPlay.Of<WornBefore>().Pieces = RecordHost.Player.equipment.ConvertAll(piece => piece.CopyTable()!);

    /// <summary>Has the stats of what is worn counted anew, after something worn changed.</summary>
    public static void ReapplyEquipedItems()
    {
        if (InPlay.Of<WornBefore>().Pieces is not { } before || OwnPlayer.Current is not { } player) return;
        var worn = RecordHost.Player.equipment;
        player.Stat.SetupEquipItemStat(before, isUnEquipment: true);
        player.Stat.SetupEquipItemStat(worn, isUnEquipment: false);
        // Another change may have been asked for meanwhile.
        CaptureEquipedItems();
        player.Battle.RefreshHealthPoint();
        player.UpdateEquipItemList(worn);
        player.UpdateCostume(RecordHost.Player.costume_equipment);
    }

    /// <summary>What the worn pieces give together, by <see cref="Const.ItemEnchant.StatTypes"/>.</summary>
    public static float[] GetEquipOptionValue() =>
        [.. Const.ItemEnchant.StatTypes.Select(type => RecordHost.Player.equipment.Sum(piece => CharUtil.GetBaseOptionValue(piece, piece.enchant_level, type)))];

    /// <summary>Whether the player still has to take or leave new options of a piece; says so, if wished.</summary>
    public static bool CheckItemOptionOpenPending(ItemUid equipItemUId, bool errorMsg)
    {
        var isPending = RecordHost.Player.equipmentOptionChangeInfoList.Exists(change => change.item_uid == equipItemUId);
        if (isPending && errorMsg) Global.UIManager.OpenMsgPopup(OptionsPending);
        return isPending;
    }

    private sealed class WornBefore
    {
        /// <summary>None before the first change. A character may wear nothing, too.</summary>
        public List<t_equip_item>? Pieces;
    }
}
