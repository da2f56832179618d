/*
 * Holds the rows for two kinds of battles between players, the honor battle and the duel, with
 * their scores, penalties, rewards and seasons. SetRows fills those of the first and ends with
 * SetDuels for the second. Crews and Scene go into the level that SmallWorld writes for both, and
 * Rewards into its fixed rewards. The seasons follow the calendar months, so the date a test
 * starts on decides which row is in force.
 */
using System.Numerics;
using LevelDesign;
using Shared;
using TBL.People;
using TBL.PvpHonorBattle;
using Duel = TBL.PvpCrimsonBattle;
using TableRows = Protocol.Tests.Tables.Rows;

namespace Service.Tests;

/// <summary>What the small world has for battles between players: seasons of a month, and somebody to fight.</summary>
internal static class Seaside
{
    /// <summary>
    /// Two days before the month ends, so that a test can pass into the next season by a short
    /// advance.
    /// </summary>
    public const string May = "2031-05-30T12:00:00";

    public const int PriceOfBattles = 5;

    public const int Scene = 15;

    /// <summary>
    /// Two teams with two kinds of places make four: Blue begins at (0, 0, 0) and Red at (2, 0, 0),
    /// and both return at 9 along the last axis.
    /// </summary>
    public static LDBattlePlayerSpawnInfo[] Crews =>
    [
        .. from team in (eTeamType[])[eTeamType.Blue, eTeamType.Red]
        from kind in (ePositionType[])[ePositionType.SpawnPoint, ePositionType.RespawnPoint]
        select new LDBattlePlayerSpawnInfo { TeamType = team, PositionType = kind, Position = new Vector3(team == eTeamType.Blue ? 0 : 2, 0, kind == ePositionType.SpawnPoint ? 0 : 9) },
    ];

    /// <summary>
    /// Every reward of these battles is this one, so 77 gold shows that something was paid, but not
    /// for what.
    /// </summary>
    public static string[] Rewards => ["ID=950 CostType=Gold CostValue=77"];

    public static void SetRows()
    {
        TableRows.Set<Person>([.. Enumerable.Range(1, 12).Select(static i => $"ID={i} Name=Rival{i} ClassType=Varnoth Level=15 Skill={i}")]);
        TableRows.Set<BaseValue>($"ID=1 DailyStartTime=23:59:59 MaxPVPCost=2 ReChargeUseCostType=BonusCash ReChargeUseCostValue={PriceOfBattles} "
            + "LadderPointWin=20 LadderPointLose=-15 OutLadderPointWin=12 ShowRankCount=5 GameResultCount=3 BattleStartWaitTime=1 BattleTimeLimit=60 EndBattleScore=1000 ReviveTime=5 BattlePointWin=100 BattlePointLose=40 StartWinBonus=3 MaxWinBonus=9");
        TableRows.Set<BattleScore>("BattleScoreType=Kill Score=100", "BattleScoreType=FirstBlood Score=50", "BattleScoreType=Revenge Score=7");
        // Leaving once adds 3 points, which is already the 3 of PenaltyPoint.
        TableRows.Set<OutPenalty>("ID=1 OutTime=60 AddPenaltyPoint=3 RemovePenaltyPoint=1 PenaltyPoint=3 PenaltyTime=5");
        // One victory brings the 100 points asked for here, while defeats at 40 each need three.
        TableRows.Set<PointReward>("ID=1 BattlePointUnder=100 RewardID=950");
        TableRows.Set<FirstRankReward>("ID=7 RankingMin=1 RankingMax=10 RewardID=950");
        // Days 0 to 6 are open from 0 to 24, so no test depends on the weekday or the hour.
        TableRows.Set<Schedule>([.. Enumerable.Range(0, 7).Select(static day => $"DayOfWeek={day} Open=0 Close=24")]);
        TableRows.Set<SeasonReward>(
            "Sequence=1 National=23 ID=1 StartDate=2031-04-01 EndDate=2031-05-01 RankingMin=1 RankingMax=100 RewardID=950",
            "Sequence=2 National=23 ID=2 StartDate=2031-05-01 EndDate=2031-06-01 RankingMin=1 RankingMax=100 RewardID=950",
            "Sequence=3 National=23 ID=3 StartDate=2031-06-01 EndDate=2031-07-01 RankingMin=1 RankingMax=100 RewardID=950");
        TableRows.Set<TBL.Ranking.Ranking>("ID=1 ContentsType=PvpHonor_SeasonRank Rank_Min=1 Rank_Max=100 Reward_ID=950");
        SetDuels();
    }

    private static void SetDuels()
    {
        TableRows.Set<Duel.BaseValue>("ID=1 DailyStartTime=23:59:59 MaxPVPCost=2 EnterancePVPCost=1 BattlePointWin=50 BattlePointLose=20 BattleTimeLimit=60 MatchingRankHigh=0.7 MatchingRankLow=1.3 ShowRankCount=100 ShowTotalRankCount=100 GameResultCount=5");
        // One victory brings 50 points, just what is asked for, and three defeats bring 60.
        TableRows.Set<Duel.PointReward>("ID=1 BattlePointUnder=50 RewardID=950");
        TableRows.Set<Duel.FirstRankReward>("ID=1 RankingMin=1 RankingMax=10 RewardID=950");
        TableRows.Set<Duel.RankReward>("ID=1 RankingMin=1 RankingMax=10 RewardID=950");
        TableRows.Set<Duel.SeasonPoint>("ID=1 Ranking=8 PointValue=100", "ID=2 Ranking=20 PointValue=10");
        // Sequence and ID differ here, unlike in the honor battle: May has Sequence 1 and ID 1
        // here, but 2 and 2 there.
        TableRows.Set<Duel.SeasonReward>(
            "Sequence=3 National=23 ID=0 StartDate=2031-04-01 EndDate=2031-05-01 RankingMin=1 RankingMax=100 RewardID=950",
            "Sequence=1 National=23 ID=1 StartDate=2031-05-01 EndDate=2031-06-01 RankingMin=1 RankingMax=100 RewardID=950",
            "Sequence=2 National=23 ID=2 StartDate=2031-06-01 EndDate=2031-07-01 RankingMin=1 RankingMax=100 RewardID=950");
    }
}
