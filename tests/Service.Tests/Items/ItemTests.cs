/*
 * Checks that goods and gold stay consistent, whatever clients ask for and even if the service is
 * killed while they ask. In the largest test several Trader players work at once on one data
 * folder over several rounds, and after each round the store is opened directly and its tables are
 * checked. The other tests drive one or two clients through chosen requests and compare answers,
 * pushes and records.
 */
using MultiGame;

namespace Service.Tests;

public sealed class ItemTests : IDisposable
{
    /// <summary>
    /// RequestsOfARound is the number of answers, summed over all traders, after which a round is
    /// cut short. Each trader takes up to 250 turns, so the kill normally comes while they are
    /// still busy.
    /// </summary>
    private const int Traders = 6, Rounds = 3, RequestsOfARound = 200;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Whatever_traders_do_bag_and_purse_agree() => DispatchLoop.Run(async () =>
    {
        // One list shared by all traders, and kept over the rounds, so they also try items that
        // belong to others or are long gone.
        List<ItemUid> seen = [];
        var traders = Enumerable.Range(0, Traders).Select(number => new Trader($"t{number}", seen)).ToArray();
        // Taken from the first character checked in the first round. Every character in every
        // round must match it, so a trade may turn goods into gold or back but not change the
        // total.
        long? worth = null;
        for (var round = 0; round < Rounds; round++)
        {
            // The service has to be gone before the store is opened on the same folder, hence the
            // inner block.
            using (var service = await Task.Run(() => new ServiceProcess(_data)))
            {
                var play = Task.WhenAll(traders.Select(trader => trader.Play(service)));
                // The last round ends in peace.
                if (round < Rounds - 1)
                {
                    // Answers are never reset between rounds, so the goal is set from the present
                    // sum: with 210 so far, the kill waits for 410. If all traders finish earlier,
                    // the wait ends too.
                    for (var enough = traders.Sum(static trader => trader.Answers) + RequestsOfARound; traders.Sum(static trader => trader.Answers) < enough && !play.IsCompleted;) await Task.Delay(5);
                    service.Kill();
                }
                // A trader swallows the errors that a killed service causes, so what is thrown
                // here is a real failure.
                await play;
            }
            // Closed at the end of each round, before the next service starts on this folder.
            await using var store = Store.Open(_data)!;
            var characters = new Accounts(store).Characters.Select(static character => character.Tables).ToArray();
            foreach (var tables in characters)
            {
                worth ??= Goods.Worth(tables);
                Assert.Equal(worth, Goods.Worth(tables));
                // Equipment and stacks share the slots of one bag. What is worn is kept in tables
                // of its own and does not count.
                Assert.InRange(tables.inventory.Count + tables.consume_inventory.Count, 0, Goods.LargeBag);
                Assert.All(tables.consume_inventory, static stack => Assert.InRange(stack.count, 1, Goods.SizeOfStack));
                Assert.InRange(tables.equipment.Count, 0, 1);
                Assert.InRange(tables.costume_equipment.Count, 0, 1);
            }
            // Checked across all characters together, so an item that exists twice is found even
            // if its copies have different owners.
            var all = characters.SelectMany(Goods.Of).ToArray();
            Assert.Equal(all.Length, all.DistinctBy(static item => item.item_uid).Count());
        }
        // Guards against a run in which nearly everything was refused. With 14 deeds, at least 8
        // different ones must have succeeded, counted over all traders.
        Assert.True(traders.SelectMany(static trader => trader.Done).Distinct().Count() > Trader.Deeds.Length / 2, "The traders did too little.");
    });

    [Fact]
    public void Nobody_wears_or_spends_what_is_not_his() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var me = await TestClient.Play(service, "a", Goods.Trader);
        using var other = await TestClient.Play(service, "b", Goods.Trader);
        await me.Enter(SmallWorld.Town);
        await other.Enter(SmallWorld.Town);
        // Looks among the equipment that is not worn, then among the stacks. An item in neither
        // throws.
        ItemUid Find(int id) => me.Records.inventory.Find(item => item.item_id == id)?.item_uid ?? me.Records.consume_inventory.Find(item => item.item_id == id)!.item_uid;
        // The uids are taken before any request runs, because the cloak leaves this list when it
        // is put on and a later case still needs its uid.
        var (hat, worn, cloak) = (Find(Goods.Hat), me.Records.equipment[0].item_uid, me.Records.costume_inventory[0].item_uid);
        (eSERVER_ERROR Expected, Func<Task<eSERVER_ERROR>> Request)[] cases =
        [
            (eSERVER_ERROR.NEED_LEVEL_UP, async () => (await me.Field.EquipmentItemListAsync([Find(Goods.HeavyHat)], false)).ret__),
            (eSERVER_ERROR.INVALID_EQUIP_TYPE, async () => (await me.Field.EquipmentItemListAsync([hat, worn], false)).ret__),
            (eSERVER_ERROR.NO_ITEM_UID, async () => (await me.Field.EquipmentItemListAsync([other.Records.inventory[0].item_uid], false)).ret__),
            (eSERVER_ERROR.EQUIPMENT_ITEM_SELL_LIST_FAILURE, async () => (await me.Field.EquipmentItemSell([worn])).ret__),
            (eSERVER_ERROR.EQUIPMENT_ITEM_SELL_LIST_FAILURE, async () => (await me.Field.EquipmentItemSell([hat, other.Records.inventory[0].item_uid])).ret__),
            (eSERVER_ERROR.SUCCESS, async () => (await me.Field.EquipItemLock(hat, true)).ret__),
            (eSERVER_ERROR.EQUIP_ITEM_ALREADY_LOCK, async () => (await me.Field.EquipItemLock(hat, true)).ret__),
            (eSERVER_ERROR.EQUIPMENT_ITEM_SELL_LIST_FAILURE, async () => (await me.Field.EquipmentItemSell([hat])).ret__),
            (eSERVER_ERROR.CONSUMABLE_ITEM_NO_SELL_TYPE, async () => (await me.Field.ConsumableItemSell(Find(Goods.Crate), 1)).ret__),
            (eSERVER_ERROR.CONSUMABLE_ITEM_SHORTAGE, async () => (await me.Field.ConsumableItemSell(Find(Goods.Snack), Goods.SizeOfStack + 1)).ret__),
            (eSERVER_ERROR.INVALID_EQUIP_TYPE, async () => (await me.Field.EquipCostumeItem(cloak, eWearingCostumeType.Weapon)).ret__),
            (eSERVER_ERROR.SUCCESS, async () => (await me.Field.EquipCostumeItem(cloak, eWearingCostumeType.Back)).ret__),
            (eSERVER_ERROR.NO_ITEM_UID, async () => (await me.Field.DismantleCostumeItem(cloak)).ret__),
            (eSERVER_ERROR.SUCCESS, async () => (await me.Field.UseItemTransportation(SmallWorld.Field)).ret__),
            (eSERVER_ERROR.NO_MORE_ITEM_SLOT, async () => (await me.Field.BuyExpansionInventory(9)).ret__),
        ];
        // The order matters, as cases build on earlier ones: the lock makes the second lock and
        // the sale fail, and the cloak cannot be taken apart once it is worn. The number is
        // compared as well, so a failure shows which case it was.
        foreach (var (number, (expected, request)) in cases.Index()) Assert.Equal((number, expected), (number, await request()));
        Assert.Equal(7, me.Records.consume_inventory.Where(static item => item.item_id == Goods.Scroll).Sum(static item => item.count));
    });

    [Fact]
    public void Others_see_new_clothes_at_once() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var me = await TestClient.Play(service, "a", Goods.Trader);
        using var other = await TestClient.Play(service, "b");
        await me.Enter(SmallWorld.Town);
        await other.Enter(SmallWorld.Town);
        // Both kinds of push write here: one adds how many pieces are worn, 0 after undressing,
        // the other the id of each costume.
        List<int> seen = [];
        other.FieldPushes.OnUpdateChangeEquipment_Callback__ += (_, worn, _) => seen.Add(worn.Count);
        other.FieldPushes.OnUpdateChangeCostumeEquipment_Callback__ += (_, worn, _) => seen.AddRange(worn.Select(static costume => (int)costume.item_id));
        var power = me.Records.battlePower.value;
        other.FieldPushes.OnUpdateBattlePower_Callback__ += (_, now, _) => power = now;
        await me.Field.EquipmentItemListAsync([], false);
        await me.Field.EquipCostumeItem(me.Records.costume_inventory.Find(static costume => costume.item_id == Goods.Lantern)!.item_uid, eWearingCostumeType.Back);
        await Until.True(() => seen.Count == 2);
        Assert.Equal([0, Goods.Lantern], seen);
        Assert.Equal(me.Records.battlePower.value, power);
    });

    [Fact]
    public void A_full_bag_leaves_finds_behind_and_says_so() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var me = await TestClient.Play(service, "master");
        await me.Enter(SmallWorld.Field);
        // Stops at the first refusal. The next check makes sure that a full bag was the reason.
        while ((await me.Field.CheatAsync(eCheatType.GetItem, $"{SmallWorld.Ring}")).ret__ == eSERVER_ERROR.SUCCESS) { }
        Assert.Equal(Goods.SmallBag, me.Records.inventory.Count + me.Records.consume_inventory.Count);
        var (told, experience) = (0, 0L);
        me.FieldPushes.OnMaxInventoryFullNoGainItem_Callback__ += _ => told++;
        // A reward that does carry items counts as -1, which would spoil the sum compared below.
        me.FieldPushes.OnDropReward_Callback__ += (_, _, reward, _) => experience += reward.items.Count == 0 ? reward.addExp : -1;
        for (; told == 0; await Task.Delay(20)) me.Strike(SmallWorld.MonsterSceneId);
        Assert.Equal((1, SmallWorld.Experience), (told, (int)experience));

        // Who fights on knows it, until there was room again or he may have forgotten.
        Assert.Equal(0, await ToldAfter(finds: 3));
        // One slot is free again, so the next find that has no room is announced once and those
        // after it are silent.
        await me.Field.EquipmentItemSell([me.Records.inventory[^1].item_uid]);
        Assert.Equal(1, await ToldAfter(finds: 3));
        // The bag is still full, but after ten minutes the notice is due once more.
        await service.Advance(TimeSpan.FromMinutes(10));
        Assert.Equal(1, await ToldAfter(finds: 3));

        async Task<int> ToldAfter(int finds)
        {
            // The handler only ever counts up, so the notices of these finds are the difference.
            var before = told;
            for (var i = 0; i < finds; i++) await service.Ask($"drop/{me.Records.character_name.name}/{SmallWorld.Chest}");
            // A refusal would overtake them; to wear what one wears is granted, and answered after them.
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await me.Field.EquipmentItemListAsync([.. me.Records.equipment.Select(static item => item.item_uid)], false)).ret__);
            return told - before;
        }
    });

    [Theory]
    [InlineData(1, 1)]
    [InlineData(SmallWorld.Master, 0)]
    public void Who_is_too_strong_for_a_field_learns_there_but_finds_nothing(int level, int rings) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--level", $"{level}");
        using var me = await TestClient.Play(service, "a");
        await me.Enter(SmallWorld.Field);
        // Experience and number of items of each reward. Only the first is compared.
        var found = new List<(long, int)>();
        me.FieldPushes.OnDropReward_Callback__ += (_, _, reward, _) => found.Add((reward.addExp, reward.items.Count));
        for (; found.Count == 0; await Task.Delay(20)) me.Strike(SmallWorld.MonsterSceneId);
        Assert.Equal((SmallWorld.Experience, rings), found[0]);
    });
}
