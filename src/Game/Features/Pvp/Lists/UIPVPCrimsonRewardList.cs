/*
 * Builds the four reward tabs of the crimson duel: battle points, rank, season rank and best rank.
 * Init gathers the player's standing, lets PvpReward turn the table rows into marked steps, and
 * hands the tabs to Show of the base class with the end of the season.
 */
using TBL.PvpCrimsonBattle;
using UIExtension;

namespace Game;

/// <summary>The rewards of the crimson duel.</summary>
public sealed partial class UIPVPCrimsonRewardList : UIPvpRewardList
{
    private const int PointText = 40000074, TopText = 40000068, TodayText = 40000053, RankText = 40000066, SeasonRankText = 40000067, BestRankText = 40000069;
    private const int PointComment = 81000009, RankComment = 81000010, SeasonComment = 81000011, FirstRankComment = 81000012;

    /// <param name="rankData">Null for who has not fought yet.</param>
    public void Init(CommanderRankingPVPData? rankData)
    {
        var (season, points, best) = (UIPVPCrimsonBattleScene.GetSeasonData(), UIPVPCrimsonBattleScene.GetBattlePoint(), BestRank(eContentsInfoType.PvPCrimsonBattleBestRank));
        // Without ranking data both ranks are null; comparisons with null are false, so ForRanks
        // marks no step as present.
        var (rank, seasonRank) = (rankData?.pvpRanking?.rank, rankData?.pvpRanking?.season_rank);
        // Points mark the last step reached: with steps 10, 20, 30 and 25 points, that is 20. The
        // best rank marks the first: with steps 1, 10, 100, 500 and a best of 50, that is 100.
        // Both rely on table rows in ascending order. Without a season its tab has no steps.
        Show(
            PvpRules.EndOf(season, UIPVPCrimsonBattleScene.GetBaseValue()?.DailyStartTime),
            new Tab(TextExtension.GetText(TodayText, points), PointComment,
                PvpReward.ForPoints(PointReward.Array_.Select(static row => ((int)row.BattlePointUnder, row.RewardID)), points, static count => TextExtension.GetText(PointText, count))),
            new Tab(Standing(RankText, rank), RankComment, PvpReward.ForRanks(RankReward.Array_.Select(static row => (row.RankingMin, row.RankingMax, row.RewardID)), rank)),
            new Tab(Standing(SeasonRankText, seasonRank), SeasonComment, PvpReward.ForRanks(season?.RankingMin.Zip(season.RankingMax, season.RewardID) ?? [], seasonRank)),
            new Tab(Standing(BestRankText, best), FirstRankComment,
                PvpReward.ForFirstRanks(FirstRankReward.Array_.Select(static row => (row.RankingMax, row.RewardID)), best, static step => TextExtension.GetText(TopText, step))));
    }
}
