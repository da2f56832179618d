/*
 * Finds the steps of the event's group, lists all but the last as rows and draws the last one in a
 * slot of its own. The state of each step comes from the player's attendance record, which also
 * picks the step that a claim asks for.
 */
using DB;
using DB.game;
using TBL.EventReward;
using static Game.UIEventRewardScene;

namespace Game;

/// <summary>An event that gives something on each day on which one comes, up to the grand reward.</summary>
public sealed partial class UIEventRewardSeasonalAttendancePage : UIEventRewardStepPage
{
    [Authored] private UIEventRewardItemSlot _lastRewardItemSlot = null!;

    private SeasonalAttendanceRewardInfo[] _steps = [];

    protected override int StepCount => _steps.Length;

    /// <summary>
    /// The last step has its own slot, so 7 steps make 6 rows. An empty table never gets here,
    /// because _SetRewardInfo returns first.
    /// </summary>
    protected override int RowCount => _steps.Length - 1;

    private t_event_attendance? Held => RecordHost.Player.event_attendance.Find(held => held.seasonal_attendance_id == Group);

    protected override void _SetRewardInfo(bool resetPos_)
    {
        _steps = SeasonalAttendance.Map_.GetValueOrDefault(Group)?.Steps ?? [];
        if (_steps.Length == 0) return;
        _SetRewardItemScrollView(resetPos_);
        _SetRow(_lastRewardItemSlot, _steps.Length - 1);
    }

    /// <summary>
    /// With continue_index 3, steps 0 to 2 are received, step 3 can be taken once held.date lies on
    /// an earlier day, and later steps stay None. Without a record, step 0 is open at once.
    /// </summary>
    protected override RewardItemStateType _GetRewardItemStateType(int index_)
    {
        var held = Held;
        var taken = held?.continue_index ?? 0;
        if (index_ < taken) return RewardItemStateType.Received;
        return index_ == taken && (held == null || EventRewardInfoManager.IsNewDay(held.date)) ? RewardItemStateType.Receivable : RewardItemStateType.None;
    }

    protected override void _SetRow(UIEventRewardItemSlot row_, int index_)
    {
        var step = _steps[index_];
        row_.SetData(step.RewardID, step.Description, step.CumulativeAttendanceCount, _GetRewardItemStateType(index_), _ReceiveAttendanceReward);
    }

    private void _ReceiveAttendanceReward(int rewardID_)
    {
        // Past the last step there is no next one, and nothing is sent.
        if (_steps.ElementAtOrDefault(Held?.continue_index ?? 0) is not { } next) return;
        _RequestReceiveReward(rewardID_, (server, id) => server.EventAttendanceReward(id, next.SeasonalAttendanceRewardInfoID),
            static reply => reply.out_reward_info, AppsFlyerController.EVENT_ATTENDANCE_SPECIAL).LeaveRunning();
    }
}
