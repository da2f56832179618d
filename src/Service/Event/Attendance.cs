using DB.game;
using TBL.AttendanceReward;

namespace Service;

/// <summary>The board of the month: one reward for each day on which somebody is here.</summary>
internal sealed class Attendance(Deed deed, Hand hand)
{
    private readonly t_attendance _held = hand.Tables.attendance;

    /// <summary>Begins a new day. A reward that was not taken yesterday can be taken today; a month begins with its first.</summary>
    public void Renew()
    {
        var today = deed.Now;
        if ((_held.year, _held.month, _held.day) == (today.Year, today.Month, today.Day)) return;
        if ((_held.year, _held.month) != (today.Year, today.Month)) _held.continue_index = 0;
        else if (_held.is_reward) _held.continue_index++;
        _held.is_reward = false;
        (_held.year, _held.month, _held.day) = (today.Year, today.Month, today.Day);
    }

    /// <summary>Notes that today's reward is taken.</summary>
    /// <returns>The number of the reward.</returns>
    public int Claim(int index)
    {
        Renew();
        var board = DailyAttendanceReward.BoardOf(deed.Now.Month);
        Need(board.Length > 0, eSERVER_ERROR.ATTENDANCE_REWARD_NO_GROUP);
        var day = Need(board.ElementAtOrDefault(index), eSERVER_ERROR.ATTENDANCE_REWARD_NO_EXCEL_DATA);
        Need(index <= _held.continue_index, eSERVER_ERROR.ATTENDANCE_REWARD_NOT_COMPLETED);
        Need(index == _held.continue_index && !_held.is_reward, eSERVER_ERROR.ATTENDANCE_REWARD_ALREADY_ACCEPTED);
        _held.is_reward = true;
        return day.RewardID;
    }
}
