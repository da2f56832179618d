/*
 * Translates the ranking the client asks for into the ContentsType under which TotalRankings keeps
 * it, and answers with copies of those rows. The lookup settles the day first, so a request may
 * itself set off the count before it is answered.
 */
namespace Service;

// The rankings of all, as they were counted last night.
internal sealed partial class FieldSession
{
    /// <summary>
    /// Kill count, battle power and item level have arms of their own; any other value is answered
    /// with the boss kills.
    /// </summary>
    public override void GetTotalRanking(eTotalRankingType rankingType, Delegate_GetTotalRanking__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, TotalRankings.Of(Service, rankingType switch
        {
            eTotalRankingType.PvPKillCount => ContentsType.PVPKillCount_DailyRank,
            eTotalRankingType.BattlePower => ContentsType.BattlePower_DailyRank,
            eTotalRankingType.ItemLevel => ContentsType.ItemLevel_DailyRank,
            _ => ContentsType.BossKills_DailyRank,
        }).Sent());

    public override void GetPVPCrimsonBattleTotalTOPRankings(Delegate_GetPVPCrimsonBattleTotalTOPRankings__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, TotalRankings.Of(Service, ContentsType.PvpCrimsonBattle_DailyRank).Sent());

    public override void GetGuildTotalRanking(eTotalGuildRankingType rankingType, Delegate_GetGuildTotalRanking__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, TotalRankings.OfGuilds(Service, KindOf(rankingType)).Sent());

    /// <summary>
    /// Only BattlePower is told apart, so any other value reads the guild points.
    /// </summary>
    private static ContentsType KindOf(eTotalGuildRankingType ranking) =>
        ranking == eTotalGuildRankingType.BattlePower ? ContentsType.GuildBattlePower_DailyRank : ContentsType.GuildPoint_DailyRank;
}
