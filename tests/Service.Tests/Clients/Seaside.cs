using TBL.People;
using TBL.PvpHonorBattle;
using TableRows = Protocol.Tests.Tables.Rows;

namespace Service.Tests;

/// <summary>What the small world has for battles between players: seasons of a month, and somebody to fight.</summary>
internal static class Seaside
{
    public const string May = "2031-05-30T12:00:00";

    public const int PriceOfBattles = 5;

    public static string[] Rewards => ["ID=950 CostType=Gold CostValue=77"];

    public static void SetRows()
    {
        TableRows.Set<Person>([.. Enumerable.Range(1, 12).Select(static i => $"ID={i} Name=Rival{i} ClassType=Varnoth Level=15 Skill={i}")]);
        TableRows.Set<BaseValue>($"ID=1 MaxPVPCost=2 ReChargeUseCostType=BonusCash ReChargeUseCostValue={PriceOfBattles} LadderPointWin=20 LadderPointLose=-15 ShowRankCount=5");
        TableRows.Set<SeasonReward>(
            "Sequence=1 National=23 ID=1 StartDate=2031-04-01 EndDate=2031-05-01 RankingMin=1 RankingMax=100 RewardID=950",
            "Sequence=2 National=23 ID=2 StartDate=2031-05-01 EndDate=2031-06-01 RankingMin=1 RankingMax=100 RewardID=950",
            "Sequence=3 National=23 ID=3 StartDate=2031-06-01 EndDate=2031-07-01 RankingMin=1 RankingMax=100 RewardID=950");
    }
}
