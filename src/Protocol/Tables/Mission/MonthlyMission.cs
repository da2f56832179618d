namespace TBL.Mission;

/// <summary>Rewards for a month of missions.</summary>
[Sheet]
public sealed partial class MonthlyMission
{
    [Key] public readonly int MonthlyMissionID;
    public readonly eDailyMissionGroup MissionGroup;
    public readonly eMissionObjectType MissionObjectiveType;
    public readonly string Activate_Icon; // icon sprite path of a reward step not yet taken
    public readonly string Open_Icon; // icon sprite path of a reward step already taken
    [Length(4)] public readonly int[] Quantity; // the month's clear counts at which the reward steps become due, in step order
    [Length(4)] public readonly int[] RewardID; // fixed-reward id of each step
}
