namespace TBL.GuildTable;

/// <summary>A zone of guilds.</summary>
[Sheet]
public sealed partial class GuildZone
{
    [Key] public readonly int ID;
    public readonly eGuildZoneType ZoneType;
    public readonly bool IsPVP;
    public readonly bool IsMemberKill;
    public readonly int ScenePathID; // area-path id of the zone's scene
    public readonly short MonsterLevel;
    public readonly int GameModeID; // the game-mode row of the zone's scene
}
