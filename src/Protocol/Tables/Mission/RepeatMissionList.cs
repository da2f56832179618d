namespace TBL.Mission;

/// <summary>Repeated missions to draw from.</summary>
[Sheet]
public sealed partial class RepeatMissionList
{
    [Key] public readonly int RepeatMissionID;
    public readonly eDailyMissionGroup ChangeCostType; // the group whose TBL.Mission.DailyChangeCost row prices a change of this mission
    public readonly int CategoryName; // text id of the category name
    public readonly int MissionDescription; // text id of the description
    public readonly eMissionObjectType MissionObjectiveType;
    [Length(3)] public readonly int[] Argument;
    public readonly int WorldMapID;
    public readonly int SpecialNodeID;
    public readonly int Contents;
    public readonly int WordID;
    public readonly int Quantity; // count that completes the mission
    public readonly short Min_Level; // lowest character level
    public readonly short Max_Level; // highest character level
    public readonly int RewardID; // fixed-reward id
    public readonly int RepeatTime; // seconds from the taking of the reward until the slot is refreshed
}
