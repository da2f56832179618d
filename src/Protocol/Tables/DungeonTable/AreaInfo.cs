/*
 * Holds one row of two integers per area, found by AreaID.
 */
namespace TBL.DungeonTable;

/// <summary>An area of dungeons.</summary>
[Sheet]
public sealed partial class AreaInfo
{
    [Key] public readonly int AreaID;
    public readonly int AreaTitle;
    public readonly int AreaEventInfo;
}
