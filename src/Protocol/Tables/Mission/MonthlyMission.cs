namespace TBL.Mission;

/// <summary>Rewards for a month of missions.</summary>
[Sheet]
public sealed partial class MonthlyMission
{
    [Key] public readonly int MonthlyMissionID;
    public readonly eDailyMissionGroup MissionGroup;
    public readonly eMissionObjectType MissionObjectiveType;
    /// <summary>Icon sprite path of a reward step not yet taken.</summary>
    public readonly string Activate_Icon;
    /// <summary>Icon sprite path of a reward step already taken.</summary>
    public readonly string Open_Icon;
    /// <summary>The month's clear counts at which the reward steps become due, in step order.</summary>
    [Length(4)] public readonly int[] Quantity;
    /// <summary>Fixed-reward id of each step.</summary>
    [Length(4)] public readonly int[] RewardID;
}
