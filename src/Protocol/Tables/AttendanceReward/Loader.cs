namespace TBL.AttendanceReward;

[TableFile(typeof(BaseValue), typeof(DailyAttendanceReward))]
public sealed partial class Loader;
