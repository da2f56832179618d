/*
 * Plays one character with random requests, for a test that kills the service under it. Each turn
 * of Play picks a deed from Deeds and item uids from Any, and Return signs in again at first and
 * now and then later. Done, Answers and the shared list of seen uids outlive a call of Play, while
 * the client does not, so the same trader can go on with the next service.
 */
using DB.game;
using MultiGame;
using OutGame;

namespace Service.Tests;

/// <summary>A player who does anything with anything, twice at a time, without waiting for answers, and vanishes now and then.</summary>
internal sealed class Trader(string id, List<ItemUid> seen)
{
    /// <summary>
    /// Turns in one call of Play. Those left unawaited count here but not in Answers.
    /// </summary>
    private const int Requests = 250;

    /// <summary>All that it tries.</summary>
    public static readonly (string Name, Func<ServerPrx, ItemUid, ItemUid, int, Task<eSERVER_ERROR>> Request)[] Deeds =
    [
        ("wear", static async (field, uid, other, count) => (await field.EquipmentItemListAsync(count > 2 ? [uid, other] : [uid, uid], false)).ret__),
        ("undress", static async (field, _, _, _) => (await field.EquipmentItemListAsync([], false)).ret__),
        ("sell equipment", static async (field, uid, _, _) => (await field.EquipmentItemSell([uid, uid])).ret__),
        ("sell", static async (field, uid, _, count) => (await field.ConsumableItemSell(uid, count)).ret__),
        ("sell nonsense", static async (field, uid, _, _) => (await field.ConsumableItemSell(uid, int.MaxValue)).ret__),
        ("lock", static async (field, uid, _, count) => (await field.EquipItemLock(uid, count > 2)).ret__),
        ("merge", static async (field, _, _, _) => (await field.ArrangeConsumeInventory()).ret__),
        ("expand", static async (field, _, _, count) => (await field.BuyExpansionInventory((byte)Math.Max(0, count))).ret__),
        ("costume", static async (field, uid, _, _) => (await field.EquipCostumeItem(uid, eWearingCostumeType.Back)).ret__),
        ("take off", static async (field, uid, _, _) => (await field.UnequipCostumeItem(uid, eWearingCostumeType.Back)).ret__),
        ("take apart", static async (field, uid, _, _) => (await field.DismantleCostumeItem(uid)).ret__),
        ("unpack", static async (field, uid, _, count) => (await field.ItemUse(new ItemUIDInfo { item_uid = uid, item_count = (short)count })).ret__),
        ("buy", static async (field, _, _, count) => (await field.ShopInstantPurchase(Goods.Offer, (short)count)).ret__),
        ("buy pack", static async (field, _, _, _) => (await field.ShopInstantPurchase(Goods.Pack, 1)).ret__),
    ];

    /// <summary>
    /// Null before the first turn and after each Play, which makes the next Play sign in to the
    /// service it is given.
    /// </summary>
    private TestClient? _client;

    /// <summary>What was answered with success.</summary>
    public HashSet<string> Done { get; } = [];

    /// <summary>
    /// Grows by one for each awaited turn, whether granted or refused, and a doubled request counts
    /// once.
    /// </summary>
    public int Answers { get; private set; }

    /// <summary>Plays until it has done enough, or the service has ended.</summary>
    public async Task Play(ServiceProcess service)
    {
        // An error is swallowed only if the service has ended and it is no failed assertion. Any
        // other goes to the caller.
        try
        {
            for (var i = 0; i < Requests; i++)
            {
                if (_client == null || Random.Shared.Next(50) == 0) await Return(service);
                var (name, request) = Deeds[Random.Shared.Next(Deeds.Length)];
                // The upper bound is exclusive, so the count runs from -1 to 5 and includes
                // amounts that make no sense.
                var (uid, other, count) = (Any(_client!.Records), Any(_client.Records), Random.Shared.Next(-1, 6));
                // One turn in four sends the same request twice before either is answered. ToArray
                // sends them at once; the lazy Select alone would send nothing on turns that are
                // then skipped.
                var answers = Enumerable.Range(0, Random.Shared.Next(4) == 0 ? 2 : 1).Select(_ => request(_client.Field, uid, other, count)).ToArray();
                if (Random.Shared.Next(3) == 0) continue;
                if ((await Task.WhenAll(answers)).Contains(eSERVER_ERROR.SUCCESS)) Done.Add(name);
                Answers++;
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
        // A character left from an earlier round is played on. One is created only if the list is
        // empty.
        var uid = characters is [var own, ..] ? own.character_uid
            : (await _client.Lobby.CreateCharacter(Goods.Trader, "Trader " + id, new t_customizing())).out_character_uid;
        await _client.Lobby.SelectCharacterAsync(uid, 11, "");
        await _client.Enter(SmallWorld.Town);
    }

    /// <summary>Something of one's own mostly, or what anybody ever had.</summary>
    private ItemUid Any(PCTables held)
    {
        ItemUid[] own = [.. Goods.Of(held).Select(static item => item.item_uid)];
        // Except keeps the shared list free of repeats.
        seen.AddRange(own.Except(seen));
        // Four times in five the choice is among what is held now. If there is nothing to choose
        // from, the default uid is sent.
        var choice = Random.Shared.Next(5) > 0 ? own : [.. seen];
        return choice.Length > 0 ? choice[Random.Shared.Next(choice.Length)] : default;
    }
}
