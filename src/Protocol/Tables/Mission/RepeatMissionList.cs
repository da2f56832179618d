namespace TBL.Mission;

/// <summary>Repeated missions to draw from.</summary>
[Sheet]
public sealed partial class RepeatMissionList
{
    [Key] public readonly int RepeatMissionID;
    public readonly eDailyMissionGroup ChangeCostType;
    public readonly int CategoryName;
    public readonly int MissionDescription;
    public readonly eMissionObjectType MissionObjectiveType;
    [Length(3)] public readonly int[] Argument;
    public readonly int WorldMapID;
    public readonly int SpecialNodeID;
    public readonly int Contents;
    public readonly int WordID;
    public readonly int Quantity;
    public readonly short Min_Level;
    public readonly short Max_Level;
    public readonly int RewardID;
    public readonly int RepeatTime;
}
