/*
 * Sets up what the forge and guardian tests share: a service process on the shipped content, and a
 * signed-in character who gets goods through cheat requests. Start comes first and also loads the
 * game tables into the test process, where tests read rows directly; Begin then signs in and
 * enters the field. The helpers ask through Field and read the outcome from Records, the client's
 * own copy, which AssertMirrored compares with what the service sends afresh.
 */
using DB.game;
using MultiGame;
using OutGame;

namespace Service.Tests.Forge;

/// <summary>A Varnoth of level 20 at the anvil, with the shipped rows and as much of everything as a test wants.</summary>
internal sealed class Smith : IDisposable
{
    public const int Sword = 1010101, BetterSword = 1010102, Ring = 1000801, Whetstone = 340001, BoundWhetstone = 340002, Scroll = 304000060, SecondThoughts = 340005;

    public static readonly string Content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    public required TestClient Client { get; init; }

    public PCTables Records => Client.Records;

    public ServerPrx Field => Client.Field;

    public static async Task<Smith> Begin(ServiceProcess service, string id = "master")
    {
        var smith = new Smith { Client = await TestClient.Play(service, id) };
        await smith.Client.Enter(1001);
        return smith;
    }

    /// <param name="now">Unless a test wants one, no price event runs.</param>
    public static ServiceProcess Start(string data, string now = "2026-12-28T10:00:00Z")
    {
        Assert.True(GameTables.Load(Content, "English"));
        return new ServiceProcess(data, "--content", Content, "--level", "20", "--now", now);
    }

    public void Dispose() => Client.Dispose();

    public int Count(int item) => Records.consume_inventory.Where(stack => stack.item_id == item).Sum(static stack => stack.count);

    public int Gold => (int)Records.GetCostType(eCostType.Gold);

    public t_equip_item Piece(ItemUid uid) => Records.FindEquipItem(uid)!;

    /// <summary>
    /// Takes the first stack and throws if there is none, so the item has to be in the bag.
    /// </summary>
    public ItemUid Stack(int item) => Records.consume_inventory.Find(stack => stack.item_id == item)!.item_uid;

    public async Task Get(int item, int count = 1)
    {
        // One request for each unit, so 150 stones take 150 round trips; the first refusal fails
        // the test.
        for (var i = 0; i < count; i++) Assert.Equal(eSERVER_ERROR.SUCCESS, (await Field.CheatAsync(eCheatType.GetItem, $"{item}")).ret__);
    }

    public async Task FillBag()
    {
        // Any answer but SUCCESS ends the loop and is taken for a full bag.
        while ((await Field.CheatAsync(eCheatType.GetItem, $"{Ring}")).ret__ == eSERVER_ERROR.SUCCESS) { }
    }

    public async Task GetMoney(int gold, int pearls = 0)
    {
        await Field.CheatAsync(eCheatType.AddGold, $"{gold}");
        if (pearls > 0) await Field.CheatAsync(eCheatType.AddBonusCash, $"{pearls}");
    }

    /// <summary>A new piece in the bag.</summary>
    public async Task<ItemUid> Forge(int item)
    {
        var before = Records.inventory.Select(static piece => piece.item_uid).ToHashSet();
        await Get(item);
        // Single fails unless exactly one new uid has appeared, so the piece has to be in Records
        // by the time Get returns.
        return Records.inventory.Single(piece => !before.Contains(piece.item_uid)).item_uid;
    }

    /// <summary>
    /// item_count is a short, so count has to stay within 32767.
    /// </summary>
    public List<ItemUIDInfo> Take(int item, int count) => [new ItemUIDInfo { item_uid = Stack(item), item_count = (short)count }];

    /// <summary>The client was told all that has changed.</summary>
    public async Task AssertMirrored() => Assert.Equal(MirrorTests.Form((await Client.Lobby.RefreshCharacter()).out_pc_tables), MirrorTests.Form(Records));
}
