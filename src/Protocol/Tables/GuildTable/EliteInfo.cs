namespace TBL.GuildTable;

/// <summary>An elite monster of the territory.</summary>
[Sheet]
public sealed partial class EliteInfo
{
    [Key] public readonly short EliteID;
    public readonly int DungeonID; // the dungeon whose clears raise the elite
    public readonly short NormalDungeonClearGetExp; // elite experience per clear on normal difficulty
    public readonly short HardDungeonClearGetExp; // elite experience per clear on hard difficulty
    public readonly short AttendanceGetExp; // elite experience per attendance at an owned elite
}
