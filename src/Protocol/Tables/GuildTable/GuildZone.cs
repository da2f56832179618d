namespace TBL.GuildTable;

/// <summary>A zone of guilds.</summary>
[Sheet]
public sealed partial class GuildZone
{
    [Key] public readonly int ID;
    public readonly eGuildZoneType ZoneType;
    public readonly bool IsPVP;
    public readonly bool IsMemberKill;
    public readonly int ScenePathID;
    public readonly short MonsterLevel;
    public readonly int GameModeID;
}
