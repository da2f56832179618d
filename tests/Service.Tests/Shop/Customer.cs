using DB.game;

namespace Service.Tests;

/// <summary>Buys whatever it can, often without waiting for the answer, and vanishes now and then.</summary>
internal sealed class Customer(string id)
{
    private TestClient? _client;

    public int Asked { get; private set; }

    public int Bought { get; private set; }

    /// <summary>Goes on until the service has ended.</summary>
    public async Task Shop(ServiceProcess service)
    {
        try
        {
            while (true)
            {
                if (_client == null || Random.Shared.Next(40) == 0) await Return(service);
                var (category, product) = Random.Shared.Next(5) == 0 ? (eCashShopCategoryType.CostShop, Shelf.Pearls) : (eCashShopCategoryType.ConsumeItemShop, Shelf.Snacks);
                var answer = _client!.Field.ItemShopBuyItem(category, product, Random.Shared.Next(0, 4));
                Asked++;
                if (Random.Shared.Next(4) > 0 && (await answer).ret__ == eSERVER_ERROR.SUCCESS) Bought++;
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

    private async Task Return(ServiceProcess service)
    {
        _client?.Dispose();
        _client = await TestClient.SignIn(service, id);
        var characters = (await _client.Lobby.GetCharacterListAsync()).out_character_list.characterList;
        var uid = characters is [var own, ..] ? own.character_uid
            : (await _client.Lobby.CreateCharacter(Shelf.Customer, "Customer " + id, new t_customizing())).out_character_uid;
        await _client.Lobby.SelectCharacterAsync(uid, 11, "");
        await _client.Enter(SmallWorld.Town);
    }
}
