/*
 * Takes the chosen pieces apart one by one, each after a timed wait, and shows the whole gain at
 * the end. Begin starts _run and locks the page, OnFrame advances it, and when a step is due
 * ExtractNext requests the first piece of _chosen. Extract moves a finished piece from _chosen to
 * _done and either continues the run or ends it. Completion, cancelling, a failed request and an
 * obstacle all lead to End, which unlocks the page, sums up _done and _rewards and empties them
 * for the next run.
 */
using DB.game;
using Engine.UI;
using OutGame;
using TBL.ItemExtract;
using TBL.ItemTable;
using UIExtension;

namespace Game;

// The work itself. It ends with what it has brought so far, whatever ends it.
public sealed partial class UIItemExtract
{
    private const int Plain = 7000000, Enchanted = 7000030, WithGems = 7000050, Both = 7000060, BagFull = 7000040, TakenApart = 152070;

    [Authored] private Button _btnExtract = null!;
    [Authored] private Button _btnCancel = null!;
    [Authored] private Image _imgExtractGauge = null!;
    [Authored] private SceneObject _gauge = null!;

    /// <summary>Begins anew with each piece.</summary>
    [Authored] private SceneObject _objFxExtractSlotExplosion = null!;

    private readonly TimedRun _run = new();
    private readonly List<t_equip_item> _done = [];
    private readonly List<RewardInfo> _rewards = [];
    private bool _cancelReservation;

    protected override void OnFrame()
    {
        // ExtractNext may end the run, so IsActive is asked again before the gauge is drawn. With
        // a goal of 4, one piece done and half of the next, the gauge stands at 1.5 / 4 = 0.375.
        if (_run.Advance()) ExtractNext();
        if (_run.IsActive) _imgExtractGauge.FillAmount = (_done.Count + _run.Share) / _run.Goal;
    }

    private void PrepareRun()
    {
        _btnExtract.OnClick.Set(OnClick_TryItemExtract);
        _btnCancel.OnClick.Set(OnClick_TryExtractCancel);
        ShowRun();
    }

    private void OnClick_TryItemExtract()
    {
        if (_run.IsActive || !CheckItemExtract()) return;
        var question = (_chosen.Exists(static piece => piece.enchant_level > 0), _chosen.Exists(static piece => piece.GetEquipedGemCount() > 0)) switch
        {
            (true, true) => Both,
            (true, false) => Enchanted,
            (false, true) => WithGems,
            _ => Plain,
        };
        Global.UIManager.OpenMsgPopup(question, null, Begin, ForgeUtility.GetWarningMsg(_chosen));
    }

    private void Begin()
    {
        // Checked again because time has passed behind the question, and a lock or a full bag may
        // have come in between.
        if (_run.IsActive || !CheckItemExtract()) return;
        _run.Begin(_chosen.Count, ItemExtract.FindExtractTime(_chosen[0]));
        isForgeLocked = true;
        ShowRun();
    }

    /// <summary>While an answer is awaited, the piece in question is still taken apart.</summary>
    private void OnClick_TryExtractCancel()
    {
        // During a request only the wish is noted and the button goes dead; Extract reads the flag
        // once the reply has been dealt with.
        if (!_run.IsWaiting) End();
        _cancelReservation = _run.IsWaiting;
        _btnCancel.Interactable = !_cancelReservation;
    }

    /// <summary>Whether there is room for what the next piece yields; its own place counts as free.</summary>
    private bool CheckItemExtract()
    {
        if (_chosen is not [var next, ..]) return false;
        // The lock is read from the player's record and not from the entry in _chosen. A piece the
        // record no longer has fails the pattern and counts as locked.
        var isLocked = Player.FindEquipItem(next.item_uid) is not { is_lock: false };
        var places = Player.CalculateAddItemSlotCount(CalculateItemExtractResult.Calculate(next));
        // A yield that needs 3 places is checked for 2, and one that needs none passes unchecked.
        // The lock is reported before lack of room, and the message for a full bag depends on
        // whether a run is under way.
        var obstacle = isLocked ? IsLocked : places < 1 || !Player.CheckInventoryIsFull(places - 1) ? 0 : _run.IsActive ? BagFull : (int)eSERVER_ERROR.NO_MORE_ITEM_SLOT;
        if (obstacle != 0) Global.UIManager.OpenMsgPopup(obstacle);
        return obstacle == 0;
    }

    private void ExtractNext()
    {
        if (CheckItemExtract()) Extract(_chosen[0]).LeaveRunning();
        else End();
    }

    private async Task Extract(t_equip_item piece)
    {
        RewardInfo? reward = null;
        await Requests.Ask(server => server.EquipItemExtract(piece.item_uid), reply => reward = reply.out_reward_info, quiet: true);
        if (!this) return;
        // Only the reply handler sets the reward, so null means that the request brought none. The
        // piece stays in _chosen and the run stops.
        if (reward is null)
        {
            End();
            return;
        }
        _done.Add(piece);
        _rewards.Add(reward);
        // Has to come before CheckItemExtract and FindExtractTime below, which look at the first
        // entry and must find the next piece there.
        _chosen.Remove(piece);
        Utility.ResetActiveSelf(_objFxExtractSlotExplosion, true);
        _list.Refresh();
        Refresh();
        if (_cancelReservation || _chosen.Count == 0 || !CheckItemExtract()) End();
        else _run.Continue(ItemExtract.FindExtractTime(_chosen[0]));
    }

    private void End()
    {
        _run.End();
        isForgeLocked = _cancelReservation = false;
        _btnCancel.Interactable = true;
        if (_done.Count > 0 && Global.UIManager.OpenUI<UICommonRewardPopup>(false) is { } popup)
        {
            popup.InitRewardList(Summarize());
            popup.SetTitle(TakenApart);
        }
        // Emptied only after Summarize has read them. Entries left in _done would start the next
        // gauge above zero and be counted again in its summary.
        _done.Clear();
        _rewards.Clear();
        ShowRun();
        Refresh();
    }

    private List<(Item Item, int Count)> Summarize()
    {
        // Stacks of one item are merged: 3 from one piece and 2 from another make a single row of
        // 5. Unknown ids are dropped first, since the lookup in Item.Map_ would throw on them.
        var found = _rewards.SelectMany(static reward => reward.consumeItems).GroupBy(static stack => stack.item_id)
            .Where(static same => Item.Map_.ContainsKey(same.Key)).Select(static same => (Item: Item.Map_[same.Key], Count: same.Sum(static stack => stack.count))).ToList();
        found.Sort(ItemExtractUtil.Sorting);
        List<(Item Item, int Count)> returned = [];
        CalculateItemExtractResult.ReturnExtractCalculate(_done, ref returned);
        returned.Sort(ItemExtractUtil.Sorting);
        // Each part is sorted by itself, so what the extraction returns stays behind what was
        // found.
        return [.. found, .. returned];
    }

    private void ShowRun()
    {
        _btnExtract.Show(!_run.IsActive);
        _btnCancel.Show(_run.IsActive);
        _gauge.Show(_run.IsActive);
    }
}
