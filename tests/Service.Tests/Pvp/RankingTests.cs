/*
 * Checks what a newcomer finds in Honor battles before he has fought any: a ladder that already
 * has people on it, a past season, and the purchase of further battles. One client asks the
 * service for all of it in turn, and the purse and the day's counter are read from the records it
 * holds.
 */
using DB.game;

namespace Service.Tests.Pvp;

public sealed class RankingTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Somebody_new_meets_a_ladder_with_people_and_buys_battles_once() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", Seaside.May);
        using var hero = await TestClient.Play(service, "master");
        await hero.Enter(SmallWorld.Town);
        var best = (await hero.Field.GetPVPHonorRankings()).outPvPHonorRanking;
        Assert.Equal([1, 2, 3, 4, 5], best.Select(static row => row.rank));
        // Compares the list with itself sorted by points. The sort is stable, so rows with equal
        // points may stand in either order.
        Assert.Equal(best.OrderByDescending(static row => row.ladder_point), best);
        Assert.Equal(int.MaxValue, (await hero.Field.GetMyPVPHonorRanking()).outPvPHonorRanking.rank);
        Assert.Equal(5, (await hero.Field.GetPVPHonorPreviousSeasonRankings(false)).out_pvp_ranking.Count);
        Assert.Equal(2, (await hero.Field.GetPVPThumbnail()).out_pvp_thumbnail.Find(static one => one.pvp_type == ePVPType.Honor)!.season_index);
        // Whoever is on the list can be looked at, and nobody takes his name.
        Assert.Equal(best[0].name, (await hero.Lobby.GetPCDetailInfoAsync(best[0].character_uid)).out_pc_tables.name);
        Assert.Equal(eSERVER_ERROR.ALREADY_CREATED_CHARACTER, (await hero.Lobby.FindCharacterNameAsync(best[0].name)).ret__);

        var pearls = hero.Records.GetCostType(eCostType.BonusCash);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.PvPRechargeJoinCount(ePVPType.Honor)).ret__);
        // The second purchase of the day is refused. The purse below must then be short of one
        // price only, and the counter must stand at 1.
        Assert.Equal(eSERVER_ERROR.PVP_JOIN_RECHARGE_VIP_NOT_REMAIN_COUNT, (await hero.Field.PvPRechargeJoinCount(ePVPType.Honor)).ret__);
        Assert.Equal(pearls - Seaside.PriceOfBattles, hero.Records.GetCostType(eCostType.BonusCash));
        Assert.Equal(1, hero.Records.reset_date_list.Find(static used => used.type == eResetDateType.PvPDailyRechargeCount)!.count);
    });
}
