/*
 * Plays clients against a service process with the shipped content and checks two books: the items
 * that a character has held, and the bosses that it has beaten. The tests act through the field
 * proxy and then compare the service's answers with the client's Records, which must have followed
 * each change. Rewards arrive as pushes besides the answers, so the first test gathers them in a
 * list. Each test has a data directory of its own, which Dispose deletes after the test.
 */
using DB.game;
using MultiGame;
using OutGame;
using static Shared.eSERVER_ERROR;

namespace Service.Tests;

/// <summary>The books of finds and victories, with the collections and bosses that are shipped.</summary>
public sealed class BookTests : IDisposable
{
    private const int Belfry = 201, Sexton = 2010;

    /// <summary>What a Varnoth arrives with, and a collection of five that begins with a sword.</summary>
    private const int FirstThings = 101, Saltpans = 102, Sword = 1010112, SwordOfAnother = 1020112, Plate = 1010212, Belt = 1000301, Gloves = 1000401, Shoes = 1000501;

    /// <summary>
    /// Three levels above the build output, so the tests read the content folder of the project
    /// itself.
    /// </summary>
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void What_one_has_held_is_written_down_and_pays_once() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var me = await TestClient.Play(service, "master");
        await me.Enter(me.Records.recent_play_zone.zone_id);
        var shown = new List<RewardInfo>();
        // Subscribed before the first claim, so that the number of pushes shows how often
        // something was really paid.
        me.FieldPushes.OnDropReward_Callback__ += (_, _, reward, _) => shown.Add(reward);
        // Two of the five places are marked on arrival, from the things that the character starts
        // with.
        Assert.Equal([true, true, false, false, false], Held(FirstThings)!.item_clear);
        Assert.Null(Held(Saltpans));

        // The sword of another class opens no page: the collection stays unknown until the
        // character's own sword comes.
        await me.Field.CheatAsync(eCheatType.GetItem, $"{SwordOfAnother}");
        Assert.Null(Held(Saltpans));
        await me.Field.CheatAsync(eCheatType.GetItem, $"{Sword}");
        // The sword is sold before the page is read, so its mark must stay when the item has left
        // the bag.
        Assert.Equal(SUCCESS, (await me.Field.EquipmentItemSell([me.Records.inventory.Find(static item => item.item_id == Sword)!.item_uid])).ret__);
        Assert.Equal([true, false, false, false, false], Held(Saltpans)!.item_clear);

        (Shared.eSERVER_ERROR Expected, int Collection, int Place)[] claims =
        [
            (SUCCESS, Saltpans, 0), (ALREADY_REWARD_ITEM_DICTIONARY_REWARDED, Saltpans, 0), (NO_REWARD_ITEM_DICTIONARY_NO_OBTAIN, Saltpans, 1),
            (NO_REWARD_ITEM_DICTIONARY_NO_OBTAIN, Saltpans, -1), (NO_REWARD_ITEM_DICTIONARY_NO_OBTAIN, Saltpans, 5), (NO_EXIST_ITEM_DICTIONARY_DATA, 9, 0),
        ];
        // The order matters: the first claim pays place 0 and so makes the second a repetition.
        // Place 1 was not held yet, -1 and 5 lie outside the five places and get the same answer,
        // and there is no collection 9. Collection and place stand in the tuple only so that a
        // failure names its claim.
        foreach (var (expected, collection, place) in claims) Assert.Equal((expected, collection, place), ((await me.Field.ItemDictionaryReward(collection, place)).ret__, collection, place));
        Assert.Equal(eRewardReasonType.ItemDictionary, Assert.Single(shown).rewardType);
        // The reward for the whole needs all five places, and only the sword's is marked so far.
        Assert.Equal(NO_REWARD_ITEM_DICTIONARY_NO_OBTAIN, (await me.Field.ItemDictionaryGroupReward(Saltpans)).ret__);

        // These four fill the other places; the sword counts although it is sold.
        foreach (var item in (int[])[Plate, Belt, Gloves, Shoes]) await me.Field.CheatAsync(eCheatType.GetItem, $"{item}");
        Assert.Equal(SUCCESS, (await me.Field.ItemDictionaryGroupReward(Saltpans)).ret__);
        Assert.Equal(ALREADY_REWARD_ITEM_DICTIONARY_REWARDED, (await me.Field.ItemDictionaryGroupReward(Saltpans)).ret__);

        // Emptied so that Single below sees nothing but the push of the claim for everything.
        shown.Clear();
        var gold = me.Records.GetCostType(eCostType.Gold);
        Assert.Equal(SUCCESS, (await me.Field.ItemDictionaryRewardAll()).ret__);
        Assert.Equal(ALREADY_REWARD_ITEM_DICTIONARY_REWARDED, (await me.Field.ItemDictionaryRewardAll()).ret__);
        // All remaining rewards come in one push. Its gold entries, added to the gold before the
        // claim, must give the gold that the client now has.
        var paid = Assert.Single(shown).costList.Where(static cost => cost.type == eCostType.Gold).Sum(static cost => cost.value);
        Assert.Equal(gold + paid, me.Records.GetCostType(eCostType.Gold));
        // Place by place, what was held is also paid, and nothing else is.
        Assert.All(me.Records.item_dictionary, static held => Assert.Equal(held.item_clear, held.item_reward));

        t_item_dictionary? Held(int collection) => me.Records.item_dictionary.Find(held => held.id == collection);
    });

    /// <summary>Among the first rewards is a stone that nobody has held before, and for which a full bag has no place.</summary>
    [Fact]
    public void Who_claims_all_leaves_nothing_behind_but_what_has_no_room() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var me = await TestClient.Play(service, "master");
        await me.Enter(me.Records.recent_play_zone.zone_id);
        // Fills the bag: belts are added until the service refuses one.
        while ((await me.Field.CheatAsync(eCheatType.GetItem, $"{Belt}")).ret__ == SUCCESS) { }
        Assert.Equal(SUCCESS, (await me.Field.ItemDictionaryRewardAll()).ret__);
        // The first claim succeeds with whatever fits. The second finds only rewards without room,
        // so it reports the full bag instead of saying that all is paid.
        Assert.Equal(INVENTORY_FULL, (await me.Field.ItemDictionaryRewardAll()).ret__);
        // Selling every belt makes room, and the next claim pays what was left over.
        Assert.Equal(SUCCESS, (await me.Field.EquipmentItemSell([.. me.Records.inventory.FindAll(static item => item.item_id == Belt).Select(static item => item.item_uid)])).ret__);
        Assert.Equal(SUCCESS, (await me.Field.ItemDictionaryRewardAll()).ret__);
        Assert.DoesNotContain(me.Records.item_dictionary, static held => held.isGetRewards);
    });

    [Fact]
    public void Victories_count_by_difficulty_and_pay_step_by_step() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "30");
        using var me = await TestClient.Play(service, "master");
        await me.Enter((await me.Lobby.CreateSingleDungeonChannel(Belfry)).out_client_prx);
        await new Delver(me).Fight(service);
        // Book gives the kills at normal and hard, then the last paid step of each, where -1 means
        // none. A missing page would give four zeros, which differs from an unpaid one.
        Assert.Equal((1, 0, -1, -1), Book());
        (bool IsHard, int Step)[] refused = [(false, 1), (false, -1), (true, 0)];
        // One normal victory opens normal step 0 only: neither a later step, nor a negative one,
        // nor the hard side may pay.
        foreach (var (isHard, step) in refused) Assert.NotEqual(SUCCESS, (await me.Field.BossDictionaryReward(Sexton, isHard, step)).ret__);
        Assert.Equal(SUCCESS, (await me.Field.BossDictionaryReward(Sexton, false, 0)).ret__);
        Assert.NotEqual(SUCCESS, (await me.Field.BossDictionaryReward(Sexton, false, 0)).ret__);
        Assert.Equal((1, 0, 0, -1), Book());
        await me.Field.LeaveAsync();

        // Level 1 is the hard run. Its victory raises the second count from 0 to 1 and leaves the
        // normal count and the paid normal step as they were.
        await me.Enter((await Band.Begin(Belfry, level: 1, me))[me]);
        await new Delver(me).Fight(service);
        Assert.Equal((1, 1, 0, -1), Book());
        Assert.Equal(SUCCESS, (await me.Field.BossDictionaryReward(Sexton, true, 0)).ret__);

        (int, int, int, int) Book() => me.Records.boss_dictionary.Find(static held => held.id == Sexton) is { } held ? (held.kill_amount[0], held.kill_amount[1], held.reward_level[0], held.reward_level[1]) : default;
    });
}
