/*
 * Checks that gems and whetstones are neither lost nor doubled when a connection or the service is
 * cut off in the middle of work. One test runs four lives of the service over the same data
 * directory, with two sessions in each: the first ends by closing the client, the second by
 * killing the service. Meanwhile Hammer sends random socket and enchant requests through a Worker.
 * Worth reduces the records to one number, which has to be the same at every sign-in and at last
 * in the store on disk.
 */
using DB.game;
using OutGame;

namespace Service.Tests.Forge;

/// <summary>Gems wander between bag and sockets, and stones turn into attempts, while client and service are killed in turn.</summary>
public sealed class InterruptedWorkTests : IDisposable
{
    private const int Lives = 4, Gem = 360001, Stones = 150, Charm = 1001001;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Nothing_is_lost_or_doubled_however_the_work_ends() => DispatchLoop.Run(async () =>
    {
        var (character, worth, done) = (default(CharacterUid), 0L, 0);
        for (var life = 0; life < Lives; life++)
        {
            using var service = await Task.Run(() => Smith.Start(_data));
            foreach (var isLast in (bool[])[false, true])
            {
                using var client = character == 0 ? await Prepare(service) : await Return(service, character);
                character = client.Uid;
                if (worth == 0) worth = Worth(client.Records);
                Assert.Equal(worth, Worth(client.Records));
                var work = Hammer(client, service);
                // Four lives of two sessions make eight, and each waits for at least 13 answers,
                // so 8 * 13 = 104 passes the 100 asked for below. Work that ends early stops the
                // wait, and its exception surfaces where it is awaited.
                for (var enough = Random.Shared.Next(13, 40); client.Answers < enough && !work.IsCompleted;) await Task.Delay(1);
                done += client.Answers;
                if (isLast) service.Kill();
                else client.Dispose();
                // Rethrows what Hammer did not put down to the kill, and gives up on a request
                // that still hangs after 30 seconds.
                await work.WaitAsync(TimeSpan.FromSeconds(30));
            }
        }
        Assert.True(done >= 100, $"Only {done} attempts were answered.");
        await using var store = Store.Open(_data)!;
        Assert.Equal(worth, Worth(new Accounts(store).Characters.Single().Tables));
    });

    private static async Task<Worker> Prepare(ServiceProcess service)
    {
        var smith = await Smith.Begin(service);
        await smith.GetMoney(1_000_000);
        await smith.Get(Gem, 3);
        await smith.Get(Smith.Whetstone, Stones);
        for (var i = 0; i < 6; i++) await smith.Forge(Charm);
        return new Worker(smith.Client);
    }

    private static async Task<Worker> Return(ServiceProcess service, CharacterUid character)
    {
        var client = await TestClient.SignIn(service, "master");
        await client.Lobby.SelectCharacterAsync(character, 11, "");
        await client.Enter(1001);
        return new Worker(client);
    }

    /// <summary>Gems and stones, those in sockets and those spent included. Whetstones are one a try up to the third level, so no piece goes further.</summary>
    private static long Worth(PCTables tables)
    {
        t_equip_item[] pieces = [.. tables.equipment, .. tables.inventory];
        // A gem weighs 1000, far more than all 150 stones, so stones cannot hide a lost gem. Three
        // gems and 150 stones give 3150; after one try there are 149 stones and an enchant_count
        // of 1, which is 3150 again.
        return 1000 * (pieces.Sum(static piece => piece.Gems.Count(static gem => gem == Gem)) + CountOf(tables, Gem))
            + pieces.Sum(static piece => piece.enchant_count) + CountOf(tables, Smith.Whetstone);
    }

    private static int CountOf(PCTables tables, int item) => tables.consume_inventory.Where(stack => stack.item_id == item).Sum(static stack => stack.count);

    private static async Task Hammer(Worker worker, ServiceProcess service)
    {
        var client = worker.Client;
        try
        {
            while (true)
            {
                var piece = client.Records.inventory[Random.Shared.Next(client.Records.inventory.Count)];
                var (gem, stone) = (client.Records.consume_inventory.Find(static stack => stack.item_id == Gem), client.Records.consume_inventory.Find(static stack => stack.item_id == Smith.Whetstone));
                switch (Random.Shared.Next(3))
                {
                    case 0 when gem is not null: await client.Field.ItemGemSocketEquipment(piece.item_uid, 0, gem.item_uid); break;
                    case 1: await client.Field.ItemGemSocketUnEquipment(piece.item_uid, 0); break;
                    case 2 when stone is not null && piece.enchant_level < 3: await client.Field.ItemEnchant(piece.item_uid, [new ItemUIDInfo { item_uid = stone.item_uid, item_count = 1 }], 0, 0); break;
                    default: continue;
                }
                // Refusals count too, as ret__ is not looked at.
                worker.Answers++;
            }
        }
        catch (Exception exception) when (exception is not Xunit.Sdk.XunitException && (worker.HasLeft || service.HasEnded))
        {
            // One side was killed.
        }
    }

    private sealed class Worker(TestClient client) : IDisposable
    {
        public TestClient Client => client;

        public PCTables Records => client.Records;

        public CharacterUid Uid => client.Uid;

        public int Answers { get; set; }

        public bool HasLeft { get; private set; }

        public void Dispose()
        {
            if (HasLeft) return;
            // Set before the client closes, so that Hammer's filter already sees it when the
            // pending request fails.
            HasLeft = true;
            client.Dispose();
        }
    }
}
