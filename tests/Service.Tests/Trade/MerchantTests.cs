/*
 * Checks that trading neither makes nor loses goods or pearls, even when the service is killed in
 * the middle of it. Twenty merchants trade at once over four rounds on one data folder, each round
 * with a new service. The first three rounds end in a kill, the last when enough was traded. After
 * each round Count reads the stored data directly, with the service gone, and the sums must equal
 * those from before the first.
 */
using System.Globalization;
using DB.game;
using DB.trade;
using Service.Tests.Forge;

namespace Service.Tests.Trade;

public sealed class MerchantTests : IDisposable
{
    private const int Merchants = 20, Rounds = 4;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    /// <summary>TRADES=10000 takes a few minutes.</summary>
    private static int Trades => int.TryParse(Environment.GetEnvironmentVariable("TRADES"), CultureInfo.InvariantCulture, out var wished) ? wished : 600;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void However_much_is_traded_goods_and_pearls_stay_as_many() => DispatchLoop.Run(async () =>
    {
        var bazaar = new Bazaar();
        // The market's fees, up to ten for a trade, must not use up what there is to trade with.
        var pearls = 2000 + Trades * 10 / Merchants;
        // With 600 trades each begins with 2000 + 600 * 10 / 20 = 2300 pearls.
        var merchants = Enumerable.Range(0, Merchants).Select(number => new Merchant($"m{number}", pearls, bazaar)).ToArray();
        using (var service = Smith.Start(_data)) foreach (var merchant in merchants) await merchant.Prepare(service);
        var before = await Count(bazaar);
        for (var round = 1; round <= Rounds; round++)
        {
            using (var service = Smith.Start(_data))
            {
                // Trades are counted through all rounds: with 600 the marks are 150, 300, 450 and
                // 600.
                var enough = Trades * round / Rounds;
                // Before the last round isOver stays false, so the merchants are still busy when
                // the kill comes.
                var play = Task.WhenAll(merchants.Select(merchant => merchant.Play(service, () => round == Rounds && bazaar.Trades >= enough)));
                // Only the last round ends in peace.
                if (round < Rounds)
                {
                    while (bazaar.Trades < enough && !play.IsCompleted) await Task.Delay(5);
                    service.Kill();
                }
                // Brings up whatever failed in a merchant, before the count.
                await play;
            }
            // The round stands on both sides only to show up in a failure.
            Assert.Equal((round, before), (round, await Count(bazaar)));
        }
    });

    /// <summary>All that there is, in bags and on the market, with what the market has kept.</summary>
    private async Task<(long Pearls, int Shells, int Swords, int Guardians)> Count(Bazaar bazaar)
    {
        await using var store = Store.Open(_data)!;
        var characters = new Accounts(store).Characters.Select(static character => character.Tables).ToArray();
        var listings = new Market(store).All.Where(static listing => !People.IsOne(listing.Seller)).ToArray();
        // A price in doubt whose listing is gone was paid out, so its fee is due. If the listing
        // is still there, it is counted below.
        foreach (var (uid, cost) in bazaar.Unanswered)
            if (!Array.Exists(listings, listing => listing.Uid == uid)) bazaar.Fees += Bazaar.FeeOf(cost);
        // Cleared so that no fee is added twice, and so that merchants may take up these listings
        // again.
        bazaar.Unanswered.Clear();
        // Whoever has sold his things still has a right to the price; the buyer has the things.
        var (sold, open) = (listings.Where(static listing => listing.terms.status == eTradeStatus.SoldOut), listings.Where(static listing => listing.terms.status != eTradeStatus.SoldOut).ToArray());
        var equipment = characters.SelectMany(static tables => tables.inventory).Concat(open.SelectMany(static listing => listing.equipment)).Where(static piece => piece.item_id == Merchant.Sword).ToArray();
        var guardians = characters.SelectMany(static tables => tables.guardianList).Concat(open.SelectMany(static listing => listing.guardians)).ToArray();
        // Equal sums could hide one sword lost and another doubled; distinct uids cannot.
        Assert.Equal(equipment.Length, equipment.DistinctBy(static piece => piece.item_uid).Count());
        Assert.Equal(guardians.Length, guardians.DistinctBy(static guardian => guardian.guardian_uid).Count());
        // A sold listing holds the full price until it is fetched: 100 then become 95 in the purse
        // and 5 in the fees.
        return (characters.Sum(static tables => tables.GetCostType(eCostType.BonusCash)) + sold.Sum(static listing => (long)listing.terms.cost) + bazaar.Fees,
            characters.SelectMany(static tables => tables.consume_inventory).Concat(open.SelectMany(static listing => listing.items)).Where(static stack => stack.item_id == Merchant.Shell).Sum(static stack => stack.count),
            equipment.Length, guardians.Length);
    }
}
