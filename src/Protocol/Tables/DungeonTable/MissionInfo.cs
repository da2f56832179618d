/*
 * Describes one mission by its type, objective and bonus rates; MissionGroup lists missions by
 * MissionID, so both sides must keep the same integer type.
 */
namespace TBL.DungeonTable;

/// <summary>A mission inside a dungeon.</summary>
[Sheet(IsNamed = true)]
public sealed partial class MissionInfo
{
    [Key] public readonly short MissionID;
    public readonly int MissionName;
    public readonly short MissionType;
    public readonly short ObjectiveCheckType;
    public readonly float ObjectiveQuantity;
    public readonly int ObjectiveNPCID;
    public readonly float BonusGoldRate;
    public readonly float BonusExpRate;
}
