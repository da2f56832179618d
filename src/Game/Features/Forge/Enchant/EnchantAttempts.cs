/*
 * Shows how many tries a piece has left and offers the two ways to get more. Show must come first:
 * it remembers the piece by its ID and decides what the button does. The button opens the pearl
 * window while resets remain, and asks about a scroll once they are used up. After a scroll is
 * used, the enchant scene is handed the piece anew.
 */
using DB;
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>How often a piece can still be enchanted, and the ways to more attempts: pearls, then a scroll.</summary>
public sealed partial class EnchantAttempts : UIComponent
{
    private const int AttemptsText = 150032, ResetsText = 150300, NoResets = 150190, NothingToReset = 101704, NoScroll = 7101030, AskRestore = 7101020;

    [Authored] private TextGraphic remainCount = null!;
    [Authored] private TextGraphic remainResetEnchantTryCountText = null!;
    [Authored] private Button expandBtn = null!;
    [Authored] private UIEnchantReducePopup enchantReduceObj = null!;

    private ItemUid _uid;

    /// <summary>
    /// Looked up at each use, so a click works on the piece as it is now; null if the player no
    /// longer has it.
    /// </summary>
    private t_equip_item? Piece => RecordHost.Player.FindEquipItem(_uid);

    public void Show(t_equip_item piece)
    {
        _uid = piece.item_uid;
        // A piece without an enchant group has no tries and shows 0 in the danger colour.
        var most = piece.tblItemEnchantGroup?.MaxEnchantTryCount ?? 0;
        remainCount.SetText(AttemptsText, most - piece.enchant_count, most);
        remainCount.Color = piece.enchant_count < most ? Palette.Text : Palette.Danger;
        var resets = (int)piece.GetEnchantResetCount();
        // With 3 resets and 1 used, 2 are left and the button leads to pearls. With 3 used it
        // leads to the scroll.
        var left = resets - piece.enchant_try_max_count_reset_count;
        // Depends on the resets granted and not on those left, because the scroll has to stay
        // within reach when none are left.
        expandBtn.Show(resets > 0);
        if (left > 0) remainResetEnchantTryCountText.SetText(ResetsText, left, resets);
        else remainResetEnchantTryCountText.SetText(NoResets);
        expandBtn.OnClick.Set(left > 0 ? OnExpand : OnResetEnchantTryCount);
    }

    /// <summary>Closes the window for more attempts; false when it was not open.</summary>
    public bool TryClose()
    {
        if (!enchantReduceObj.Owner.ActiveSelf) return false;
        enchantReduceObj.Show(false);
        return true;
    }

    private void OnExpand()
    {
        if (Piece is not { } piece) return;
        // A piece that has used no try has nothing to get back, so the window stays shut.
        if (piece.enchant_count > 0) enchantReduceObj.OnOpenPopup(piece);
        else Global.UIManager.OpenMsgPopup(NothingToReset);
    }

    private void OnResetEnchantTryCount()
    {
        var scrolls = RecordHost.Player.GetConsumeItemList(eInvenItemType.EnchantReset).FindAll(static stack => stack.tbl_item?.ItemUseType == eItemUseType.EquipEnchantLimitResoreScroll);
        // The number in the question adds up the stacks, while the scroll itself is taken from the
        // first one.
        if (scrolls.Count == 0) Global.UIManager.OpenMsgPopup(NoScroll);
        else Global.UIManager.OpenMsgPopup(AskRestore, null, () => Restore(_uid, scrolls[0].item_uid).LeaveRunning(), scrolls.Sum(static stack => stack.count));
    }

    private static async Task Restore(ItemUid uid, ItemUid scroll)
    {
        // The scene may have been closed meanwhile, and then there is nothing to refresh.
        if (await Requests.Ask(server => server.ItemEnchantTryMaxCountLimitResore(uid, scroll))) UIForgePage.GetUI<UIItemEnchantScene>()?.OnRefreshList(RecordHost.Player.FindEquipItem(uid));
    }
}
