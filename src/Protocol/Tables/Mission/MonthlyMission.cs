namespace TBL.Mission;

/// <summary>Rewards for a month of missions.</summary>
[Sheet]
public sealed partial class MonthlyMission
{
    [Key] public readonly int MonthlyMissionID;
    public readonly eDailyMissionGroup MissionGroup;
    public readonly eMissionObjectType MissionObjectiveType;
    public readonly string Activate_Icon;
    public readonly string Open_Icon;
    [Length(4)] public readonly int[] Quantity;
    [Length(4)] public readonly int[] RewardID;
}
