/*
 * Drives the item services of a running service as a player would and compares each answer with
 * what the player's records hold afterwards. Most tests pass their body to Work, which starts the
 * service, begins one smith with money and runs a last check on the records. Tests that need a set
 * clock, a second player or a restart call DispatchLoop.Run and build this themselves. The odds
 * test needs no service and judges fixed draws against one table row. Inside a test the order
 * matters, as later counts build on what earlier calls spent.
 */
using System.Globalization;
using DB.game;
using TBL.EventCostDiscountOperation;
using TBL.ItemEnchant;
using TBL.ItemGemSocket;
using TBL.ItemMake;
using TBL.PlayerTable;

namespace Service.Tests.Forge;

public sealed class ForgeTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test case, so no two cases share this
    /// directory. Within one case, two services started one after the other do share it.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    /// <summary>
    /// Without recursive, Directory.Delete throws on a directory that still holds anything.
    /// </summary>
    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>
    /// Refusals come first, then up to eight blows, each compared with the state read just before
    /// it, then the two ways of winding the counters back.
    /// </summary>
    [Fact]
    public void Each_blow_takes_stones_and_gold_and_changes_the_piece_by_what_it_tells() => Work(async smith =>
    {
        var sword = await smith.Forge(Smith.Sword);
        Assert.Equal(eSERVER_ERROR.FAILURE, (await smith.Field.ItemEnchant(sword, [], 0, 0)).ret__);
        await smith.Get(Smith.Whetstone, 20);
        // The scroll offered in the place of stones below must be refused without costing a stone,
        // so the count is taken before it.
        var held = smith.Count(Smith.Whetstone);
        await smith.Get(Smith.Scroll);
        Assert.Equal(eSERVER_ERROR.FAILURE, (await smith.Field.ItemEnchant(sword, smith.Take(Smith.Scroll, 1), 0, 0)).ret__);
        Assert.Equal(held, smith.Count(Smith.Whetstone));
        for (var blow = 1; blow <= 8; blow++)
        {
            // Read before the call, because the checks below are differences: level, stones and
            // gold before the blow against the same after it.
            var (level, stones, gold) = (smith.Piece(sword).enchant_level, smith.Count(Smith.Whetstone), smith.Gold);
            // The cost row belongs to the current level, so it is looked up again on each turn. No
            // row, or too few stones left, ends the loop before the eighth blow without failing
            // the test.
            var next = smith.Piece(sword).tblItemEnchantCost;
            if (next is null || next.RequireItemQuantity > stones) break;
            // The scroll goes along with the first blow only, and 0 stands for none. The check
            // after the loop that no scroll is left therefore needs at least one blow to have been
            // struck.
            var answer = await smith.Field.ItemEnchant(sword, smith.Take(Smith.Whetstone, next.RequireItemQuantity), blow == 1 ? smith.Stack(Smith.Scroll) : 0, 0);
            Assert.Equal(eSERVER_ERROR.SUCCESS, answer.ret__);
            // out_result_value is a signed change of level: from level 2, an answer of -1 must
            // leave level 1. The count rises by one with each blow, whether it succeeds or fails.
            Assert.Equal((level + answer.out_result_value, blow), (smith.Piece(sword).enchant_level, smith.Piece(sword).enchant_count));
            Assert.Equal((stones - next.RequireItemQuantity, gold - next.RequireGold), (smith.Count(Smith.Whetstone), smith.Gold));
            // Holds in both directions: the two success types must tell a gain above zero, and any
            // other type must tell zero or less.
            Assert.Equal(answer.out_result_type is eItemEnchantResultType.SuccessUp or eItemEnchantResultType.BigSuccessUp, answer.out_result_value > 0);
        }
        Assert.Equal(0, smith.Count(Smith.Scroll));

        var used = smith.Piece(sword).enchant_count;
        // The caller has to name the number of blows to be wiped. One too many is refused, and the
        // exact number sets the count to 0 and adds 1 to the count of resets.
        Assert.Equal(eSERVER_ERROR.ITEM_ENCHANT_COUNT_RESET_FAILURE_3_1, (await smith.Field.ItemEnchantCountReSet(sword, (short)(used + 1))).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemEnchantCountReSet(sword, used)).ret__);
        Assert.Equal((0, 1), (smith.Piece(sword).enchant_count, smith.Piece(sword).enchant_try_max_count_reset_count));
        // This item clears the count of resets, not the count of blows, and is used up by it.
        await smith.Get(Smith.SecondThoughts);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemEnchantTryMaxCountLimitResore(sword, smith.Stack(Smith.SecondThoughts))).ret__);
        Assert.Equal((0, 0), (smith.Piece(sword).enchant_try_max_count_reset_count, smith.Count(Smith.SecondThoughts)));
    });

    /// <summary>
    /// Without luck the bands follow one another: big success up to 0.05, success up to 0.50,
    /// failure up to 0.95, big failure above. The rows with luck fit a success band that is longer
    /// by the luck: with 0.1 it ends at 0.60 and takes in 0.51, with 0.5 it ends at 1.00 and takes
    /// in 0.96.
    /// </summary>
    [Theory]
    [InlineData(0.04f, 0, eItemEnchantResultType.BigSuccessUp)]
    [InlineData(0.49f, 0, eItemEnchantResultType.SuccessUp)]
    [InlineData(0.51f, 0, eItemEnchantResultType.FailDown)]
    [InlineData(0.51f, 0.1f, eItemEnchantResultType.SuccessUp)]
    [InlineData(0.96f, 0, eItemEnchantResultType.BigFailDown)]
    [InlineData(0.96f, 0.5f, eItemEnchantResultType.SuccessUp)]
    [InlineData(0.9f, 0, eItemEnchantResultType.FailDown)]
    public void Luck_turns_failures_into_successes(float drawn, float luck, eItemEnchantResultType expected)
    {
        // Judge gets its row from the static Map_, so the row has to be set first. Its four
        // chances add up to 1.
        Protocol.Tests.Tables.Rows.Set<ItemEnchantCost>("ID=1 BigSuccessProb=0.05 SuccessProb=0.45 FailProb=0.45 BigFailProb=0.05");
        Assert.Equal(expected, EnchantOdds.Judge(ItemEnchantCost.Map_[1], luck, drawn));
    }

    [Fact]
    public void A_make_takes_what_the_recipe_says_and_a_blueprint_saves_some() => Work(async smith =>
    {
        const int Salt = 330002, Iron = 330005, Blueprint = 301004000, WhetstoneRecipe = 3, SwordRecipe = 8, Resin = 330004;
        await smith.Get(Salt, 8);
        await smith.Get(Iron, 8);
        await smith.Get(Blueprint);
        var (made, gold) = (smith.Count(Smith.Whetstone), smith.Gold);
        // The recipe asks for 4 salt and 1 iron. A third less gives 2.67 and 0.67, which become 3
        // and 1, so the single iron is not saved. The 40 gold are paid in full, and the blueprint
        // is used up.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemMake(WhetstoneRecipe, 0, 0, smith.Stack(Blueprint))).ret__);
        // Four, three of which are left by a third less.
        Assert.Equal((5, 7, 0, made + 1, gold - 40), (smith.Count(Salt), smith.Count(Iron), smith.Count(Blueprint), smith.Count(Smith.Whetstone), smith.Gold));
        // Without a blueprint all 4 salt go, from 5 to 1. The next make is short of salt and must
        // leave the 6 iron alone.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemMake(WhetstoneRecipe, 0, 0, 0)).ret__);
        Assert.Equal(eSERVER_ERROR.NOT_ENOUGH_RESOURCE, (await smith.Field.ItemMake(WhetstoneRecipe, 0, 0, 0)).ret__);
        Assert.Equal((1, 6), (smith.Count(Salt), smith.Count(Iron)));

        // What is worn becomes something better where it is worn, however full the bag is, at a price that grows with what was put into it.
        await smith.Get(Resin, 13);
        await smith.Get(Iron);
        await smith.Get(Smith.Whetstone, 20);
        // Nothing was forged in this test, so this is the sword the smith has on from the
        // beginning.
        var worn = smith.Records.equipment.Find(static piece => piece.item_id == Smith.Sword)!.item_uid;
        while (smith.Piece(worn).enchant_level == 0) await smith.Field.ItemEnchant(worn, smith.Take(Smith.Whetstone, 1), 0, 0);
        // The loop above stops at any level over zero, so the level is read here and not taken to
        // be 1.
        var level = smith.Piece(worn).enchant_level;
        // Filled only now, after the materials are in, so that the success below shows the new
        // sword needs no free place.
        await smith.FillBag();
        gold = smith.Gold;
        Assert.Equal(eSERVER_ERROR.NOT_ENOUGH_RESOURCE, (await smith.Field.ItemMake(SwordRecipe, 0, 0, 0)).ret__);
        // The third argument counts from one, while CostValue counts from zero. A sword at level 1
        // has to be sent with 2 and costs CostValue[1]; sending the bare level is refused.
        Assert.Equal(eSERVER_ERROR.FAILURE, (await smith.Field.ItemMake(SwordRecipe, worn, level, 0)).ret__);
        var answer = await smith.Field.ItemMake(SwordRecipe, worn, level + 1, 0);
        Assert.Equal((eSERVER_ERROR.SUCCESS, gold - MakeEnchantCondition.Map_[1].CostValue[level]), (answer.ret__, smith.Gold));
        Assert.Equal(Smith.BetterSword, (int)Assert.Single(answer.out_reward_info.items).item_id);
        Assert.Contains(smith.Records.equipment, static piece => piece.item_id == Smith.BetterSword);
        Assert.Null(smith.Records.FindEquipItem(worn));
    });

    [Fact]
    public void Options_are_opened_with_other_pieces_and_changed_with_stones() => Work(async smith =>
    {
        const int Glass = 340003, ClearGlass = 340004;
        var sword = await smith.Forge(Smith.Sword);
        // A freshly forged sword has not been fed yet, so no line can be opened.
        Assert.Equal(eSERVER_ERROR.ITEM_OPTION_OPEN_LINE_OPEN_FAILURE_5_1, (await smith.Field.ItemOptionLineOpen(sword)).ret__);
        // Neither a locked piece nor the sword itself may serve as food.
        var locked = await smith.Forge(Smith.Ring);
        await smith.Field.EquipItemLock(locked, true);
        Assert.Equal(eSERVER_ERROR.ITEM_EXTRACT_EQUIP_LOCK, (await smith.Field.ItemOptionOpenExp(sword, [locked])).ret__);
        Assert.Equal(eSERVER_ERROR.FAILURE, (await smith.Field.ItemOptionOpenExp(sword, [sword])).ret__);
        while (smith.Piece(sword).GetOpenOptionCount() < 3)
        {
            var food = await smith.Forge(Smith.BetterSword);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemOptionOpenExp(sword, [food])).ret__);
            Assert.Null(smith.Records.FindEquipItem(food));
            // The answer is not checked, since one piece of food need not be enough for a line.
            // The loop goes by the number of open lines instead.
            await smith.Field.ItemOptionLineOpen(sword);
        }
        Assert.All(smith.Piece(sword).option_open_value_id, static option => Assert.InRange(option, 1, 4));

        await smith.Get(Glass, 5);
        await smith.Get(ClearGlass, 1);
        var before = smith.Piece(sword).option_open_value_id.ToArray();
        Assert.Equal(eSERVER_ERROR.FAILURE, (await smith.Field.ItemOptionLineChange(sword, [0, 1, 2], 0)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemOptionLineChange(sword, [1], 0)).ret__);
        var offer = Assert.Single(smith.Records.equipmentOptionChangeInfoList).option_open_value_id.ToArray();
        // The roll took 2 of the 5 glass. In the offer, -1 marks the line that was kept, so it
        // must not be read as an option.
        Assert.Equal((3, -1), (smith.Count(Glass), offer[1]));
        // Who still has to choose can neither roll again nor use the piece up.
        Assert.Equal(eSERVER_ERROR.ITEM_OPTION_OPEN_CHANGE_FAILURE_7_4, (await smith.Field.ItemOptionLineChange(sword, [], 1)).ret__);
        Assert.Equal(eSERVER_ERROR.FAILURE, (await smith.Field.EquipItemExtract(sword)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemOptionLineChangeYes(sword)).ret__);
        Assert.Equal([offer[0], before[1], offer[2]], smith.Piece(sword).option_open_value_id);
        Assert.Empty(smith.Records.equipmentOptionChangeInfoList);
        // The offer is gone once accepted, so there is nothing left to decline.
        Assert.Equal(eSERVER_ERROR.ITEM_OPTION_OPEN_CHANGE_NO_FAILURE_2_1, (await smith.Field.ItemOptionLineChangeNo(sword)).ret__);
        // This stone leaves no choice.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemOptionLineChange(sword, [], 1)).ret__);
        Assert.Empty(smith.Records.equipmentOptionChangeInfoList);
        // The last argument chooses the stone: 1 spends the clear glass and leaves the 3 others
        // untouched.
        Assert.Equal((3, 0), (smith.Count(Glass), smith.Count(ClearGlass)));
    });

    [Fact]
    public void Gems_fit_sockets_of_their_colour_and_come_back_out_of_them() => Work(async smith =>
    {
        const int ChippedRed = 360001, ChippedBlue = 360011, ChippedGreen = 360021, Red = 360002;
        t_equip_item piece;
        // Not each forged piece has a socket, so pieces are forged until one does.
        do piece = smith.Piece(await smith.Forge(1001001));
        while (!piece.IsExistsSocket());
        var (uid, gems) = (piece.item_uid, new[] { ChippedRed, ChippedBlue, ChippedGreen });
        foreach (var gem in gems) await smith.Get(gem);
        // The colour of the first socket differs from run to run, so the fitting gem is looked up.
        // First throws if none of the three has that colour.
        var fitting = GemInfo.Array_.First(gem => gems.Contains(gem.ID) && gem.ColorType == piece.gem_socket_type[0]).ID;
        foreach (var gem in gems.Where(gem => gem != fitting)) Assert.Equal(eSERVER_ERROR.ITEM_GEM_SOCKET_EQUIPMENT_FAILURE_2_8, (await smith.Field.ItemGemSocketEquipment(uid, 0, smith.Stack(gem))).ret__);
        var prices = GemSocketAttach.Map_[piece.GetGrade()];
        // The gem goes in twice and comes out in two ways: first by taking it out, which is free,
        // then by changing the socket's colour, which has a price.
        for (var time = 0; time < 2; time++)
        {
            var gold = smith.Gold;
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemGemSocketEquipment(uid, 0, smith.Stack(fitting))).ret__);
            // The subtraction also lowers gold itself, and the check after the gem comes out
            // starts from that lower sum.
            Assert.Equal((fitting, 0, gold -= prices.EquipRequireGold), (smith.Piece(uid).gem_socket_item_id[0], smith.Count(fitting), smith.Gold));
            await smith.AssertMirrored();
            var color = smith.Piece(uid).gem_socket_type[0];
            if (time == 0) Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemGemSocketUnEquipment(uid, 0)).ret__);
            else
            {
                // Pressed twice, it is paid once.
                var (change, again) = (smith.Field.ItemGemSocketTypeChange(uid), smith.Field.ItemGemSocketTypeChange(uid));
                // Both calls were started before either was awaited, so the second arrives while
                // the first is under way and is turned away.
                Assert.Equal((eSERVER_ERROR.SUCCESS, eSERVER_ERROR.FAILURE_IGNORE), ((await change).ret__, (await again).ret__));
            }
            // Multiplying by time makes the price of the change 0 in the first round and one
            // single payment in the second, despite the two calls.
            Assert.Equal((0, 1, gold - time * prices.ChangeCostValue), (smith.Piece(uid).gem_socket_item_id[0], smith.Count(fitting), smith.Gold));
            // Taking a gem out keeps the colour, while a change must give a different one and may
            // not roll the same again.
            Assert.Equal(time == 0, color == smith.Piece(uid).gem_socket_type[0]);
        }
        // The red gem from before is back in the bag, so this makes 6. Three of one kind become
        // one better gem: 4 do not divide by three, 2 and 1 are mixed, and 6 give two at twice the
        // price.
        await smith.Get(ChippedRed, 5);
        Assert.Equal(eSERVER_ERROR.ITEM_GEM_SOCKET_COMPOSE_FAILURE_3_2, (await smith.Field.ItemGemCompose(smith.Take(ChippedRed, 4))).ret__);
        Assert.Equal(eSERVER_ERROR.ITEM_GEM_SOCKET_COMPOSE_FAILURE_3_2, (await smith.Field.ItemGemCompose([.. smith.Take(ChippedRed, 2), .. smith.Take(ChippedBlue, 1)])).ret__);
        var left = smith.Gold - 2 * GemInfo.Map_[ChippedRed].ComposeRequireGold;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemGemCompose(smith.Take(ChippedRed, 6))).ret__);
        Assert.Equal((0, 2, left), (smith.Count(ChippedRed), smith.Count(Red), smith.Gold));
    });

    [Fact]
    public void What_was_put_into_a_piece_comes_back_when_it_is_taken_apart() => Work(async smith =>
    {
        var sword = await smith.Forge(Smith.Sword);
        await smith.Get(Smith.Whetstone, 12);
        while (smith.Piece(sword).enchant_level < 2) await smith.Field.ItemEnchant(sword, smith.Take(Smith.Whetstone, 1), 0, 0);
        // The last blow may have lifted the sword past 2, so the level is read, and the bound
        // stones are counted before the sword is given up.
        var (level, bound) = (smith.Piece(sword).enchant_level, smith.Count(Smith.BoundWhetstone));
        // A piece that is being worn cannot be taken apart.
        Assert.Equal(eSERVER_ERROR.NOT_ENOUGH_RESOURCE, (await smith.Field.EquipItemExtract(smith.Records.equipment[0].item_uid)).ret__);
        var answer = await smith.Field.EquipItemExtract(sword);
        Assert.Equal(eSERVER_ERROR.SUCCESS, answer.ret__);
        Assert.Null(smith.Records.FindEquipItem(sword));
        // One for the sword itself, which the answer tells, and one for each of the first levels.
        Assert.Equal((1, bound + 1 + level), (answer.out_reward_info.consumeItems.Single(static stack => stack.item_id == Smith.BoundWhetstone).count, smith.Count(Smith.BoundWhetstone)));
        Assert.Equal(eSERVER_ERROR.NOT_ENOUGH_RESOURCE, (await smith.Field.EquipItemExtract(sword)).ret__);
    });

    [Fact]
    public void A_full_bag_lets_nobody_draw_until_he_likes_it() => Work(async smith =>
    {
        const int RiskyRecipe = 8, Prize = 304000050, Pouch = 350012;
        // Everything the recipe and the pouches need must be in the bag before it is filled.
        await smith.Get(Smith.Whetstone, 9);
        await smith.Get(Prize);
        await smith.Get(Pouch, 3);
        await smith.FillBag();
        // The result is drawn by chance, so one refusal could be luck. Twenty in a row show that
        // the refusal does not hang on what would have been drawn.
        for (var time = 0; time < 20; time++) Assert.Equal(eSERVER_ERROR.INVENTORY_FULL, (await smith.Field.ItemConvertProcess(RiskyRecipe, null)).ret__);
        // Frees a single place, which is enough for one kind of stone but not for two.
        await smith.Field.EquipmentItemSell([smith.Records.inventory[^1].item_uid]);
        // Two stones may be of one kind or of two.
        for (var time = 0; time < 20; time++) Assert.Equal(eSERVER_ERROR.INVENTORY_FULL, (await smith.Field.ItemUse(smith.Take(Pouch, 2)[0])).ret__);
        // One pouch gives one kind at most, which fits the free place.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemUse(smith.Take(Pouch, 1)[0])).ret__);
    });

    [Fact]
    public void A_rarity_is_counted_for_everybody_and_announced() => DispatchLoop.Run(async () =>
    {
        const int Ticket = 3, Bronze = 330006;
        var heard = new List<string>();
        // The block ends the first service and both clients before the same directory is opened
        // again below.
        using (var service = Smith.Start(_data))
        {
            using var smith = await Smith.Begin(service);
            using var other = await TestClient.Play(service, "friend");
            // Has to be attached before the make, or the announcement could pass unheard.
            other.LobbyPushes.OnChatFromServer_Callback__ += (type, _, _, _, _, text, _) => heard.Add($"{type} {text}");
            await smith.Get(Bronze, 3);
            await smith.GetMoney(1000);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemConvertProcess(Ticket, null)).ret__);
            Assert.Equal(eSERVER_ERROR.NOT_ENOUGH_RESOURCE, (await smith.Field.ItemConvertProcess(Ticket, null)).ret__);
            // The announcement reaches the other player apart from the smith's own answer, so it
            // has to be waited for.
            await Until.True(() => heard.Count > 0);
            Assert.Equal(["ItemConvert 3"], heard);
        }
        using var later = Smith.Start(_data);
        // A different player on a new service still sees the count of 1, so it is kept with the
        // stored data and not with the player who made the item.
        using var again = await Smith.Begin(later, "later");
        Assert.Equal(1, (await again.Field.ItemConvertCheckCount(Ticket)).madeItemCount);
        Assert.Equal((Ticket, 1), (await again.Field.ItemConvertMadeCounts()).itemConvertMadeEntitieList.Select(static made => (made.ItemConvertID, made.MadeCount)).Single());
    });

    [Fact]
    public void A_weekend_lowers_a_price_for_the_screens_and_the_till_alike() => DispatchLoop.Run(async () =>
    {
        var saturday = new DateTime(2027, 1, 23, 12, 0, 0, DateTimeKind.Utc);
        using var service = Smith.Start(_data, $"{saturday:s}");
        using var smith = await Smith.Begin(service);
        await smith.GetMoney(1000);
        // Exactly enough for two makes at 4 salt and 1 iron each.
        await smith.Get(330002, 8);
        await smith.Get(330005, 2);
        var events = (await smith.Client.Lobby.GetEventDiscountInfo()).event_cost_discount_list;
        // Works out the price from the list a client receives, as a screen would, to be held
        // against what the service really takes.
        var shown = EventCostDiscount.Find(eCostValueDiscountContentsType.ItemMakeCost)!.Reduce(40, events, saturday);
        // The first make is on Saturday at the shown price. The clock then moves two days to
        // Monday, where the second costs the full 40.
        for (var (time, price) = (0, shown); time < 2; (time, price) = (time + 1, 40))
        {
            var gold = smith.Gold;
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await smith.Field.ItemMake(3, 0, 0, 0)).ret__);
            Assert.Equal(gold - price, smith.Gold);
            await service.Advance(TimeSpan.FromDays(2));
        }
        // Without this, a discount that did nothing would pass as well, with 40 on both days. 32
        // is a fifth less than 40.
        Assert.Equal(32, shown);
    });

    [Theory]
    [InlineData(eCostValueDiscountContentsType.ItemInventoryExpandCost, "2027-02-27T12:00:00Z")]
    [InlineData(eCostValueDiscountContentsType.GuardianInventoryExpandCost, "2027-03-06T12:00:00Z")]
    public void More_room_costs_what_the_screen_says(eCostValueDiscountContentsType kind, string saturday) => DispatchLoop.Run(async () =>
    {
        using var service = Smith.Start(_data, saturday);
        using var smith = await Smith.Begin(service);
        await smith.GetMoney(0, 100);
        var isBag = kind == eCostValueDiscountContentsType.ItemInventoryExpandCost;
        // Entry 0 of each table is left out. Entries 1 and 2 are the two steps that the purchase
        // of 2 below pays for.
        var full = isBag ? InventoryExpand.Array_[1..3].Sum(static step => step.UseCostValue) : TBL.Guardian.GuardianInventory.Array_[1..3].Sum(static step => step.UseCostValue);
        var (events, before) = ((await smith.Client.Lobby.GetEventDiscountInfo()).event_cost_discount_list, smith.Records.GetCostType(eCostType.BonusCash));
        // AdjustToUniversal keeps the time in UTC. Parse would otherwise turn it into local time,
        // and the weekend could then depend on the machine's time zone.
        var shown = EventCostDiscount.Find(kind)!.Reduce(full, events, DateTime.Parse(saturday, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal));
        // Makes sure that there is a discount and that it does not make the room free, so that the
        // comparison below means something.
        Assert.InRange(shown, 1, full - 1);
        Assert.Equal(eSERVER_ERROR.SUCCESS, isBag ? (await smith.Field.BuyExpansionInventory(2)).ret__ : (await smith.Field.GuardianInventoryBuy(2)).ret__);
        Assert.Equal((before - shown, 2), (smith.Records.GetCostType(eCostType.BonusCash), isBag ? smith.Records.character.inventory_expansion_count : smith.Records.guardianInfo.InventoryAddCount));
    });

    /// <summary>
    /// The using declarations end in reverse order, so the smith goes before the service. The
    /// closing check is reached only if the body ran through without a failed assertion.
    /// </summary>
    private void Work(Func<Smith, Task> work) => DispatchLoop.Run(async () =>
    {
        using var service = Smith.Start(_data);
        using var smith = await Smith.Begin(service);
        await smith.GetMoney(100_000, 1000);
        await work(smith);
        await smith.AssertMirrored();
    });
}
