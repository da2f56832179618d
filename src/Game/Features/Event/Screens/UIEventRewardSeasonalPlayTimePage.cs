/*
 * Measures play time against the steps of the event's group and shows the next reward with a
 * countdown above the claimable rows. _SetRewardInfo loads the steps and counts those reached, and
 * the row states are read from that count. OnFrame then updates the countdown once a second, and
 * rebuilds the rows only when the count changes. Manager holds both the played time and the number
 * of steps taken.
 */
using Engine.UI;
using TBL.EventReward;
using UIExtension;
using static Game.UIEventRewardScene;

namespace Game;

/// <summary>An event that rewards the time one plays. It shows how long the next reward still takes.</summary>
public sealed partial class UIEventRewardSeasonalPlayTimePage : UIEventRewardStepPage
{
    private const int Minutes = 66001003, Hours = 66001004, MinutesLeft = 710000003, HoursLeft = 710000004;

    [Authored] private RewardItemSlot _nextRewardItemSlot = null!;
    [Authored] private TextGraphic _nextRewardDescText = null!;
    [Authored] private TextGraphic _nextRewardRemaninTimeText = null!;
    [Authored] private SceneObject _nextRewardRemainTime = null!;

    private SeasonalPlayTime? _seasonalPlayTime;
    private SeasonalPlayTimeRewardInfo[] _steps = [];

    /// <summary>How many steps are reached.</summary>
    private int _reached;

    private int _secondShown = int.MinValue;

    protected override int StepCount => _steps.Length;

    private int Taken => Manager.GetSeasonalPlayerTimeContinueIndex(Group);

    /// <summary>
    /// Needs a loaded table row, so callers first make sure that there are steps.
    /// </summary>
    private int Played => Manager.CalculateAccumulationSecond(_seasonalPlayTime!.PlayTimeAccumulationType, Group);

    protected override void _SetRewardInfo(bool resetPos_)
    {
        _seasonalPlayTime = SeasonalPlayTime.Map_.GetValueOrDefault(Group);
        _steps = _seasonalPlayTime?.Steps ?? [];
        // Must be counted before the rows are shown, because _GetRewardItemStateType reads it.
        _reached = CountReached();
        _SetNextRewardItemInfo();
        _SetRewardItemScrollView(resetPos_);
    }

    /// <summary>
    /// With 3 steps reached and 1 taken, step 0 is Received, step 1 Receivable, step 2 has to wait
    /// for step 1, and step 3 is None.
    /// </summary>
    protected override RewardItemStateType _GetRewardItemStateType(int index_)
    {
        var taken = Taken;
        if (index_ < taken) return RewardItemStateType.Received;
        if (index_ >= _reached) return RewardItemStateType.None;
        return index_ == taken ? RewardItemStateType.Receivable : RewardItemStateType.NeedPrevRewardReceive;
    }

    protected override void _SetRow(UIEventRewardItemSlot row_, int index_)
    {
        var step = _steps[index_];
        row_.SetData(step.RewardID, step.Description, step.PlayTimeAccumulationCheckValue, _GetRewardItemStateType(index_), _ReceivePlayTimeReward);
    }

    protected override void _OnReceived() => Manager.SetSeasonalPlayerTimeContinueIndex(Group);

    protected override void OnFrame()
    {
        if (_eventManageInfo == null || _steps.Length == 0 || (int)Clock.RealTime is var second && second == _secondShown) return;
        _secondShown = second;
        ShowTimeLeft();
        // Most seconds change only the countdown, so the list is left alone until another step is
        // reached.
        if (CountReached() is var reached && reached == _reached) return;
        _reached = reached;
        _SetRewardItemScrollView(true);
    }

    /// <summary>Steps follow each other: one behind another that is not reached isn't either.</summary>
    private int CountReached()
    {
        // Counting starts at the first step not taken, at most at the last one. With steps at 600,
        // 1800 and 3600 seconds, one taken and 2000 played, it starts at 1, passes 1800, stops
        // before 3600 and returns 2.
        var (reached, played) = (_steps.Length == 0 ? 0 : Math.Min(Taken, _steps.Length - 1), _steps.Length == 0 ? 0 : Played);
        while (reached < _steps.Length && played >= _steps[reached].Seconds) reached++;
        return reached;
    }

    private void _SetNextRewardItemInfo()
    {
        // Makes the next OnFrame draw the countdown even within the same second.
        _secondShown = int.MinValue;
        var taken = _steps.Length == 0 ? 0 : Taken;
        // When all steps are taken the last one stays on show. Without steps the index is -1,
        // which finds nothing and ends the method.
        if (_steps.ElementAtOrDefault(Math.Min(taken, _steps.Length - 1)) is not { } next) return;
        if (UIEventRewardItemSlot.PartsOf(next.RewardID).FirstOrDefault() is { Count: > 0 } part) _nextRewardItemSlot.Show(part);
        _nextRewardItemSlot.SetActivehighlightEffect(taken == _steps.Length);
        _nextRewardDescText.Text = TextExtension.GetText(next.PlayTimeAccumulationCheckType == ePlayTimeAccumulationType.Minute ? Minutes : Hours, next.PlayTimeAccumulationCheckValue);
        _nextRewardRemainTime.SetActive(taken < _steps.Length);
    }

    private void ShowTimeLeft()
    {
        var taken = Taken;
        if (taken >= _steps.Length) return;
        // A step that is reached but not yet taken shows zero rather than a negative time.
        var left = TimeSpan.FromSeconds(Math.Max(0, _steps[taken].Seconds - Played));
        // Below an hour, 125 seconds become 02 and 05; 3725 become 01, 02 and 05. Hours come from
        // TotalHours, so 25 hours aren't cut to 1.
        _nextRewardRemaninTimeText.Text = left.TotalHours < 1
            ? TextExtension.GetMessageText(MinutesLeft, $"{left.Minutes:00}", $"{left.Seconds:00}")
            : TextExtension.GetMessageText(HoursLeft, $"{(int)left.TotalHours:00}", $"{left.Minutes:00}", $"{left.Seconds:00}");
    }

    /// <summary>Takes the next one, also when another row was pressed.</summary>
    private void _ReceivePlayTimeReward(int rewardID_)
    {
        if (_steps.ElementAtOrDefault(Taken) is not { } next) return;
        _RequestReceiveReward(rewardID_, (server, id) => server.EventPlayTimeReward(id, next.SeasonalPlayTimeRewardInfoID),
            static reply => reply.out_reward_info, AppsFlyerController.EVENT_PLAYTIME_REWARD).LeaveRunning();
    }
}
