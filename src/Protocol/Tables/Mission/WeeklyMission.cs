namespace TBL.Mission;

/// <summary>A weekly mission.</summary>
[Sheet]
public sealed partial class WeeklyMission
{
    [Key] public readonly int WeeklyMissionID;
    /// <summary>Text id of the category name.</summary>
    public readonly int CategoryName;
    /// <summary>Text id of the description.</summary>
    public readonly int MissionDescription;
    public readonly eMissionObjectType MissionObjectiveType;
    [Length(3)] public readonly int[] Argument;
    /// <summary>Count that completes the mission.</summary>
    public readonly int Quantity;
    /// <summary>Fixed-reward id.</summary>
    public readonly int RewardID;
}
