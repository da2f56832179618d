namespace TBL.GuildTable;

/// <summary>An elite monster of the territory.</summary>
[Sheet]
public sealed partial class EliteInfo
{
    [Key] public readonly short EliteID;
    public readonly int DungeonID;
    public readonly short NormalDungeonClearGetExp;
    public readonly short HardDungeonClearGetExp;
    public readonly short AttendanceGetExp;
}
