/*
 * Tests potions and tonics by drinking them through ItemUse and reading the answers, the pushes
 * and the client's own records. Play starts a service, brings a game master into the arena and
 * hands both to the test body. The body fills the bag by cheat with Get, drinks with Drink and
 * changes zone with BuffsIn to see which buffs came along. Service.Advance moves time on, so no
 * test has to sit through a rest or a buff.
 */
using MultiGame;
using OutGame;

namespace Service.Tests.Items;

public sealed class DrinkingTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void A_health_potion_heals_and_then_has_to_rest() => Play(async (service, me) =>
    {
        var healed = new List<float>();
        me.FieldPushes.CharacterHeal_Callback__ += (_, _, kind, _, amount, _, _) =>
        {
            if (kind == Shared.eHealType.Potion) healed.Add(amount);
        };
        await Get(me, Drinks.Broth, Drinks.Broth);
        // Health is halved first so that the potion has something to restore.
        await me.Field.CheatAsync(eCheatType.PercentHP, "50");
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Drink(me, Drinks.Broth));
        Assert.Equal(eSERVER_ERROR.ITEM_BUFF_FAILURE_1_1, await Drink(me, Drinks.Broth));
        // Of two potions one was drunk. The refused request must not use up the other.
        Assert.Equal(1, Count(me, Drinks.Broth));
        await service.Advance(TimeSpan.FromSeconds(8));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Drink(me, Drinks.Broth));
        await Until.True(() => healed.Count == 2);
        Assert.Equal([50, 50], healed);
    });

    [Fact]
    public void A_tonic_works_with_one_other_kind_but_gives_way_to_a_stronger_one_and_rests_when_it_is_over() => Play(async (service, me) =>
    {
        // Two plain tonics are needed: one is drunk now, the other is refused at 61 seconds and
        // drunk at 65.
        await Get(me, Drinks.Tonic, Drinks.StrongTonic, Drinks.OtherTonic, Drinks.ThirdTonic, Drinks.Tonic);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Drink(me, Drinks.OtherTonic));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Drink(me, Drinks.Tonic));
        // Two kinds are already at work, so a third is refused.
        Assert.Equal(eSERVER_ERROR.ITEM_BUFF_FAILURE_1_5, await Drink(me, Drinks.ThirdTonic));
        var hasEnded = false;
        // An end time of DateTime.MinValue in the push marks a buff that is over, here the plain
        // tonic that gives way to the stronger one.
        me.FieldPushes.OnStatBuff_Callback__ += (_, buff, _) => hasEnded |= buff.endTime == DateTime.MinValue;
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Drink(me, Drinks.StrongTonic));
        await Until.True(() => hasEnded);
        await me.Field.CheatAsync(eCheatType.PercentHP, "100");
        // The plain tonic's buff is 11, as the test on death shows. It is missing here because the
        // stronger one replaced it, while the other kind stayed.
        Assert.Equal([13, 12], await BuffsIn(me, SmallWorld.Town));
        // The health that one of them gives comes along, whatever else was drunk before.
        Assert.Equal((1000, 1000), ((int)me.Me.HealthPoint, (int)me.Me.MaxHealthPoint));
        await service.Advance(TimeSpan.FromSeconds(61));
        Assert.Equal(eSERVER_ERROR.ITEM_BUFF_FAILURE_1_1, await Drink(me, Drinks.Tonic));
        await service.Advance(TimeSpan.FromSeconds(4));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Drink(me, Drinks.Tonic));
    });

    [Fact]
    public void What_one_drank_outlasts_death_and_gates_but_not_its_time() => Play(async (service, me) =>
    {
        await Get(me, Drinks.Tonic, Drinks.Tonic);
        await Drink(me, Drinks.Tonic);
        var (ended, fallen) = (0, false);
        me.FieldPushes.OnStatBuff_Callback__ += (_, buff, _) => ended += buff.endTime == DateTime.MinValue ? 1 : 0;
        me.FieldPushes.CharacterDeath_Callback__ += (who, _, _) => fallen |= who == me.Me.networkSceneID;
        // No blow is struck: moving to x = 90 is what brings on the death push awaited next.
        me.Field.Transform(new TransformInfo(me.Me.networkSceneID, new(90, 0, 2), default, 0));
        await Until.True(() => fallen);
        Assert.Equal(eSERVER_ERROR.ITEM_BUFF_FAILURE_2_1, await Drink(me, Drinks.Tonic));
        // Neither the death nor the refused drink may have ended the running buff.
        Assert.Equal(0, ended);
        Assert.Equal([11], await BuffsIn(me, SmallWorld.Town));
        Assert.Equal(750, (int)me.Me.MaxHealthPoint);
        await service.Advance(TimeSpan.FromSeconds(61));
        Assert.Empty(await BuffsIn(me, SmallWorld.Field));
    });

    private static async Task<List<int>> BuffsIn(TestClient me, int zone)
    {
        await me.Enter(zone);
        return me.Me.statBuffList.ConvertAll(static buff => buff.buffId);
    }

    private static async Task Get(TestClient me, params int[] items)
    {
        foreach (var item in items) Assert.Equal(eSERVER_ERROR.SUCCESS, (await me.Field.CheatAsync(eCheatType.GetItem, $"{item}")).ret__);
    }

    /// <summary>
    /// Takes one from the first stack of that item. The item must be in the bag, or the lookup
    /// throws before anything is sent.
    /// </summary>
    private static async Task<eSERVER_ERROR> Drink(TestClient me, int item) =>
        (await me.Field.ItemUse(new ItemUIDInfo { item_uid = me.Records.consume_inventory.Find(stack => stack.item_id == item)!.item_uid, item_count = 1 })).ret__;

    private static int Count(TestClient me, int item) => me.Records.consume_inventory.Where(stack => stack.item_id == item).Sum(static stack => stack.count);

    private void Play(Func<ServiceProcess, TestClient, Task> play) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var me = await TestClient.Play(service, "master");
        await me.Enter(Arena.Zone);
        await play(service, me);
    });
}
