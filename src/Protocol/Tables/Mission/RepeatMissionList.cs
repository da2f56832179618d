namespace TBL.Mission;

/// <summary>Repeated missions to draw from.</summary>
[Sheet]
public sealed partial class RepeatMissionList
{
    [Key] public readonly int RepeatMissionID;
    /// <summary>The group whose TBL.Mission.DailyChangeCost row prices a change of this mission.</summary>
    public readonly eDailyMissionGroup ChangeCostType;
    /// <summary>Text id of the category name.</summary>
    public readonly int CategoryName;
    /// <summary>Text id of the description.</summary>
    public readonly int MissionDescription;
    public readonly eMissionObjectType MissionObjectiveType;
    [Length(3)] public readonly int[] Argument;
    public readonly int WorldMapID;
    public readonly int SpecialNodeID;
    public readonly int Contents;
    public readonly int WordID;
    /// <summary>Count that completes the mission.</summary>
    public readonly int Quantity;
    /// <summary>Lowest character level.</summary>
    public readonly short Min_Level;
    /// <summary>Highest character level.</summary>
    public readonly short Max_Level;
    /// <summary>Fixed-reward id.</summary>
    public readonly int RewardID;
    /// <summary>Seconds from the taking of the reward until the slot is refreshed.</summary>
    public readonly int RepeatTime;
}
