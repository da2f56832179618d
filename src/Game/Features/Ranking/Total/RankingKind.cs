/*
 * Describes the eight rankings in one table, so that a page can show any of them without knowing
 * which records lie behind it. Each entry joins its texts and icon with two functions that read
 * RankManager's lists when called, and the Of overloads turn both kinds of row into the same slot
 * data. Daily builds the entries that are counted each night, while the honor ranking is written
 * out because its rows and its tip differ.
 */
using DB.game.ranking;

namespace Game;

/// <summary>One of the rankings of all: what its lists say, and where they are.</summary>
/// <param name="Title">A text.</param>
/// <param name="Score">The text above the column of scores.</param>
/// <param name="Tip">A text below the list.</param>
/// <param name="Icon">Stands for its rewards.</param>
internal sealed record RankingKind(
    ContentsType Type, int Title, int Score, int Tip, string Icon, Func<IEnumerable<TotalRankingSideSlotData>> Current, Func<IEnumerable<TotalRankingSideSlotData>> Previous)
{
    /// <summary>
    /// More than a text: TotalRankingSideSlot compares Score with it to choose how a score is
    /// written, so giving it to another ranking also changes the look of its numbers.
    /// </summary>
    internal const int PointsText = 44000380;
    /// <summary>
    /// Power and ItemLevel are the same texts as the titles of those two rankings, and Defeated
    /// heads both the player kills and the boss kills.
    /// </summary>
    private const int Power = 44000270, ItemLevel = 44000280, Defeated = 44000470, GuildPoints = 44000300;
    private const int EverySeason = 44000440, EveryNight = 44000460;

    /// <summary>In the order of the page's buttons.</summary>
    public static readonly RankingKind[] All =
    [
        Daily(ContentsType.PvpCrimsonBattle_DailyRank, 44000240, PointsText, "PvP_1vs1Icon", () => RankManager.CurPVPCrimsonList, () => RankManager.PrevPVPCrimsonList),
        new(ContentsType.PvpHonor_SeasonRank, 44000250, PointsText, EverySeason, "PvP_4vs4Icon", () => RankManager.CurPVPHonorList.Select(Of), () => RankManager.PrevPVPHonorList.Select(Of)),
        Daily(ContentsType.PVPKillCount_DailyRank, 44000260, Defeated, "PvP_Ranking_KillIcon", () => RankManager.CurPVPKillList, () => RankManager.PrevPVPKillList),
        Daily(ContentsType.BattlePower_DailyRank, 44000270, Power, "PvP_PowerIcon", () => RankManager.CurBattlePowerList, () => RankManager.PrevBattlePowerList),
        Daily(ContentsType.ItemLevel_DailyRank, 44000280, ItemLevel, "PvP_Outgame_Sub_Icon", () => RankManager.CurItemLevelList, () => RankManager.PrevItemLevelList),
        Daily(ContentsType.BossKills_DailyRank, 44000290, Defeated, "PvP_Dungeon", () => RankManager.CurBossKillList, () => RankManager.PrevBossKillList),
        Daily(ContentsType.GuildPoint_DailyRank, 53100070, GuildPoints, "PvP_Guild", () => RankManager.CurGuildPointList, () => RankManager.PrevGuildPointList),
        Daily(ContentsType.GuildBattlePower_DailyRank, 44000350, Power, "PvP_PowerIcon", () => RankManager.CurGuildBattlePowerList, () => RankManager.PrevGuildBattlePowerList),
    ];

    /// <summary>
    /// Decides whether a click on a row looks up the guild or the character.
    /// </summary>
    public bool IsOfGuilds => Type is ContentsType.GuildPoint_DailyRank or ContentsType.GuildBattlePower_DailyRank;

    public bool IsOfSeasons => Type == ContentsType.PvpHonor_SeasonRank;

    /// <summary>None for a ranking without a list.</summary>
    public static RankingKind? Find(ContentsType type) =>
        // The hall has a name of its own for the ranking of defeated players.
        Array.Find(All, kind => kind.Type == (type == ContentsType.HonorPoints_DailyRank ? ContentsType.PVPKillCount_DailyRank : type));

    /// <summary>
    /// The lists are fetched at each call, and Select converts rows only while they are walked, so
    /// the result should be used up before a request empties the list. Guild lists fit the
    /// parameter because their rows derive from t_total_ranking.
    /// </summary>
    private static RankingKind Daily(ContentsType type, int title, int score, string icon, Func<IEnumerable<t_total_ranking>> current, Func<IEnumerable<t_total_ranking>> previous) =>
        new(type, title, score, EveryNight, icon, () => current().Select(Of), () => previous().Select(Of));

    /// <summary>
    /// The arguments go by position. The present rank stands before the earlier one, and swapping
    /// them would turn every rise into a fall.
    /// </summary>
    private static TotalRankingSideSlotData Of(t_total_ranking row) =>
        new(row.character_uid, row.guild_uid, row.rank, row.before_rank, row.value, row.character_name, row.guild_name, row.guild_mark, row.class_type, row.character_level);

    /// <summary>
    /// The score is ladder_point here, and the name comes from name, not character_name. Select(Of)
    /// picks this overload by the type of the rows.
    /// </summary>
    private static TotalRankingSideSlotData Of(t_pvp_honor_ranking row) =>
        new(row.character_uid, row.guild_uid, row.rank, row.before_rank, row.ladder_point, row.name, row.guild_name, row.guild_mark, row.class_type, row.character_level);
}
