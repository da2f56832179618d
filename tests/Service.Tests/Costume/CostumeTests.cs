/*
 * Tries out the three ways in which costumes matter: drawing them for tickets, sewing them from
 * cloth and being rewarded for style. Each test plays a fresh character in the town and checks the
 * return code first, then the records that pushes keep up to date, so that a refusal is also seen
 * to cost nothing.
 */
using static Shared.eSERVER_ERROR;

namespace Service.Tests;

public sealed class CostumeTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Draws_take_tickets_and_bring_the_featured_costume_in_time() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", "2031-05-11T08:00:00");
        using var me = await TestClient.Play(service, "a", Rosa.Visitor);
        await me.Enter(SmallWorld.Town);
        (eSERVER_ERROR Expected, short Count, short Basket)[] refused =
            [(FAILURE, 0, Rosa.Basket), (FAILURE, -1, Rosa.Basket), (FAILURE, 11, Rosa.Basket), (FAILURE, 1, Rosa.Closed), (FAILURE, 1, Rosa.ForOthers), (FAILURE, 1, 99)];
        // Counts of 0, -1 and 11 are refused, as are baskets that are closed, for others or
        // unknown. Count and basket stand on both sides so that a failure names its case.
        foreach (var (expected, count, basket) in refused) Assert.Equal((expected, count, basket), ((await me.Field.BuyCostumeGacha(count, basket)).ret__, count, basket));
        Assert.Equal(Rosa.Tickets, Held(me, Rosa.Ticket));

        // A double press is one.
        var (press, again) = (me.Field.BuyCostumeGacha(10, Rosa.Basket), me.Field.BuyCostumeGacha(10, Rosa.Basket));
        // Both calls were under way before the first is awaited; otherwise they would not be a
        // double press.
        var first = await press;
        Assert.Equal((SUCCESS, 10, 0), (first.ret__, first.out_reward_info.consumeItems.Count, first.fixed_reward_info.costumeItems.Count));
        Assert.Equal(FAILURE_IGNORE, (await again).ret__);
        // Without this pause the next draw could be ignored as a repetition, too.
        await Task.Delay(400);
        var second = await me.Field.BuyCostumeGacha(10, Rosa.Basket);
        Assert.Equal(Rosa.CoatId, (int)Assert.Single(second.fixed_reward_info.costumeItems).item_id);
        Assert.Equal(Rosa.CoatId, (int)Assert.Single(me.Records.costume_inventory).item_id);
        // Of twenty draws, those before the certain one and that one itself no longer count. Were
        // CertainAfter 12, the 13th draw would bring the coat and 7 would be left.
        Assert.Equal(20 - Rosa.CertainAfter - 1, Assert.Single(me.Records.costume_gacha_fixed_count).count);
        Assert.Equal(Rosa.Tickets - 20, Held(me, Rosa.Ticket));
        // The bag is full: all of it waits in letters.
        await Until.True(() => me.Mails.mail_list.Sum(static letter => letter.count.Sum()) == 40);

        // One free draw a day: the second is refused, a day later there is another, and the
        // tickets stay untouched throughout.
        Assert.Equal(SUCCESS, (await me.Field.BuyCostumeGachaFree(Rosa.Basket)).ret__);
        Assert.Equal(FAILURE, (await me.Field.BuyCostumeGachaFree(Rosa.Basket)).ret__);
        await service.Advance(TimeSpan.FromDays(1));
        Assert.Equal(SUCCESS, (await me.Field.BuyCostumeGachaFree(Rosa.Basket)).ret__);
        Assert.Equal(Rosa.Tickets - 20, Held(me, Rosa.Ticket));
    });

    [Fact]
    public void A_costume_is_sewn_of_cloth_and_the_steps_of_style_pay_once_in_their_order() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var me = await TestClient.Play(service, "a", Rosa.Visitor);
        await me.Enter(SmallWorld.Town);
        // The unknown recipe is tried first, so its refusal cannot come from missing cloth.
        Assert.Equal((FAILURE, SUCCESS), ((await me.Field.MakeCostumeEquip(99)).ret__, (await me.Field.MakeCostumeEquip(Rosa.Recipe)).ret__));
        Assert.Equal((0, Rosa.CoatId), (Held(me, Rosa.Silk), (int)Assert.Single(me.Records.costume_inventory).item_id));
        await Task.Delay(400);
        // The pause before this lets the call be judged by the cloth that is used up and not as a
        // repetition.
        Assert.Equal(NOT_ENOUGH_RESOURCE, (await me.Field.MakeCostumeEquip(Rosa.Recipe)).ret__);

        (eSERVER_ERROR Expected, short Level)[] steps = [(INVALIDE_COSTUME_STYLE_LEVEL, 0), (INVALIDE_COSTUME_STYLE_LEVEL, 2), (SUCCESS, 1), (INVALIDE_COSTUME_STYLE_LEVEL, 1), (NEED_MORE_COSTUME_STYLE_EXP, 2), (INVALIDE_COSTUME_STYLE_LEVEL, 3)];
        // Only the next level can be claimed. From level 0, both 0 and 2 are refused and 1 pays;
        // then 1 is refused as already taken, 2 is next but lacks experience, and 3 would skip
        // one.
        foreach (var (expected, level) in steps) Assert.Equal((expected, level), ((await me.Field.StyleUpgradeReward(level)).ret__, level));
        // One success leaves level 1 and 30 gold; had a refused step paid as well, it would show
        // here.
        Assert.Equal((1, 30L), (me.Records.costume_style.style_level, me.Records.GetCostType(eCostType.Gold)));
    });

    /// <summary>
    /// An item may lie in several stacks, so they are summed; without any the result is 0.
    /// </summary>
    private static int Held(TestClient client, int item) => client.Records.consume_inventory.Where(stack => stack.item_id == item).Sum(static stack => stack.count);
}
