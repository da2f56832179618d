namespace TBL.Mission;

/// <summary>Daily missions to draw from.</summary>
[Sheet]
public sealed partial class DailyMissionList
{
    [Key] public readonly int DailyMissionListID;
    public readonly eDailyMissionGroup MissionGroup; // slot group the mission is drawn for
    public readonly int MissionDescription; // text id of the description
    public readonly eMissionObjectType MissionObjectiveType;
    [Length(3)] public readonly int[] Argument; // objective arguments
    public readonly int WorldMapID; // world-map zone of the go action
    public readonly int SpecialNodeID; // special node in that zone
    public readonly int Contents; // TBL.ContentsTable.Contents id followed by the go action
    public readonly int WordID; // text id of the description popup when there is no zone
    public readonly int Quantity; // count that completes the mission
    public readonly short Min_Level; // lowest character level of the mission
    public readonly short Max_Level; // highest character level of the mission
    public readonly int RewardID; // fixed-reward id
}
