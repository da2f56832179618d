namespace TBL.Mission;

/// <summary>A place for a daily mission.</summary>
[Sheet]
public sealed partial class DailyMission
{
    [Key] public readonly short DailyMissionID;
    public readonly eDailyMissionGroup MissionGroup; // the slot's group
    public readonly int CategoryName; // text id of the slot's category name
}
