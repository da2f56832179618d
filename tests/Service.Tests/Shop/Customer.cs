/*
 * Keeps one simulated buyer busy against a running service, as load for a test that kills the
 * service and then audits what was stored. Shop loops: now and then Return signs in anew, then Ask
 * sends one of eleven random wishes. The counters go on from one service to the next, while the
 * client is dropped whenever Shop ends.
 */
using DB.game;

namespace Service.Tests;

/// <summary>Buys, draws, claims and sends whatever it can, often without waiting for the answer, and vanishes now and then.</summary>
internal sealed class Customer(string id)
{
    /// <summary>
    /// Null before the first sign-in and after each Shop, so a new service is met with a new
    /// connection.
    /// </summary>
    private TestClient? _client;

    /// <summary>
    /// Counts the wishes that were sent, refused and unanswered ones included.
    /// </summary>
    public int Asked { get; private set; }

    /// <summary>
    /// Counts only successes that were waited for, about three wishes in four, so it stays below
    /// what was really bought.
    /// </summary>
    public int Done { get; private set; }

    /// <summary>Goes on until the service has ended.</summary>
    public async Task Shop(ServiceProcess service)
    {
        try
        {
            // Only an exception leads out. It is swallowed once the service has ended; a failed
            // assertion, or an error while the service still runs, reaches the test.
            while (true)
            {
                // On average one round in 40 drops the connection, perhaps with wishes still
                // unanswered on it.
                if (_client == null || Random.Shared.Next(40) == 0) await Return(service);
                var answer = Ask(_client!, Random.Shared.Next(11));
                Asked++;
                if (Random.Shared.Next(4) > 0 && await answer == eSERVER_ERROR.SUCCESS) Done++;
                await Task.Delay(Random.Shared.Next(20));
            }
        }
        catch (Exception exception) when (exception is not Xunit.Sdk.XunitException && service.HasEnded)
        {
            // The service was killed.
        }
        finally
        {
            _client?.Dispose();
            _client = null;
        }
    }

    private static async Task<eSERVER_ERROR> Ask(TestClient client, int wish)
    {
        // Refusals are welcome here: a letter may go to the sender himself, and 0 snacks may be
        // asked for.
        return wish switch
        {
            0 => await Buy(eCashShopCategoryType.CostShop, Shelf.Pearls),
            1 => await Buy(eCashShopCategoryType.PackageShop, Shelf.Parcel),
            2 => await Buy(eCashShopCategoryType.GachaShop, Shelf.Sweep),
            3 => await Buy(eCashShopCategoryType.GachaShop, Shelf.Baskets),
            4 => await Buy(eCashShopCategoryType.MonthlyAmountShop, Shelf.Breakfast),
            5 => (await client.Field.RequestMonthlyAmountItem(Shelf.Breakfast)).ret__,
            6 => (await client.Field.SendMailCost($"Customer c{Random.Shared.Next(5)}", "", "Tea?", eCostType.Gold, Random.Shared.Next(9))).ret__,
            7 or 8 => (await client.Field.MailRewardList([.. client.Mails.mail_list.Select(static letter => letter.mail_uid)])).ret__,
            9 => (await client.Field.BuyExpansionInventory((byte)Random.Shared.Next(3))).ret__,
            _ => await Buy(eCashShopCategoryType.ConsumeItemShop, Shelf.Snacks, Random.Shared.Next(0, 4)),
        };

        async Task<eSERVER_ERROR> Buy(eCashShopCategoryType category, int product, int pieces = 1) => (await client.Field.ItemShopBuyItem(category, product, pieces)).ret__;
    }

    private async Task Return(ServiceProcess service)
    {
        _client?.Dispose();
        _client = await TestClient.SignIn(service, id);
        var characters = (await _client.Lobby.GetCharacterListAsync()).out_character_list.characterList;
        // A kill may have come before or after the character was stored, so he is created only
        // when the list is empty.
        var uid = characters is [var own, ..] ? own.character_uid
            : (await _client.Lobby.CreateCharacter(Shelf.Customer, "Customer " + id, new t_customizing())).out_character_uid;
        await _client.Lobby.SelectCharacterAsync(uid, 11, "");
        await _client.Enter(SmallWorld.Town);
    }
}
