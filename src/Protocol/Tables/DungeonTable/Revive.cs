namespace TBL.DungeonTable;

/// <summary>Prices of revivals in dungeons.</summary>
[Sheet]
public sealed partial class Revive
{
    [Key] public readonly short ReviveID;
    public readonly short ReviveCount;
    public readonly short ReviveCash;
}
