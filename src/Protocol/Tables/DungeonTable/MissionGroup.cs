/*
 * Bundles up to six missions under the short id that DungeonLevelInfo.MissionGroupID carries.
 */
namespace TBL.DungeonTable;

/// <summary>Missions of a dungeon.</summary>
[Sheet(IsNamed = true)]
public sealed partial class MissionGroup
{
    [Key] public readonly short MissionGroupID;
    [Length(6)] public readonly short[] MissionID;
}
