/*
 * Builds the three reward tabs of the honor battle: battle points, season rank and best rank. Init
 * reads the season and the points from PVPHonorGameManager, has PvpReward mark the steps, and
 * passes the tabs to Show of the base class.
 */
using DB.game.ranking;
using TBL.PvpHonorBattle;
using UIExtension;

namespace Game;

/// <summary>The rewards of the honor battle.</summary>
public sealed partial class UIPVPHonorRewardList : UIPvpRewardList
{
    private const int PointText = 40000074, TopText = 40000068, TodayText = 40000053, SeasonRankText = 40000067, BestRankText = 40000069;
    private const int PointComment = 81000009, SeasonComment = 81000011, FirstRankComment = 81000012;

    /// <summary>
    /// Unlike the crimson list, this one needs a ranking row, since its rank is read without a null
    /// check.
    /// </summary>
    public void Init(t_pvp_honor_ranking rankData)
    {
        var (season, points, best) = (PVPHonorGameManager.GetSeasonData(), PVPHonorGameManager.GetBattlePoint(), BestRank(eContentsInfoType.PvPHonorBattleBestRank));
        // Zip pairs lower rank, upper rank and reward by position and stops at the shortest;
        // without a season the tab is empty.
        Show(
            PvpRules.EndOf(season, PVPHonorGameManager.GetBaseValue()?.DailyStartTime),
            new Tab(TextExtension.GetText(TodayText, points), PointComment,
                PvpReward.ForPoints(PointReward.Array_.Select(static row => ((int)row.BattlePointUnder, row.RewardID)), points, static count => TextExtension.GetText(PointText, count))),
            new Tab(Standing(SeasonRankText, rankData.rank), SeasonComment, PvpReward.ForRanks(season?.RankingMin.Zip(season.RankingMax, season.RewardID) ?? [], rankData.rank)),
            new Tab(Standing(BestRankText, best), FirstRankComment,
                PvpReward.ForFirstRanks(FirstRankReward.Array_.Select(static row => (row.RankingMax, row.RewardID)), best, static rank => TextExtension.GetText(TopText, rank))));
    }
}
