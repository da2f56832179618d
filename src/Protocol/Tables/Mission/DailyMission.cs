namespace TBL.Mission;

/// <summary>A place for a daily mission.</summary>
[Sheet]
public sealed partial class DailyMission
{
    [Key] public readonly short DailyMissionID;
    /// <summary>The slot's group.</summary>
    public readonly eDailyMissionGroup MissionGroup;
    /// <summary>Text id of the slot's category name.</summary>
    public readonly int CategoryName;
}
