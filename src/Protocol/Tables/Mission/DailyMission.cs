namespace TBL.Mission;

/// <summary>A place for a daily mission.</summary>
[Sheet]
public sealed partial class DailyMission
{
    [Key] public readonly short DailyMissionID;
    public readonly eDailyMissionGroup MissionGroup;
    public readonly int CategoryName;
}
