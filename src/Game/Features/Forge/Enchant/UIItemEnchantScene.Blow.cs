/*
 * Sends one enchant attempt to the server and plays out its result before the page takes input
 * again. OnEnchant checks that piece, lock and gold allow a try, Strike takes the lock and awaits
 * the answer, and ShowResult, run as a routine, plays the animation, calls Release and then tells
 * the outcome. isForgeLocked covers that whole stretch, and the other handlers of the page read it
 * to keep still. _result and _skips carry the current blow to the skip button, whose click comes
 * in from outside the routine.
 */
using System.Collections;
using DB;
using DB.game;
using Engine.UI;

namespace Game;

// One blow: asked for, struck and shown. On every way out the player is free again.
public sealed partial class UIItemEnchantScene
{
    /// <summary>The share of a long failure after which it is too late to skip it.</summary>
    private const float LastSkip = 0.7f;
    private const int Failed = 912000001, LevelLost = 912000002;

    [Authored] private Animator animator = null!;
    [Authored] private CanvasGroup canvasGroup = null!;
    [Authored] private Button _btnSkip = null!;

    /// <summary>Makes room for the button that skips the blow.</summary>
    [Authored] private CanvasGroup _foot = null!;
    [Authored] private EnchantAttempts _attempts = null!;

    private eItemEnchantResultType _result;
    private bool _skips;
    private bool _holdsBattlePower;

    /// <summary>
    /// Next(2) gives 0 or 1, so "Anim_UI_Enchant01_ON2" ends in "_0" or "_1" with even odds. A name
    /// passed in here therefore needs both variants in the animator.
    /// </summary>
    private static int Either(string state) => TextHash.Of($"{state}_{Random.Shared.Next(2)}");

    private void OnEnchant()
    {
        if (Piece is not { } piece || isForgeLocked || !ShopUtility.CanPay(eCostType.Gold, CalculateCost())) return;
        // The chance is reckoned without a scroll and may exceed 100, so this compares with >= and
        // not with equality.
        var isSure = CalculateEnchantSuccessProb_MainItem() >= Sure;
        // Nothing is spent on what is sure. How great a success it becomes is not, and worth a look.
        Strike(piece.item_uid, isSure ? null : Scroll, isSure && piece.tblItemEnchantCost is not { BigSuccessProb: > 0 }).LeaveRunning();
    }

    private async Task Strike(ItemUid uid, t_consume_item? scroll, bool isSure)
    {
        // Taken before the await, so that a second click during the request stops at the check in
        // OnEnchant.
        isForgeLocked = true;
        HoldBattlePower(true);
        var answer = await ItemMananger.RequestItemEnchant(uid, _stones, scroll?.item_uid ?? 0, 0);
        // A page that is gone has nothing left to unlock, and OnDestroyed lets go of the held
        // battle power itself.
        if (!this) return;
        if (answer is not { ret__: eSERVER_ERROR.SUCCESS })
        {
            // A null answer has no code to report, but it ends the blow in the same way as a
            // refusal.
            if (answer is not null) NetworkException.PacketErrCheck(answer.ret__);
            Release();
            return;
        }
        StartRoutine(ShowResult(uid, answer.out_result_type, answer.out_result_value, scroll is not null, isSure), waitsWhileHidden: true);
    }

    private IEnumerator ShowResult(ItemUid uid, eItemEnchantResultType result, short levels, bool hasScroll, bool isSure)
    {
        (_result, _skips) = (result, false);
        canvasGroup.Interactable = false;
        _foot.Alpha = 0;
        _btnSkip.Show(!isSure);
        yield return animator.PlayOut(StateOf(result, hasScroll, isSure));
        // The click has already switched the state, which only ended the wait above. The short
        // state needs a wait of its own, or Release would come while it still plays.
        if (_skips) yield return animator.PlayOut(SkippedStateOf(result));
        // Unlocks before anything opens: the branch with the widget leaves without a refresh, and
        // OnReturn makes one only while isForgeLocked is false.
        Release();
        var isSuccess = result is eItemEnchantResultType.SuccessUp or eItemEnchantResultType.BigSuccessUp;
        if (isSuccess && !isSure && Screens.OpenUI<UIItemEnchantResultWidget>(false) is { } widget)
        {
            widget.Init(uid, result, levels);
            yield break;
        }
        var piece = RecordHost.Player.FindEquipItem(uid);
        // The record holds the level after the blow, so subtracting the change gives the one
        // before. With level 7 now and levels at -1, the message gets 7 - (-1) = 8 and 7.
        if (!isSuccess && piece is not null) Screens.OpenMsgPopup(levels < 0 ? LevelLost : Failed, null, null, piece.enchant_level - levels, piece.enchant_level);
        OnRefreshList(piece);
    }

    private void OnClick_AnimStop()
    {
        // && binds before ||, so the time limit holds for BigFailDown alone: at 0.75 of that state
        // the click is ignored, while at 0.5 it still skips.
        if (_skips || _result == eItemEnchantResultType.BigFailDown && animator.CurrentState().NormalizedTime > LastSkip) return;
        _skips = true;
        _btnSkip.Show(false);
        // Ends the wait for the state that plays.
        animator.Play(SkippedStateOf(_result));
    }

    private void Release()
    {
        canvasGroup.Interactable = true;
        _foot.Alpha = 1;
        _btnSkip.Show(false);
        isForgeLocked = false;
        HoldBattlePower(false);
    }

    /// <summary>The character's new power is told after the result, not before it.</summary>
    private void HoldBattlePower(bool holds)
    {
        // Only a change reaches the HUD, so Release and OnDestroyed can both let go without
        // telling it twice.
        if (_holdsBattlePower == holds) return;
        _holdsBattlePower = holds;
        Global.UIManager?.hud?.SetChangeBattlePowerPopupPending(holds);
    }

    private void Rest(bool isReady, bool hasScroll)
    {
        enchantBtn.Interactable = isReady;
        // The first match wins: an empty anvil comes before missing stones, and a scroll shows its
        // colour only when the stones suffice.
        animator.Play(TextHash.Of(_uid == 0 ? "Anim_UI_Enchant01_Idle"
            : !isReady ? "Anim_UI_Enchant01_Idle02_Silver"
            : hasScroll ? "Anim_UI_Enchant01_Idle04_Violet"
            : "Anim_UI_Enchant01_Idle03_Blue"));
    }

    /// <summary>
    /// The arms are tried from the top, so a sure blow plays its one fixed state whatever the
    /// result. OnEnchant passes no scroll when the chance is sure, which is why that arm asks for
    /// false.
    /// </summary>
    private static int StateOf(eItemEnchantResultType result, bool hasScroll, bool isSure) => (result, hasScroll) switch
    {
        (_, false) when isSure => TextHash.Of("Anim_UI_Enchant01_ON1"),
        (eItemEnchantResultType.SuccessUp or eItemEnchantResultType.BigSuccessUp, _) => Either(hasScroll ? "Anim_UI_Enchant01_ON2" : "Anim_UI_Enchant01_ON1"),
        (eItemEnchantResultType.BigFailDown, _) => TextHash.Of(hasScroll ? "Anim_UI_Enchant02_LeveldownFail2" : "Anim_UI_Enchant02_LeveldownFail1"),
        _ => TextHash.Of(hasScroll ? "Anim_UI_Enchant02_Fail2" : "Anim_UI_Enchant02_Fail1"),
    };

    private static int SkippedStateOf(eItemEnchantResultType result) => TextHash.Of(result switch
    {
        eItemEnchantResultType.BigFailDown => "Anim_UI_Enchant02_LeveldownFailSkip",
        eItemEnchantResultType.FailDown => "Anim_UI_Enchant02_FailSkip",
        _ => "Anim_UI_Enchant01_ONSkip",
    });
}
