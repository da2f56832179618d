/*
 * Plays one trader who lists, buys and settles at random against a running service and notes in
 * the shared Bazaar what the final count needs. Prepare gives him his goods once; Play then signs
 * in whenever there is no connection and makes one move after another. Every trade request goes
 * through Ask, which sometimes drops the connection before the answer. What he offers is then
 * learnt again from the list that the service pushes at the next sign-in.
 */
using DB.trade;
using Service.Tests.Forge;

namespace Service.Tests.Trade;

/// <summary>A player who buys and sells without an end. Now and then his connection breaks in the middle of it.</summary>
/// <param name="pearls">What he begins with.</param>
internal sealed class Merchant(string id, int pearls, Bazaar bazaar)
{
    public const int Shell = 330001, Sword = Smith.BetterSword, Wick = 302;

    /// <summary>More than anybody of the town would pay.</summary>
    private const int LowestPrice = 60, HighestPrice = 200;

    /// <summary>
    /// Ask draws from 0 to 79 and breaks on 0.
    /// </summary>
    private const int BreaksOneIn = 80;

    /// <summary>
    /// His listings that may still be settled. Emptied at each sign-in and filled again by the
    /// service's push.
    /// </summary>
    private readonly Dictionary<TradeUid, (eTradeType Type, int Cost)> _own = [];
    private TestClient? _client;

    /// <summary>
    /// Only valid between Return and Leave.
    /// </summary>
    private TestClient Client => _client!;

    public async Task Prepare(ServiceProcess service)
    {
        await Return(service);
        foreach (var wish in (string[])[$"give/{Client.Records.name}/{Shell}/60", $"give/{Client.Records.name}/{Sword}", $"give/{Client.Records.name}/{Sword}", $"guardian/{Client.Records.name}/{Wick}",
            $"money/{Client.Records.name}/{eCostType.BonusCash}/{pearls}"]) await service.Ask(wish);
        Leave();
    }

    /// <summary>Trades until it is told to stop, or the service has ended.</summary>
    public async Task Play(ServiceProcess service, Func<bool> isOver)
    {
        // Errors are swallowed only once the service has ended; a failed assertion, or an error
        // while it still runs, reaches the test.
        try
        {
            while (!isOver())
            {
                if (_client == null) await Return(service);
                // Four in ten moves offer, four buy, two settle. A move without goods or offers
                // does nothing.
                var choice = Random.Shared.Next(10);
                if (choice < 4) await Offer();
                else if (choice < 8) await Buy();
                else if (_own.Count > 0) await Settle(_own.ElementAt(Random.Shared.Next(_own.Count)));
            }
        }
        catch (Exception exception) when (exception is not Xunit.Sdk.XunitException && service.HasEnded)
        {
            // The service was killed.
        }
        finally
        {
            Leave();
        }
    }

    private async Task Offer()
    {
        var (records, cost) = (Client.Records, Random.Shared.Next(LowestPrice, HighestPrice));
        // Null where he has none left; the switch below then asks nothing.
        var (sword, shells, wick) = (records.inventory.Find(static piece => piece.item_id == Sword), records.consume_inventory.Find(static stack => stack.item_id == Shell), records.guardianList.Find(static one => one.id == Wick));
        var uid = default(TradeUid);
        var type = (eTradeType)Random.Shared.Next(3);
        // Each arm also sets uid from the reply while it hands on the code; "is var" matches
        // whatever comes, so the default is not reached.
        var code = type switch
        {
            eTradeType.Equipment when sword != null => await Ask(async () => (await Client.Field.RegistTradeEquipmentItem(sword.item_uid, cost)) is var reply ? (reply.ret__, uid = reply.outEquipmentItem.trade_uid).ret__ : default),
            eTradeType.Consume when shells != null => await Ask(async () => (await Client.Field.RegistTradeConsumeItem(shells.item_uid, Random.Shared.Next(1, 9), cost)) is var reply ? (reply.ret__, uid = reply.outConsumeItem.trade_uid).ret__ : default),
            eTradeType.Guardian when wick != null => await Ask(async () => (await Client.Field.RegistTradeGuardian(wick.guardian_uid, cost)) is var reply ? (reply.ret__, uid = reply.outGuardian.trade_uid).ret__ : default),
            _ => null,
        };
        // Null ends here as well. A listing made just before a break still comes into _own by the
        // next push, but not into the shared offers.
        if (code != eSERVER_ERROR.SUCCESS) return;
        _own[uid] = (type, cost);
        bazaar.Offers.Add((uid, type, cost));
    }

    private async Task Buy()
    {
        if (bazaar.Offers.Count == 0) return;
        var offer = bazaar.Offers[Random.Shared.Next(bazaar.Offers.Count)];
        // The market refuses a buyer his own listing.
        if (_own.ContainsKey(offer.Uid)) return;
        var code = await Ask(async () => offer.Type switch
        {
            eTradeType.Equipment => (await Client.Field.BuyTradeEquipmentItem(offer.Uid, offer.Cost)).ret__,
            eTradeType.Consume => (await Client.Field.BuyTradeConsumeItem(offer.Uid, offer.Cost)).ret__,
            _ => (await Client.Field.BuyTradeGuardian(offer.Uid, offer.Cost)).ret__,
        });
        if (code == eSERVER_ERROR.SUCCESS) bazaar.Trades++;
        // Other codes leave the offer for a later try. Somebody else may have removed it during
        // the wait; Remove then does nothing.
        if (code is eSERVER_ERROR.SUCCESS or eSERVER_ERROR.TRADE_BUY_SOLD_OUT or eSERVER_ERROR.TRADE_BUY_NOT_SALE) bazaar.Offers.Remove(offer);
    }

    /// <summary>Fetches the price, or takes the thing back when it is not sold and he is tired of it.</summary>
    private async Task Settle(KeyValuePair<TradeUid, (eTradeType Type, int Cost)> listing)
    {
        var (uid, (type, cost)) = listing;
        // Noted before the request, so that a kill or a break in the middle leaves a trace for the
        // count.
        bazaar.Unanswered[uid] = cost;
        _own.Remove(uid);
        var code = await Ask(async () => (await Client.Field.RewardTradeSoldOutCost(uid, type)).ret__);
        // The uid stays in Unanswered: only the stored data can tell whether the price was paid.
        if (code == null) return;
        bazaar.Unanswered.Remove(uid);
        // A cost of 199 leaves a fee of 9. Without a price, three times in four he keeps the
        // listing, else he cancels it; a cancel that fails or breaks keeps it too.
        if (code == eSERVER_ERROR.SUCCESS) bazaar.Fees += Bazaar.FeeOf(cost);
        else if (Random.Shared.Next(4) > 0 || await Ask(async () => (await Client.Field.CancelTrade(uid, type)).ret__) != eSERVER_ERROR.SUCCESS) _own[uid] = (type, cost);
    }

    /// <summary>Null when the connection broke before there was an answer.</summary>
    private async Task<eSERVER_ERROR?> Ask(Func<Task<eSERVER_ERROR>> request)
    {
        // Started before the draw, so a break hits a request that is already under way. The
        // service may or may not have carried it out.
        var answer = request();
        if (Random.Shared.Next(BreaksOneIn) > 0) return await answer;
        await Task.Delay(Random.Shared.Next(4));
        Leave();
        // Reads the error of the abandoned task, so that it does not count as unobserved.
        _ = answer.ContinueWith(static lost => lost.Exception, TaskScheduler.Default);
        return null;
    }

    private async Task Return(ServiceProcess service)
    {
        _client = await TestClient.SignIn(service, id);
        _own.Clear();
        // Subscribed before he enters, or the list could be missed. Listings whose price is in
        // doubt stay out until the count has settled them.
        Client.LobbyPushes.OnMyTradeList_Callback__ += (own, items, equipment, guardians, _) =>
        {
            foreach (var (uid, cost) in items.Select(static one => (one.trade_uid, one.cost)).Concat(equipment.Select(static one => (one.trade_uid, one.cost))).Concat(guardians.Select(static one => (one.trade_uid, one.cost))))
                if (!bazaar.Unanswered.ContainsKey(uid)) _own[uid] = (own.Find(row => row.trade_uid == uid)!.type, cost);
        };
        // The first sign-in creates the character; later ones find it.
        var characters = (await Client.Lobby.GetCharacterListAsync()).out_character_list.characterList;
        var character = characters is [var known, ..] ? known.character_uid : (await Client.Lobby.CreateCharacter(eCharacterClassType.Varnoth, "Merchant " + id, new DB.game.t_customizing())).out_character_uid;
        await Client.Lobby.SelectCharacterAsync(character, 11, "");
        await Client.Enter(1001);
    }

    private void Leave()
    {
        _client?.Dispose();
        _client = null;
    }
}
