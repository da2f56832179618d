/*
 * Shows this month's attendance board and lets the player claim today's reward. Opening builds one
 * slot per day of the board, draws the held record, then asks the server to refresh it; each
 * answer draws again. OnFrame repeats the refresh after midnight, and Claim ends with one, so the
 * slots follow the record.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.AttendanceReward;

namespace Game;

/// <summary>The days of the month on which the player was here, and what each of them gives.</summary>
public sealed partial class UIAttendancePopup : UIPopup
{
    /// <summary>The next day stands apart, at the end of the week.</summary>
    private const int REWARD_SPECIAL_SLOT_COUNT = 6;

    private const float SecondsBetweenTries = 60;

    [Authored] private Transform trRewardSlots = null!;
    [Authored] private Transform trRewardSpecialSlots = null!;
    [Authored] private UIAttendanceSlot linkResAttendanceSlot = null!;

    private readonly List<UIAttendanceSlot> attendanceSlotList = [];
    private DailyAttendanceReward[] _board = [];
    /// <summary>
    /// Until Show sets a real midnight, this value keeps OnFrame from asking.
    /// </summary>
    private DateTime _midnight = DateTime.MaxValue;
    private double _nextTry;
    private bool _isClaiming;

    private static t_attendance Held => RecordHost.Player.attendance;

    /// <summary>Whether today's reward waits.</summary>
    public static bool IsRemainRewardAttendance()
    {
        var (held, today) = (Held, NetworkDevice.Now);
        if (held.month == today.Month)
        {
            // The month is finished once the last index is passed, or reached with its reward
            // taken; then a new day brings nothing.
            var last = DailyAttendanceReward.BoardOf(today.Month).Length - 1;
            if (held.continue_index > last || held.continue_index == last && held.is_reward) return false;
        }
        // A record from an earlier day means that today's reward is still to come. The year is
        // compared first, so December counts as before the next January.
        return (held.year, held.month, held.day).CompareTo((today.Year, today.Month, today.Day)) < 0 || !held.is_reward;
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _board = DailyAttendanceReward.BoardOf(NetworkDevice.Now.Month);
        // Of each seven slots, indexes 0 to 5 go to the ordinary row and 6 to the special one; 13
        // is special again.
        foreach (var index in Enumerable.Range(0, _board.Length))
            attendanceSlotList.Add(linkResAttendanceSlot.Copy(index % (REWARD_SPECIAL_SLOT_COUNT + 1) < REWARD_SPECIAL_SLOT_COUNT ? trRewardSlots : trRewardSpecialSlots));
        Show();
        RecvRefreshAttendance().LeaveRunning();
    }

    /// <summary>A new day begins while one looks.</summary>
    protected override void OnFrame()
    {
        // Show moves _midnight to the next day and so ends the asking. After a failed request it
        // stays in the past, and _nextTry spaces the tries 60 seconds apart.
        if (NetworkDevice.Now < _midnight || Clock.RealTime < _nextTry || Global.UIManager.IsNetworkCommunicationProgress()) return;
        RecvRefreshAttendance().LeaveRunning();
    }

    private void Show()
    {
        _midnight = NetworkDevice.Now.Date.AddDays(1);
        var held = Held;
        foreach (var (index, slot) in attendanceSlotList.Index())
        {
            // With continue_index 4, slots 0 to 3 are taken, and slot 4 is either taken or open to
            // claim, depending on is_reward.
            var isToday = index == held.continue_index;
            slot.Set(_board[index], index < held.continue_index || isToday && held.is_reward, isToday && !held.is_reward, index, () => Claim(index).LeaveRunning());
        }
    }

    private async Task RecvRefreshAttendance()
    {
        var isRefreshed = await Requests.Ask(static server => server.RefreshAttendance(), _ =>
        {
            // The popup may be gone when the answer comes; the signal is still sent for others.
            if (this) Show();
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.AttendanceInfoChange);
        });
        if (!isRefreshed) _nextTry = Clock.RealTime + SecondsBetweenTries;
    }

    private async Task Claim(int index)
    {
        // Further taps are dropped until both the claim and the refresh after it have ended.
        if (_isClaiming) return;
        _isClaiming = true;
        var isTaken = await Requests.Ask(server => server.AttendanceReward(index), static _ =>
        {
            AppsFlyerController.Ins.Live()?.SendEventLog(AppsFlyerController.EVENT_ATTENDANCE_MONTH);
            Global.UIManager.FindChildHUD<ExpInfoWidget>(eHUDName.ExpInfo)?.OnChangeExp();
            Global.UIManager.FindChildHUD<UIPlayerHUD>(eHUDName.PlayerHUD)?.RefreshPlayerLevel();
        }, quiet: true);
        // Also for who has closed the board meanwhile: the dots that led to it hear of nothing else.
        await RecvRefreshAttendance();
        _isClaiming = false;
        // Comes after the refresh, because Show sets every slot anew.
        if (isTaken && this) attendanceSlotList[index].Check();
    }
}
