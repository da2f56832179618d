namespace TBL.GuildTable;

/// <summary>An elite monster of the territory.</summary>
[Sheet]
public sealed partial class EliteInfo
{
    [Key] public readonly short EliteID;
    /// <summary>The dungeon whose clears raise the elite.</summary>
    public readonly int DungeonID;
    /// <summary>Elite experience per clear on normal difficulty.</summary>
    public readonly short NormalDungeonClearGetExp;
    /// <summary>Elite experience per clear on hard difficulty.</summary>
    public readonly short HardDungeonClearGetExp;
    /// <summary>Elite experience per attendance at an owned elite.</summary>
    public readonly short AttendanceGetExp;
}
