namespace TBL.Mission;

[TableFile(
    typeof(DailyChangeCost),
    typeof(DailyMission),
    typeof(RepeatMission),
    typeof(DailyMissionList),
    typeof(RepeatMissionList),
    typeof(WeeklyMission),
    typeof(MonthlyMission))]
public sealed partial class Loader;
