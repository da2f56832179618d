namespace TBL.Mission;

/// <summary>Daily missions to draw from.</summary>
[Sheet]
public sealed partial class DailyMissionList
{
    [Key] public readonly int DailyMissionListID;
    /// <summary>Slot group the mission is drawn for.</summary>
    public readonly eDailyMissionGroup MissionGroup;
    /// <summary>Text id of the description.</summary>
    public readonly int MissionDescription;
    public readonly eMissionObjectType MissionObjectiveType;
    /// <summary>Objective arguments.</summary>
    [Length(3)] public readonly int[] Argument;
    /// <summary>World-map zone of the go action.</summary>
    public readonly int WorldMapID;
    /// <summary>Special node in that zone.</summary>
    public readonly int SpecialNodeID;
    /// <summary>TBL.ContentsTable.Contents id followed by the go action.</summary>
    public readonly int Contents;
    /// <summary>Text id of the description popup when there is no zone.</summary>
    public readonly int WordID;
    /// <summary>Count that completes the mission.</summary>
    public readonly int Quantity;
    /// <summary>Lowest character level of the mission.</summary>
    public readonly short Min_Level;
    /// <summary>Highest character level of the mission.</summary>
    public readonly short Max_Level;
    /// <summary>Fixed-reward id.</summary>
    public readonly int RewardID;
}
