namespace TBL.Mission;

/// <summary>A weekly mission.</summary>
[Sheet]
public sealed partial class WeeklyMission
{
    [Key] public readonly int WeeklyMissionID;
    public readonly int CategoryName;
    public readonly int MissionDescription;
    public readonly eMissionObjectType MissionObjectiveType;
    [Length(3)] public readonly int[] Argument;
    public readonly int Quantity;
    public readonly int RewardID;
}
