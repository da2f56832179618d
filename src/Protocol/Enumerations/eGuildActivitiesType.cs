/// <summary>What earns a guild its points.</summary>
public enum eGuildActivitiesType : byte
{
    None = 0,
    GuildAttendance = 1,
    NormalDungeonClear = 2,
    HardDungeonClear = 3,
    RaidClear = 4,
    ChallengeTowerClear = 5,
    PvPHonorEntry = 6,
    VelmarchClear = 7,
    /// <summary>
    /// Clears of a guild's own dungeons and raid count apart from the ordinary ones: a raid is 4, a
    /// guild raid 10.
    /// </summary>
    GuildNormalDungeonClear = 8,
    GuildHardDungeonClear = 9,
    GuildRaidClear = 10,
    GuildMatchEntry = 11,
    MyGuildMine = 12,
    OpponentGuildMine = 13,
}
