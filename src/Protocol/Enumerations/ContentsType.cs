/// <summary>The rankings. Their names are part of stored preferences.</summary>
public enum ContentsType : byte
{
    ItemLevel_SeasonRank = 0,
    PvpCrimsonBattle_SeasonRank = 1,
    PvpHonor_SeasonRank = 2,
    Guild_SeasonRank = 3,
    Event_ChargingSeasonRank = 4,
    Event_UsingSeasonRank = 5,
    /// <summary>
    /// Season rankings hold 0 to 5 and daily ones 6 to 14, so a new season ranking at 15 would
    /// break any split of the two by range.
    /// </summary>
    PvpCrimsonBattle_DailyRank = 6,
    PvpHonor_DailyRank = 7,
    HonorPoints_DailyRank = 8,
    BattlePower_DailyRank = 9,
    ItemLevel_DailyRank = 10,
    BossKills_DailyRank = 11,
    GuildPoint_DailyRank = 12,
    GuildBattlePower_DailyRank = 13,
    PVPKillCount_DailyRank = 14,
}
