/*
 * Fetches the daily and seasonal rankings and keeps each as a present and an earlier list in the
 * shared TotalRankings state. A request asks the server and fills those lists in place, and the
 * daily ones first split the rows by date. WaitTotalRankingRecv is the coroutine that runs all
 * eight requests in turn and then records whether the whole set came. GetRequestTotalRank guards
 * it: it compares the day with the one noted last and forgets the earlier success when a new day
 * begins.
 */
using System.Collections;
using DB.game.ranking;
using DB.guild_ranking;

namespace Game;

// The rankings of all. They are counted every night, so each is asked for once a day.
public static partial class RankManager
{
    /// <summary>
    /// Looked up at each use, so no static field here holds on to one TotalRankings.
    /// </summary>
    private static TotalRankings Totals => InPlay.Of<TotalRankings>();

    /// <summary>
    /// Rows dated yesterday, by rank. Requests empty and refill this same list, so code that walks
    /// it across a wait can find it changed.
    /// </summary>
    public static List<t_total_ranking> CurPVPCrimsonList => Totals.Duels.Current;

    /// <summary>
    /// Rows of every date but yesterday's, so several days may stand mixed in it, ordered by rank
    /// and not by day.
    /// </summary>
    public static List<t_total_ranking> PrevPVPCrimsonList => Totals.Duels.Previous;

    /// <summary>The last finished season.</summary>
    public static List<t_pvp_honor_ranking> CurPVPHonorList => Totals.Honor.Current;

    /// <summary>The season before.</summary>
    public static List<t_pvp_honor_ranking> PrevPVPHonorList => Totals.Honor.Previous;

    public static List<t_total_ranking> CurPVPKillList => Totals.Kills.Current;

    public static List<t_total_ranking> PrevPVPKillList => Totals.Kills.Previous;

    public static List<t_total_ranking> CurBattlePowerList => Totals.BattlePower.Current;

    public static List<t_total_ranking> PrevBattlePowerList => Totals.BattlePower.Previous;

    public static List<t_total_ranking> CurItemLevelList => Totals.ItemLevel.Current;

    public static List<t_total_ranking> PrevItemLevelList => Totals.ItemLevel.Previous;

    public static List<t_total_ranking> CurBossKillList => Totals.Bosses.Current;

    public static List<t_total_ranking> PrevBossKillList => Totals.Bosses.Previous;

    public static List<t_guild_total_ranking> CurGuildPointList => Totals.GuildPoints.Current;

    public static List<t_guild_total_ranking> PrevGuildPointList => Totals.GuildPoints.Previous;

    public static List<t_guild_total_ranking> CurGuildBattlePowerList => Totals.GuildPower.Current;

    public static List<t_guild_total_ranking> PrevGuildBattlePowerList => Totals.GuildPower.Previous;

    /// <summary>All eight came today.</summary>
    public static bool IsRecvTotalRanking => Totals.IsReceived;

    /// <summary>Today's place of the player's guild by its points; <see cref="NoRank"/> for none.</summary>
    public static int MyGuildPointRank => Totals.OwnGuildPoints;

    /// <summary>The same by its members' battle power.</summary>
    public static int MyGuildBattlePowerRank => Totals.OwnGuildPower;

    /// <summary>
    /// The two lists are picked up before the request goes out, so the answer fills the lists that
    /// were current when it was asked for.
    /// </summary>
    public static Task<bool> GetPVPCrimsonTotalRankings()
    {
        var (current, previous) = (CurPVPCrimsonList, PrevPVPCrimsonList);
        CrimsonTotalRankingClear();
        return Requests.Ask(static server => server.GetPVPCrimsonBattleTotalTOPRankings(), reply => GetDivisionRankingList(reply.out_pvp_ranking, current, previous), quiet: true);
    }

    /// <summary>
    /// The earlier season is asked for only when the last one came, since &amp;&amp; stops at the
    /// first false. Neither list is emptied beforehand: old rows stay until their own answer
    /// arrives, and a failure of the second request leaves the first list already renewed.
    /// </summary>
    public static async Task<bool> GetPVPHonorTotalRankings() => await Ask(false, Totals.Honor.Current) && await Ask(true, Totals.Honor.Previous);

    public static Task<bool> GetPVPKillRankings() => GetTotalRanking(eTotalRankingType.PvPKillCount, CurPVPKillList, PrevPVPKillList);

    public static Task<bool> GetBattlePowerRankings() => GetTotalRanking(eTotalRankingType.BattlePower, CurBattlePowerList, PrevBattlePowerList);

    public static Task<bool> GetItemLevelRankings() => GetTotalRanking(eTotalRankingType.ItemLevel, CurItemLevelList, PrevItemLevelList);

    public static Task<bool> GetBossKillRankings() => GetTotalRanking(eTotalRankingType.BossKillCount, CurBossKillList, PrevBossKillList);

    public static Task<bool> GetGuildPointRankings() => GetGuildTotalRanking(eTotalGuildRankingType.Point, CurGuildPointList, PrevGuildPointList);

    public static Task<bool> GetGuildBattlePowerRankings() => GetGuildTotalRanking(eTotalGuildRankingType.BattlePower, CurGuildBattlePowerList, PrevGuildBattlePowerList);

    public static Task<bool> GetTotalRanking(eTotalRankingType rankType, List<t_total_ranking> curRanking, List<t_total_ranking> prevRanking)
    {
        // Emptied before asking, so a refused request leaves no rows of an older count behind.
        Empty(curRanking, prevRanking);
        return Requests.Ask(server => server.GetTotalRanking(rankType), reply => GetDivisionRankingList(reply.outRankingList, curRanking, prevRanking), quiet: true);
    }

    public static Task<bool> GetGuildTotalRanking(eTotalGuildRankingType rankType, List<t_guild_total_ranking> curRanking, List<t_guild_total_ranking> prevRanking)
    {
        // The guild path is emptied here and nowhere later: GetDivisionGuildRankingList only adds
        // rows, so without this line a second request would show each guild twice.
        Empty(curRanking, prevRanking);
        return Requests.Ask(server => server.GetGuildTotalRanking(rankType), reply => GetDivisionGuildRankingList(reply.outRankingList, curRanking, prevRanking), quiet: true);
    }

    /// <param name="okAction">Runs when the answer is there, not after a refusal.</param>
    public static void RecvMyGuildTotalRanking(eTotalGuildRankingType rankType, Action? okAction) => Requests.Ask(
        server => server.GetTodayMyGuildTotalRanking(rankType),
        reply =>
        {
            // Every type other than BattlePower is stored as the place by points.
            if (rankType == eTotalGuildRankingType.BattlePower) Totals.OwnGuildPower = reply.out_today_ranking;
            else Totals.OwnGuildPoints = reply.out_today_ranking;
            okAction?.Invoke();
        },
        quiet: true).LeaveRunning();

    /// <summary>What was counted last night is the present ranking; all other days are earlier ones.</summary>
    public static void GetDivisionRankingList(List<t_total_ranking> rankingGroup, List<t_total_ranking> curRanking, List<t_total_ranking> prevRanking)
    {
        // Emptied again when the answer is there: if two requests for the same lists overlap, the
        // later answer replaces the rows of the earlier one and does not add to them.
        Empty(curRanking, prevRanking);
        Divide(rankingGroup, curRanking, prevRanking);
    }

    /// <inheritdoc cref="GetDivisionRankingList"/>
    public static void GetDivisionGuildRankingList(List<t_guild_total_ranking> rankingGroup, List<t_guild_total_ranking> curRanking, List<t_guild_total_ranking> prevRanking) =>
        Divide(rankingGroup, curRanking, prevRanking);

    /// <summary>Whether something is still to be asked for today.</summary>
    public static bool GetRequestTotalRank()
    {
        // Asking has a side effect: the first call on a new day notes that day and drops
        // yesterday's success, even if no request follows. Later calls on that day leave both
        // values alone until a full round has come.
        var today = RankingDay.KeyOf(NetworkDevice.Now);
        if (today != Totals.RequestDay) (Totals.RequestDay, Totals.IsReceived) = (today, false);
        return !Totals.IsReceived;
    }

    /// <summary>Asks for all rankings, one after the other, if they did not come today. What failed is asked for again the next time.</summary>
    public static IEnumerator WaitTotalRankingRecv(Action? okAction)
    {
        if (GetRequestTotalRank())
        {
            var isWhole = true;
            // The array holds the methods and not their tasks, so a request starts only when the
            // loop reaches it, after the one before has been waited for.
            foreach (var request in (Func<Task<bool>>[])
                     [
                         GetPVPCrimsonTotalRankings, GetPVPHonorTotalRankings, GetPVPKillRankings, GetBattlePowerRankings, GetItemLevelRankings,
                         GetBossKillRankings, GetGuildPointRankings, GetGuildBattlePowerRankings,
                     ])
            {
                var answer = request();
                yield return answer;
                // Read after the yield, because Result would block the thread on an unfinished
                // task. The &= keeps an earlier false but does not end the loop, so the remaining
                // rankings are still asked for.
                isWhole &= answer.Result;
            }
            // One failure among the eight leaves this false, and the next call then asks for all
            // eight again, including those that came.
            Totals.IsReceived = isWhole;
        }
        // Runs in any case: after a full round, after one with failures, and at once when
        // everything had already come today. Whoever needs to know the outcome reads
        // IsRecvTotalRanking.
        okAction?.Invoke();
    }

    public static void CrimsonTotalRankingClear() => Totals.Duels.Clear();

    public static void HonorTotalRankingClear() => Totals.Honor.Clear();

    public static void PVPKillTotalRankingClear() => Totals.Kills.Clear();

    public static void BattlePowerTotalRankingClear() => Totals.BattlePower.Clear();

    public static void ItemLevelTotalRankingClear() => Totals.ItemLevel.Clear();

    public static void BossKillTotalRankingClear() => Totals.Bosses.Clear();

    public static void GuildPointTotalRankingClear() => Totals.GuildPoints.Clear();

    public static void GuildBattlePowerTotalRankingClear() => Totals.GuildPower.Clear();

    /// <summary>
    /// Clears the lists but leaves RequestDay and IsReceived as they are, so after a full round
    /// WaitTotalRankingRecv does not fill them again on the same day.
    /// </summary>
    public static void TotalRankClear()
    {
        CrimsonTotalRankingClear();
        HonorTotalRankingClear();
        PVPKillTotalRankingClear();
        BattlePowerTotalRankingClear();
        ItemLevelTotalRankingClear();
        BossKillTotalRankingClear();
        GuildPointTotalRankingClear();
        GuildBattlePowerTotalRankingClear();
    }

    /// <summary>
    /// With false the server is asked for the last finished season, with true for the one before.
    /// The sorted rows are copied into the given list, so whoever holds that list sees the new
    /// ones.
    /// </summary>
    private static Task<bool> Ask(bool twoSeasonPrevious, List<t_pvp_honor_ranking> list) => Requests.Ask(
        server => server.GetPVPHonorPreviousSeasonRankings(twoSeasonPrevious),
        reply =>
        {
            list.Clear();
            list.AddRange(ByRank(reply.out_pvp_ranking));
        },
        quiet: true);

    /// <summary>
    /// Serves players and guilds alike, as guild rows are a kind of t_total_ranking. It only adds,
    /// so the caller must hand over empty lists.
    /// </summary>
    private static void Divide<T>(List<T> all, List<T> current, List<T> previous) where T : t_total_ranking
    {
        // The day is taken when the answer is handled, not when it was asked for. On the 10th,
        // rows dated the 9th become the present ranking, while those of the 8th, or of the 10th
        // itself, go to the earlier one.
        var yesterday = RankingDay.KeyOf(NetworkDevice.Now.AddDays(-1));
        foreach (var row in all) (row.date == yesterday ? current : previous).Add(row);
        // A stable sort keeps rows of equal rank in the order the server sent them. NoRank is the
        // highest int, so rows without a place come last.
        current.SortStably(static (one, other) => one.rank.CompareTo(other.rank));
        previous.SortStably(static (one, other) => one.rank.CompareTo(other.rank));
    }

    private static void Empty<T>(List<T> current, List<T> previous)
    {
        current.Clear();
        previous.Clear();
    }
}
