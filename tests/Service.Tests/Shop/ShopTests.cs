/*
 * Buys, draws, claims and mails through a real service and compares the answers, the client's
 * records and the stored accounts with the prices and amounts of Shelf. Most tests play a hero
 * step by step, each step building on the purse, limits and clock that the last one left. The long
 * test instead lets Customer objects loose on the service, kills it, opens its store directly and
 * audits each character. There Bought, Sent and Unspent work out from the purchase counts and
 * letters what must be in bags and purses.
 */
using MultiGame;
using static eCashShopCategoryType;
using static Shared.eSERVER_ERROR;

namespace Service.Tests;

public sealed class ShopTests : IDisposable
{
    /// <summary>The number of the message that says so.</summary>
    private const eSERVER_ERROR StillRuns = (eSERVER_ERROR)15000015;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    /// <summary>
    /// The folder has to outlive single services, as the long test starts three on it in turn.
    /// </summary>
    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Each_kind_of_goods_arrives_and_limits_count_anew_in_time() => DispatchLoop.Run(async () =>
    {
        // A Sunday night.
        using var service = new ServiceProcess(_data, "--now", "2031-05-11T23:00:00");
        using var me = await TestClient.Play(service, "a", Shelf.Customer);
        await me.Enter(SmallWorld.Town);
        // Holds the last purchase as a boxed tuple, which compares by value. Only the same goods
        // twice in a row need the pause of 400 ms; a different product goes out at once.
        object? last = null;
        async Task Buy(eSERVER_ERROR expected, eCashShopCategoryType category, int id, int pieces = 1)
        {
            // What is pressed twice at once counts once.
            if ((category, id).Equals(last)) await Task.Delay(400);
            last = (category, id);
            // Category and id stand on both sides so that a failure names the purchase.
            Assert.Equal((expected, category, id), ((await me.Field.ItemShopBuyItem(category, id, pieces)).ret__, category, id));
        }
        int Cash() => (int)me.Records.GetCostType(eCostType.Cash);

        await Buy(SUCCESS, CostShop, Shelf.Pearls);
        await Buy(SUCCESS, CostShop, Shelf.Pearls);
        // The third on one day is refused, so the limit is two; for the weekly goods below it is
        // one.
        await Buy(TBL.Shop.PurchaseLimits.RefusalOf(eShopPurchaseLimitType.CharacterDay), CostShop, Shelf.Pearls);
        await Buy(SUCCESS, CostShop, Shelf.Weekly);
        await Buy(TBL.Shop.PurchaseLimits.RefusalOf(eShopPurchaseLimitType.ServerWeek), CostShop, Shelf.Weekly);
        // Audit shows that a purse starts without cash, so the 50 comes from the weekly goods. The
        // refused purchases have added nothing.
        Assert.Equal((2 * Shelf.PearlsOfOne + 50, 8L, 60), (Cash(), me.Records.GetCostType(eCostType.ShopMileage), me.Records.vipInfo.point));

        await Buy(SUCCESS, ConsumeItemShop, Shelf.Snacks, 3);
        await Buy(FAILURE, ConsumeItemShop, Shelf.Snacks, 31);
        await Buy(FAILURE, ConsumeItemShop, Shelf.Snacks, -1);
        await Buy(FAILURE, CostShop, Shelf.Snacks + 90);
        // Summed over the stacks, as the snacks may lie in several. Only the purchase of 3 counts:
        // 31, -1 and the unknown product were refused whole.
        Assert.Equal(3 * Shelf.SnacksOfOne, me.Records.consume_inventory.Where(static item => item.item_id == Goods.Snack).Sum(static item => item.count));

        await Buy(SUCCESS, PackageShop, Shelf.Parcel);
        // The parcel comes as a letter, not into the bag, and may arrive after the answer to the
        // purchase.
        await Until.True(() => me.Mails.mail_list.Count > 0);
        // One more thing than the rings lies in the letter. Audit counts only what is of the kind
        // Item and therefore expects the rings alone.
        Assert.Equal(1 + Shelf.RingsOfParcel, Assert.Single(me.Mails.mail_list).count.Sum());
        await Buy(SUCCESS, GachaShop, Shelf.Sweep);
        Assert.Equal(10, me.Records.consume_inventory.Where(static item => item.item_id == SmallWorld.Potion).Sum(static item => item.count));
        await Buy(SUCCESS, GachaShop, Shelf.Baskets);
        await Buy(SUCCESS, MileageShop, Shelf.Stamped);
        await Buy(SUCCESS, MileageShop, Shelf.Stamped);
        // The mileage collected so far pays for two stamped goods and not for a third.
        await Buy(NOT_ENOUGH_RESOURCE, MileageShop, Shelf.Stamped);
        Assert.Equal(13, me.Records.guardianList.Count);

        await Buy(FAILURE, MonthlyAmountShop, Shelf.Withdrawn);
        // Who has never bought the breakfast gets the same answer as one whose days are over.
        Assert.Equal(SHOP_MONTHLY_AMOUNT_EXPIRE_DATE, (await me.Field.RequestMonthlyAmountItem(Shelf.Breakfast)).ret__);
        await Buy(SUCCESS, MonthlyAmountShop, Shelf.Breakfast);
        // Taken after the purchase, so that the sum below measures the daily shares alone.
        var before = Cash();
        // The clock moves after each body, so the first share is claimed on the day of the
        // purchase and the last on day Days - 1. When the loop ends, Days whole days have passed
        // and the breakfast has run out, which is why it can be bought again below.
        for (var day = 0; day < Shelf.Days; day++, await service.Advance(TimeSpan.FromDays(1)))
        {
            await Buy(StillRuns, MonthlyAmountShop, Shelf.Breakfast);
            Assert.Equal(SUCCESS, (await me.Field.RequestMonthlyAmountItem(Shelf.Breakfast)).ret__);
            // The second claim of a day is refused, and the sum after the loop proves that it paid
            // nothing.
            Assert.Equal(SHOP_ALREADY_PROVIDE_MONTHLY_AMOUNT_ITEM, (await me.Field.RequestMonthlyAmountItem(Shelf.Breakfast)).ret__);
        }
        Assert.Equal(before + Shelf.Days * Shelf.PearlsOfOneDay, Cash());
        Assert.Equal(SHOP_MONTHLY_AMOUNT_EXPIRE_DATE, (await me.Field.RequestMonthlyAmountItem(Shelf.Breakfast)).ret__);
        await Buy(SUCCESS, MonthlyAmountShop, Shelf.Breakfast);

        // Another day, and another week.
        await Buy(SUCCESS, CostShop, Shelf.Pearls);
        // Succeeds because the loop has led into another week; the same purchase right after it is
        // refused again.
        await Buy(SUCCESS, CostShop, Shelf.Weekly);
        await Buy(TBL.Shop.PurchaseLimits.RefusalOf(eShopPurchaseLimitType.ServerWeek), CostShop, Shelf.Weekly);
        Assert.Equal((1, 120), (me.Records.vipInfo.level, me.Records.vipInfo.point));
    });

    [Fact]
    public void A_share_that_was_paid_for_waits_for_room_in_the_purse() => DispatchLoop.Run(async () =>
    {
        // The purse takes 1000000 cash and no more. With that much in it a share is refused; after
        // exactly one share is taken out, the claim succeeds and the purse is full again. The
        // refused claim must therefore not count as the share of the day.
        using var service = new ServiceProcess(_data);
        using var me = await TestClient.Play(service, "a", Shelf.Customer);
        await me.Enter(SmallWorld.Town);
        Assert.Equal(SUCCESS, (await me.Field.ItemShopBuyItem(MonthlyAmountShop, Shelf.Breakfast, 1)).ret__);
        await service.Ask($"money/{me.Records.name}/Cash/1000000");
        Assert.Equal(ITEM_USE_OVERFLOW_COST, (await me.Field.RequestMonthlyAmountItem(Shelf.Breakfast)).ret__);
        await service.Ask($"money/{me.Records.name}/Cash/-{Shelf.PearlsOfOneDay}");
        Assert.Equal(SUCCESS, (await me.Field.RequestMonthlyAmountItem(Shelf.Breakfast)).ret__);
        Assert.Equal(1000000, me.Records.GetCostType(eCostType.Cash));
    });

    [Fact]
    public void Vip_levels_pay_once_each_and_in_order() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var me = await TestClient.Play(service, "master", Shelf.Customer);
        await me.Enter(SmallWorld.Town);
        (eSERVER_ERROR Expected, byte Level)[] cases = [(VIP_REWARD_INVALID_VIP_LEVEL, 1), (VIP_REWARD_INVALID_VIP_LEVEL, 9), (SUCCESS, 0), (VIP_REWARD_ALREADY_RECEIPTED, 0), (VIP_REWARD_INVALID_VIP_LEVEL, 1)];
        // The cases build on each other: level 0 pays once, the second claim finds it taken, and
        // level 1 stays refused as he has not reached it.
        foreach (var (expected, level) in cases) Assert.Equal((level, expected), (level, (await me.Field.VIPLevelReward(level)).ret__));
        // One gold above the purse he began with: only the single success has paid.
        Assert.Equal(Shelf.Purse + 1, me.Records.GetCostType(eCostType.Gold));
    });

    [Fact]
    public void Letters_cost_postage_and_are_refused_for_a_reason() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var me = await TestClient.Play(service, "a", Shelf.Customer);
        using var friend = await TestClient.Play(service, "b", Shelf.Customer);
        await me.Enter(SmallWorld.Town);
        await friend.Enter(SmallWorld.Town);
        (eSERVER_ERROR Expected, string To, string Text, eCostType Type, int Value)[] cases =
        [
            (SEND_MAIL_COST_NO_TARGET, "Nobody", "", eCostType.Gold, 0), (SEND_MAIL_COST_NO_SELF, "Hero a", "", eCostType.Gold, 0),
            (SEND_MAIL_COST_NO_PERMIT_COST_TYPE, "Hero b", "", eCostType.Cash, 1), (SEND_MAIL_COST_OVERRFLOW, "Hero b", "", eCostType.Gold, -1),
            (SEND_MAIL_COST_OVERRFLOW, "Hero b", "", eCostType.Gold, SmallWorld.MostInLetter + 1), (SEND_MAIL_COST_OVERRFLOW_MESSAGE, "Hero b", new string('x', 201), eCostType.Gold, 0),
            (SUCCESS, "Hero b", "Tea?", eCostType.Gold, 40),
        ];
        // The name of the addressee is compared along with the answer, to show which case failed.
        foreach (var (expected, to, text, type, value) in cases) Assert.Equal((expected, to), ((await me.Field.SendMailCost(to, "", text, type, value)).ret__, to));
        // Only the 40 gold that he put in are gone: the six refused letters cost nothing, and the
        // seventh nothing beyond its content.
        Assert.Equal(Shelf.Purse - 40, me.Records.GetCostType(eCostType.Gold));
        await Until.True(() => friend.Mails.mail_list.Count > 0);
        var letter = Assert.Single(friend.Mails.mail_list);
        Assert.Equal(("Hero a", "Tea?", 40), (letter.sender_character_name, letter.message, letter.count[0]));
        Assert.Equal(SUCCESS, (await friend.Field.MailRewardList([letter.mail_uid])).ret__);
        // A claimed letter cannot be claimed again, and the purse checked below has grown by 40
        // only once.
        Assert.Equal(NO_HAVE_MAIL, (await friend.Field.MailRewardList([letter.mail_uid])).ret__);
        Assert.Equal(Shelf.Purse + 40, friend.Records.GetCostType(eCostType.Gold));
    });

    [Fact]
    public void After_a_thousand_purchases_claims_and_cut_connections_bags_purses_letters_and_limits_agree() => DispatchLoop.Run(async () =>
    {
        // Together 3 * 350 = 1050 wishes, refused ones included, so fewer purchases than that.
        const int Rounds = 3, PurchasesOfARound = 350;
        var customers = Enumerable.Range(0, 5).Select(static number => new Customer($"c{number}")).ToArray();
        for (var round = 0; round < Rounds; round++)
        {
            // Always the same day, so that what counts for a day counts once.
            using (var service = await Task.Run(() => new ServiceProcess(_data, "--now", "2031-05-12T08:00:00")))
            {
                var play = Task.WhenAll(customers.Select(customer => customer.Shop(service)));
                // The customers keep their counters between rounds, so the goal is set from the
                // present sum. If all of them have stopped early, the wait ends, too, and awaiting
                // play shows why.
                for (var enough = Asked() + PurchasesOfARound; Asked() < enough && !play.IsCompleted;) await Task.Delay(5);
                // Must come before awaiting play, since the customers stop only when the service
                // has ended.
                service.Kill();
                await play;
            }
            // Opened after the service is disposed and closed before the next round starts one on
            // the same folder. Purchases add up over the rounds, so each audit covers all rounds
            // so far.
            await using var store = Store.Open(_data)!;
            var characters = new Accounts(store).Characters.ToArray();
            foreach (var character in characters) Audit(character);
            // The audit would also pass for customers who own nothing, so at least one must hold
            // something from a claimed parcel.
            Assert.Contains(characters, static character => character.Tables.inventory.Count > 0);
            // Money only changes hands: what is in no purse lies in a letter.
            Assert.Equal(characters.Sum(Unspent), characters.Sum(static character => character.Tables.GetCostType(eCostType.Gold) + Sent(character, eMailRewardType.Cost)));
        }
        // Keeps the test from passing when nearly everything was refused.
        Assert.True(customers.Sum(static customer => customer.Done) > 50, "The customers bought too little.");

        int Asked() => customers.Sum(static customer => customer.Asked);
    });

    [Fact]
    public void Whoever_presses_on_and_on_draws_on_and_on_and_only_the_second_press_is_left_out() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var me = await TestClient.Play(service, "a", Shelf.Customer);
        await me.Enter(SmallWorld.Town);
        // ToArray sends all five before the first answer is awaited; a lazy sequence would send
        // each only after the answer to the last.
        var presses = Enumerable.Range(0, 5).Select(_ => me.Field.ItemShopBuyItem(GachaShop, Shelf.Sweep, 1)).ToArray();
        var answers = new List<eSERVER_ERROR>();
        foreach (var press in presses) answers.Add((await press).ret__);
        // The ignored press does not hold back the third, though that follows it at once: five
        // presses make four draws.
        Assert.Equal([SUCCESS, FAILURE_IGNORE, SUCCESS, SUCCESS, SUCCESS], answers);
    });

    /// <summary>
    /// Reads the count kept for the purchase limits. It is a total only as long as no limit has
    /// started anew.
    /// </summary>
    private static int Bought(Character customer, eCashShopCategoryType category, int id) => customer.Tables.GetPurchaseLimitCount(category, id);

    /// <summary>
    /// Kinds and amounts are parallel lists, paired by place. The sum covers letters still in the
    /// list, so a claimed one has to leave it, or Audit would count its rings twice.
    /// </summary>
    private static int Sent(Character customer, eMailRewardType kind) =>
        customer.Mails.mail_list.Sum(letter => letter.reward_type.Zip(letter.count).Where(thing => thing.First == kind).Sum(static thing => thing.Second));

    /// <summary>
    /// The gold left after purchases, before letters: one sweep and one parcel make Purse - 1 - 2.
    /// Gold sent to others is not taken off, so it fits the purses only when summed over all
    /// characters. Room for the bag is paid from another purse and is missing here.
    /// </summary>
    private static long Unspent(Character customer) => Shelf.Purse - customer.Tables.monthly_amount_list.Count
        - Bought(customer, CostShop, Shelf.Pearls) * Shelf.PearlPrice - Bought(customer, ConsumeItemShop, Shelf.Snacks) * Shelf.SnackPrice
        - Bought(customer, GachaShop, Shelf.Sweep) - 2 * Bought(customer, GachaShop, Shelf.Baskets) - 2 * Bought(customer, PackageShop, Shelf.Parcel);

    /// <summary>Everything that was bought is there, once.</summary>
    private static void Audit(Character customer)
    {
        var tables = customer.Tables;
        var pearls = Bought(customer, CostShop, Shelf.Pearls);
        Assert.InRange(pearls, 0, 2);
        Assert.InRange(tables.monthly_amount_list.Count, 0, 1);
        // A share has been paid if the last one is not older than the purchase. With one breakfast
        // at most and a clock that stays on one day, this gives 0 or 1.
        var daysPaid = tables.monthly_amount_list.Count(static held => held.last_provide_date >= held.purchase_date);
        // Two pearls and a claimed breakfast, for example, make 2 * PearlsOfOne + PearlsOfOneDay;
        // anything else means that a purchase was lost or paid twice.
        Assert.Equal(pearls * Shelf.PearlsOfOne + daysPaid * Shelf.PearlsOfOneDay, tables.GetCostType(eCostType.Cash));
        Assert.Equal(Bought(customer, ConsumeItemShop, Shelf.Snacks) * Shelf.SnacksOfOne, Held(Goods.Snack));
        Assert.Equal(Bought(customer, GachaShop, Shelf.Sweep) * Shelf.FindsOfSweep, Held(SmallWorld.Potion));
        Assert.Equal(Bought(customer, GachaShop, Shelf.Baskets) * Shelf.GuardiansOfBaskets, tables.guardianList.Count);
        // Rings lie either in the bag or in a letter. With two parcels and one of them claimed,
        // each side holds RingsOfParcel.
        Assert.Equal(Bought(customer, PackageShop, Shelf.Parcel) * Shelf.RingsOfParcel, tables.inventory.Count + Sent(customer, eMailRewardType.Item));
        var rooms = tables.character.inventory_expansion_count;
        // Each extension costs one Step and gives two places: after three, 3 * Step are gone and
        // the bag holds SmallBag + 6.
        Assert.Equal(Shelf.PurseForRoom - rooms * Goods.Step, tables.GetCostType(eCostType.BonusCash));
        Assert.InRange(tables.UsedRoom, 0, Goods.SmallBag + 2 * rooms);

        int Held(int id) => tables.consume_inventory.Where(item => item.item_id == id).Sum(static item => item.count);
    }
}
