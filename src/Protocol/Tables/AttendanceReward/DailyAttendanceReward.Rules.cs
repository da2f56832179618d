namespace TBL.AttendanceReward;

public sealed partial class DailyAttendanceReward
{
    /// <summary>The board of most months.</summary>
    private const int AnyMonth = 0;

    /// <summary>The days of a month's board, in their order.</summary>
    /// <param name="month">From 1 on.</param>
    public static DailyAttendanceReward[] BoardOf(int month)
    {
        var group = Array.Exists(Array_, day => day.MonthGroup == month) ? month : AnyMonth;
        return Array.FindAll(Array_, day => day.MonthGroup == group);
    }
}
