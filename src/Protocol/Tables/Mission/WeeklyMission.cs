namespace TBL.Mission;

/// <summary>A weekly mission.</summary>
[Sheet]
public sealed partial class WeeklyMission
{
    [Key] public readonly int WeeklyMissionID;
    public readonly int CategoryName; // text id of the category name
    public readonly int MissionDescription; // text id of the description
    public readonly eMissionObjectType MissionObjectiveType;
    [Length(3)] public readonly int[] Argument;
    public readonly int Quantity; // count that completes the mission
    public readonly int RewardID; // fixed-reward id
}
