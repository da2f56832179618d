namespace TBL.GuildTable;

/// <summary>A zone of guilds.</summary>
[Sheet]
public sealed partial class GuildZone
{
    [Key] public readonly int ID;
    public readonly eGuildZoneType ZoneType;
    public readonly bool IsPVP;
    public readonly bool IsMemberKill;
    /// <summary>Area-path id of the zone's scene.</summary>
    public readonly int ScenePathID;
    public readonly short MonsterLevel;
    /// <summary>The game-mode row of the zone's scene.</summary>
    public readonly int GameModeID;
}
