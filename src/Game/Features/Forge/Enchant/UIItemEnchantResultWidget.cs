/*
 * Shows the outcome of an enchant try and lets the player go on from the same window. Init starts
 * the animation, brings in the changed stats one by one and prepares the retry button with chance,
 * stones and price. OnRetry filters double clicks and checks the gold and stones; Retry sends the
 * request and calls Init again with the answer. The piece is kept by its ID and looked up afresh,
 * so the window shows its current state. When it closes, the enchant scene is refreshed.
 */
using System.Collections;
using DB;
using DB.game;
using Engine.UI;
using OutGame;
using TBL.ItemEnchant;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>What a try has made of a piece, and the next try from here.</summary>
public sealed partial class UIItemEnchantResultWidget : UIPopup
{
    private const int LevelText = 150034, SucceededText = 150042, FailedText = 150043, ChanceText = 150035, AttemptsText = 150032, StonesText = 912000191;
    private const float AfterGreatSuccess = 4, AfterOthers = 1.75f, BetweenRows = 0.25f;

    /// <summary>Sooner than anybody could see what the last press has brought.</summary>
    private const double QuickPressSeconds = 0.3;

    /// <summary>
    /// These names are looked up in the animator, so their spelling has to stay the same as there.
    /// </summary>
    private static readonly int s_fail = TextHash.Of("Fail"), s_success = TextHash.Of("Sucess"), s_great = TextHash.Of("GrateSucess");

    [Authored] private Animator animator = null!;
    [Authored] private Button confirmBtn = null!;
    [Authored] private Button retryBtn = null!;
    [Authored] private ItemSlot itemSlot = null!;
    [Authored] private TextGraphic itemName = null!;
    [Authored] private TextGraphic currentEnchantLevel = null!;
    [Authored] private TextGraphic nextEnchantLevel = null!;
    [Authored] private TextGraphic retryBtnText = null!;
    [Authored] private TextGraphic percentText = null!;
    [Authored] private TextGraphic _risk = null!;
    [Authored] private TextGraphic _stones = null!;
    [Authored] private TextGraphic _attempts = null!;
    [Authored] private Transform _stats = null!;
    [Authored] private float _enableAllowBackButtonTime = 1;
    [Authored] private UICostButton _price = null!;

    private ItemUid _uid;

    /// <summary>How many blows were asked for without a pause, and when the last one was.</summary>
    private (int Count, double Time) _quickPresses;

    private t_equip_item? Item => RecordHost.Player.FindEquipItem(_uid);

    public void Init(ItemUid itemUID, eItemEnchantResultType resultType, short result_Value)
    {
        _uid = itemUID;
        // Without the piece there is nothing to show, so the window closes.
        if (Item is not { } item)
        {
            OnClose(false);
            return;
        }
        // Init also runs again after a retry. Routines left from the last result would otherwise
        // go on filling rows and allow the back button too early.
        StopAllRoutines();
        IsAllowBackButton = false;
        var isSuccess = resultType is eItemEnchantResultType.SuccessUp or eItemEnchantResultType.BigSuccessUp;
        animator.Play(resultType == eItemEnchantResultType.BigSuccessUp ? s_great : isSuccess ? s_success : s_fail);
        itemSlot.SetItemSloatData(item, false, null, bCompareValue: true);
        var look = Goods.LookOf(item);
        (itemName.Text, itemName.Color) = (look.Name, look.Color);
        // The piece already has its new level, so the old one is worked out backwards: level 7
        // after a gain of 2 was 5, and level 4 after a loss of 1 was also 5.
        currentEnchantLevel.SetText(LevelText, item.enchant_level - result_Value);
        nextEnchantLevel.SetText(LevelText, item.enchant_level);
        nextEnchantLevel.Color = result_Value < 0 ? Palette.Danger : Palette.Gold;
        if (isSuccess) retryBtnText.SetText(SucceededText, item.enchant_level);
        else retryBtnText.SetText(FailedText);
        // A great success waits 4 seconds before the stats appear, the other results 1.75.
        StartRoutine(Reveal(item, item.enchant_level - result_Value, resultType == eItemEnchantResultType.BigSuccessUp ? AfterGreatSuccess : AfterOthers));
        StartRoutine(AllowBack());
        SetRetryButton(item);
    }

    /// <summary>Luck or a discount has begun or ended, or the character has found stones.</summary>
    public void ShowNextTry()
    {
        if (Item is { } item) SetRetryButton(item);
    }

    public void OnEvent_BackButton() => OnConfirm();

    public void OnConfirm() => OnClose(false);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        confirmBtn.OnClick.Set(OnConfirm);
        _price.onClickCallBack = _ => OnRetry();
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        // The scene under this window hasn't followed the tries made here. The piece may be null
        // by now.
        UIForgePage.GetUI<UIItemEnchantScene>()?.OnRefreshList(Item);
    }

    private void SetRetryButton(t_equip_item item)
    {
        // Null stands for no further try and hides the button, the chance and the risk.
        var next = item.IsPossibleEnchant() ? item.tblItemEnchantCost : null;
        retryBtn.Show(next is not null);
        percentText.Show(next is not null);
        // This and the stones come before the return for null, because they also have to be hidden
        // or explained when no try is left.
        ShowAttempts(item);
        ShowStones(next);
        _risk.Show(next is { BigFailProb: > 0 } && UIItemEnchantScene.GetChance(next) < 100);
        if (next is null) return;
        var percent = UIItemEnchantScene.GetChance(next);
        percentText.SetText(ChanceText, UIItemEnchantScene.CalcEnchantSuccessPercent(percent));
        // Good from 66, gold from 31, danger below. The colour goes by the chance as GetChance
        // gives it, not by the number made for display.
        percentText.Color = percent >= 66 ? Palette.Good : percent >= 31 ? Palette.Gold : Palette.Danger;
        _price.ShowPrice(eCostType.Gold, PriceOf(next));
    }

    /// <summary>Also why there is no next try, when it is for want of attempts.</summary>
    private void ShowAttempts(t_equip_item item)
    {
        // At the highest level, or without a group, the most is 0 and the line is hidden: more
        // tries would be no use there.
        var most = item.tblItemEnchantGroup is { } group && item.enchant_level < group.MaxEnchantLevel ? group.MaxEnchantTryCount : 0;
        _attempts.Show(most > 0);
        _attempts.SetText(AttemptsText, most - item.enchant_count, most);
        _attempts.Color = item.enchant_count < most ? Palette.Text : Palette.Danger;
    }

    private void ShowStones(ItemEnchantCost? next)
    {
        var material = ContentsUseLink.Map_.GetValueOrDefault(next?.RequireContentsUseLinkID ?? 0);
        _stones.Show(material is not null);
        // Written out in full because Item alone means the property of this class.
        if (next is null || material is null || !TBL.ItemTable.Item.Map_.TryGetValue(material.GetDisplayItemId(), out var stone)) return;
        var held = RecordHost.Player.CountMaterial(material);
        _stones.SetText(StonesText, Goods.Of(stone).Name, held, next.RequireItemQuantity);
        _stones.Color = held < next.RequireItemQuantity ? Palette.Danger : Palette.Text;
    }

    private static int PriceOf(ItemEnchantCost next)
    {
        var anvil = UIForgePage.GetUI<UIItemEnchantScene>();
        // The enchant scene's own price comes first; if that scene isn't open, the player's gold
        // cost is used.
        return anvil?.GetPrice(next) ?? RecordHost.Player.GetEnchantGold(next);
    }

    private IEnumerator Reveal(t_equip_item item, int before, float wait)
    {
        // Clears the rows of the last result before the wait.
        new PooledRows<ForgeStatRow>(_stats).Dispose();
        yield return Wait.Seconds(wait);
        var shown = 0;
        // Collected before the rows appear, so that they belong to one state of the piece even if
        // it changes during the waits.
        foreach (var stat in EnchantStat.Between(item, before, item.enchant_level).ToList())
        {
            // Whoever is quick has closed the window.
            if (!_stats) yield break;
            shown++;
            var rows = new PooledRows<ForgeStatRow>(_stats);
            // The rows are counted from the start each time, so those already filled are passed
            // over: for the third stat two are skipped and the third is filled.
            for (var i = 1; i < shown; i++) rows.Next();
            rows.Next().Fill(stat);
            yield return Wait.Seconds(BetweenRows);
        }
    }

    private IEnumerator AllowBack()
    {
        yield return Wait.Seconds(_enableAllowBackButtonTime);
        IsAllowBackButton = true;
    }

    private void OnRetry()
    {
        // Presses less than 0.3 seconds apart count on, others begin again at 1. Presses at 0, 0.2
        // and 0.4 seconds count 1, 2 and 3: the first and third strike, the second is dropped. A
        // dropped press also moves the time on.
        _quickPresses = (Clock.UnscaledTime - _quickPresses.Time < QuickPressSeconds ? _quickPresses.Count + 1 : 1, Clock.UnscaledTime);
        // A double click means one blow. Whoever presses on and on means each.
        if (_quickPresses.Count == 2) return;
        if (Item?.tblItemEnchantCost is not { } next || !ShopUtility.CanPay(eCostType.Gold, PriceOf(next))) return;
        var stones = ContentsUseLink.Map_.GetValueOrDefault(next.RequireContentsUseLinkID) is { } material ? StackPicker.Take(StackPicker.InOrder(material), next.RequireItemQuantity) : [];
        // The stones found may be fewer than needed, or none at all if the material is unknown.
        // The request isn't sent then.
        if (stones.Sum(static stone => stone.item_count) < next.RequireItemQuantity) Global.UIManager.OpenMsgPopup(eSERVER_ERROR.NOT_ENOUGH_RESOURCE);
        else Retry(_uid, stones).LeaveRunning();
    }

    private async Task Retry(ItemUid uid, List<ItemUIDInfo> stones)
    {
        // Leaving is held back until the answer is there. On success Init holds it back once more,
        // until AllowBack has waited its time.
        IsAllowBackButton = false;
        var answer = await ItemMananger.RequestItemEnchant(uid, stones, 0, 0);
        // The window may have been destroyed during the wait.
        if (!this) return;
        IsAllowBackButton = true;
        // After an error the last result stays, and the player can try again or leave.
        if (answer is null || NetworkException.PacketErrCheck(answer.ret__)) return;
        Init(uid, answer.out_result_type, answer.out_result_value);
    }
}
