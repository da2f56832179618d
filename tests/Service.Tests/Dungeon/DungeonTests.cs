/*
 * Plays the shipped dungeons against a real service process, alone or as a party, and checks
 * clears, rewards, defeat, revival prices and entry rules. WalkIn opens a dungeon, enters it and
 * puts a Delver on the client, which notes in Seen and End what the service tells and drives the
 * fight. Tests move time with Advance and force situations with Ask. Handlers on FieldPushes have
 * to be attached after entering, because entering replaces that servant.
 */
using LevelDesign;
using MultiGame;
using OutGame;
using Shared;

namespace Service.Tests;

/// <summary>The shipped dungeons, from their gates to what they pay.</summary>
public sealed class DungeonTests : IDisposable
{
    private const int Belfry = 201, Story = 203;

    /// <summary>The highest level that has numbers of its own: whoever has it needs few blows.</summary>
    private const string Grown = "30";

    /// <summary>
    /// From the usual output folder bin/configuration/framework, three steps up lead to the
    /// project's folder, where the content has to lie.
    /// </summary>
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Theory]
    [InlineData(Belfry)]
    [InlineData(204)]
    [InlineData(205)]
    public void A_dungeon_is_won_alone(int dungeon) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", Grown);
        using var hero = await TestClient.Play(service, "master");
        var delver = await WalkIn(hero, dungeon);
        await delver.Fight(service, () => delver.Seen.Contains("cleared 2"));
        // The boss has the danger of the place on its side, too.
        var before = delver.Seen.Count;
        // What was seen earlier is skipped, so that a danger from a former fight does not end the
        // wait.
        await delver.Wait(service, () => delver.Seen.Skip(before).Contains("danger"));
        await delver.Fight(service);
        // "cleared 1" has nine characters, so the length keeps groups of one digit and drops such
        // as "cleared 10". The order of the rest is checked, too.
        Assert.Equal(["cleared 1", "cleared 2", "cleared 3"], delver.Seen.Where(static seen => seen.StartsWith("cleared", StringComparison.Ordinal) && seen.Length < 10));
        Assert.Contains("warp", delver.Seen);
        Assert.DoesNotContain("drop", delver.Seen);

        var end = delver.End!;
        Assert.Equal((eGameResult.GameResult_Win, 1), (end.result, end.out_game_result_stat.Count));
        // The order counts as well: the reward for the clear comes first, then the one for the
        // first time.
        Assert.Equal([eRewardReasonType.DungeonClear, eRewardReasonType.DungeonFirstClear], end.out_reward_info_list.Select(static reward => reward.rewardType));
        Assert.True(end.out_game_result_stat[0].TotalDamage > 0);
        var record = hero.Records.dungeon.Find(record => record.id == dungeon)!;
        Assert.Equal((1, true), (record.GetValidEntryCount(0), record.is_first_reward));
        await hero.Field.LeaveAsync();
    });

    /// <summary>Its teller takes back some of those whom he has brought: the way goes on without them.</summary>
    [Fact]
    public void A_story_is_told_to_its_end() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", Grown, "--quest", "108");
        using var hero = await TestClient.Play(service, "master");
        var teller = await WalkIn(hero, Story);
        var told = new List<int>();
        // Operations that are not thumbnail conversations add an empty list, that is, nothing.
        hero.FieldPushes.OnLevelDesignOperate_Callback__ += (operation, _) => told.AddRange(operation is LDOperateThumbnailConversation speech ? [speech._thumbnailConversationID] : []);
        // Fighting starts only when all six are there.
        await teller.Wait(service, () => teller.Enemies == 6);
        await teller.Fight(service);
        Assert.Equal(Enumerable.Range(1, 7).Select(static group => $"cleared {group}"), teller.Seen.Where(static seen => seen.StartsWith("cleared", StringComparison.Ordinal) && seen.Length < 10));
        // Sorted before comparing: 20301 to 20316 must each have been told exactly once, but in
        // what order they arrived is left open.
        Assert.Equal(Enumerable.Range(20301, 16), told.Order());
        Assert.Equal((eGameResult.GameResult_Win, 1), (teller.End!.result, teller.End.out_game_result_stat.Count));
        await hero.Field.LeaveAsync();
    });

    [Fact]
    public void Only_the_first_runs_of_a_day_pay_much() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", Grown);
        using var hero = await TestClient.Play(service, "master");
        var first = await Win();
        // A run that was not won is none.
        await WalkIn(hero, Belfry);
        await hero.Field.LeaveAsync();
        // Two more wins make three with the first. The run that was left in between must not raise
        // the count that is checked next.
        for (var run = 1; run < 3; run++) await Win();
        Assert.Equal(3, hero.Records.dungeon[0].GetValidEntryCount(0));
        var fourth = await Win();
        // The first win carries the reward for the first clear on top, the fourth only the one for
        // the clear.
        Assert.Equal((2, 1), (first.Count, fourth.Count));
        // The fourth still pays something, but at most a third, rounded down: if the first brought
        // 100 gold, 33 is the most.
        Assert.InRange(Gold(fourth), 1, Gold(first) / 3);

        // Leaves the dungeon after the fight, so that the next run starts from outside.
        async Task<List<RewardInfo>> Win()
        {
            var delver = await WalkIn(hero, Belfry);
            await delver.Fight(service);
            await hero.Field.LeaveAsync();
            return delver.End!.out_reward_info_list;
        }

        // Only the reward for the clear is counted. The extra one of the first win would otherwise
        // distort the comparison.
        static long Gold(List<RewardInfo> rewards) => rewards[0].costList.Sum(static cost => (long)cost.value);
    });

    [Fact]
    public void When_all_lie_it_is_lost_and_nobody_is_paid() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "8");
        using var hero = await TestClient.Play(service, "a");
        var delver = await WalkIn(hero, Belfry);
        var fell = false;
        // Once true it stays true; the death of somebody else does not change it.
        hero.FieldPushes.CharacterDeath_Callback__ += (id, _, _) => fell |= id == hero.Me.networkSceneID;
        hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = new(0, 0, -9) });
        // Weakened again every 50 milliseconds until he falls. After a minute of real time the
        // loop gives up, and the assertion below fails instead of the test hanging.
        for (var start = DateTime.UtcNow; !fell && DateTime.UtcNow - start < TimeSpan.FromMinutes(1); await Task.Delay(50)) await service.Ask("weaken/Hero a");
        Assert.True(fell);
        await Until.True(() => delver.Seen.Contains("20"));
        // The countdown has just been seen at 20, so 21 seconds take it past zero.
        await service.Advance(TimeSpan.FromSeconds(21));
        await Until.True(() => delver.End != null);
        Assert.Equal((eGameResult.GameResult_Lose, 0), (delver.End!.result, delver.End.out_reward_info_list.Count));
        // The 0 of the countdown is the last thing seen but one: the end follows right after it.
        Assert.Equal("0", delver.Seen[^2]);
        // A lost run leaves no record, so it uses up no entry either.
        Assert.DoesNotContain(hero.Records.dungeon, static record => record.id == Belfry);
    });

    /// <summary>What is told in a field costs what the field around it does, as the button there says.</summary>
    [Theory]
    [InlineData(null, 5)]
    [InlineData(206, 5)]
    [InlineData(Story, 10)]
    public void Who_falls_in_a_story_pays_what_he_reads(int? story, int price) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", Grown);
        using var hero = await TestClient.Play(service, "a");
        await service.Ask("money/Hero a/BonusCash/100");
        // The money arrives with a push; going on at once could leave him without the means to get
        // up.
        await Until.True(() => hero.Records.GetCostType(eCostType.BonusCash) >= 100);
        await hero.Enter(1101);
        // A story is entered from within the zone. Without one he stays in the zone and pays its
        // 5, which story 206 asks as well, while 203 asks 10.
        if (story is { } dungeon) await hero.Enter((await hero.Lobby.CreateStoryDungeonChannel(dungeon, 0)).out_client_prx);
        var hasFallen = false;
        hero.FieldPushes.CharacterDeath_Callback__ += (who, _, _) => hasFallen |= who == hero.Me.networkSceneID;
        // Asked until the death is told, since nothing harms whoever has just come.
        for (; !hasFallen; await Task.Delay(20)) await service.Ask("fell/Hero a");
        var before = hero.Records.GetCostType(eCostType.BonusCash);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ReviveUseBonusCash()).ret__);
        // The answer can be here before the changed balance, so the price is worked out only once
        // the push has arrived.
        await Until.True(() => hero.Records.GetCostType(eCostType.BonusCash) < before);
        Assert.Equal(price, before - hero.Records.GetCostType(eCostType.BonusCash));
    });

    /// <summary>What the boss counts down to comes when it said so.</summary>
    [Fact]
    public void Who_falls_alone_and_gets_up_goes_on_with_the_same_fight() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", Grown);
        using var hero = await TestClient.Play(service, "master");
        await service.Ask("money/Hero master/BonusCash/1000");
        var delver = await WalkIn(hero, Belfry);
        var phases = new List<int>();
        // Attached after WalkIn, as entering has just put a new servant in place.
        hero.FieldPushes.AIPhaseChanged_Callback__ += (_, phase, _) => phases.Add(phase);
        await delver.Fight(service, () => delver.Seen.Contains("cleared 2"));
        await delver.Wait(service, () => delver.Enemies > 0);
        // Halving the boss brings on the phase whose countdown has to survive the fall.
        await service.Ask("halve/Hero master");
        await delver.Wait(service, () => phases.Count > 0);
        await service.Ask("fell/Hero master");
        // Twelve seconds pass while he lies there, in single steps so that the service can act in
        // each.
        for (var second = 0; second < 12; second++) await Pass();
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ReviveUseBonusCash()).ret__);
        await service.Ask("exhaust/Hero master");
        for (var second = 0; second < 12; second++)
        {
            // Back to full health before each second, so that he does not fall again and blur the
            // result.
            await hero.Field.CheatAsync(eCheatType.PercentHP, "100");
            await Pass();
        }
        // Exactly one change of phase: had the fight begun anew, there would be another or none.
        Assert.Equal([1], phases);
        await hero.Field.LeaveAsync();

        async Task Pass()
        {
            // The service's clock moves by a second, then 60 milliseconds of real time let the
            // pushes come in.
            await service.Advance(TimeSpan.FromSeconds(1));
            await Task.Delay(60);
        }
    });

    [Fact]
    public void Who_is_too_weak_is_not_let_in() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var hero = await TestClient.Play(service, "a");
        // Started without --level, so the new character has only its starting level.
        Assert.Equal(eSERVER_ERROR.NEED_LEVEL_UP, (await hero.Lobby.CreateSingleDungeonChannel(Belfry)).ret__);
    });

    /// <summary>One of a party never comes: the others begin without him.</summary>
    [Fact]
    public void A_party_does_not_wait_forever_and_is_paid_by_what_each_did() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", Grown);
        using var leader = await TestClient.Play(service, "master");
        using var guest = await TestClient.Play(service, "b");
        using var missing = await TestClient.Play(service, "c");
        var ways = await Band.Begin(Belfry, leader, guest, missing);
        await leader.Enter(ways[leader]);
        await guest.Enter(ways[guest]);
        var (first, second) = (new Delver(leader), new Delver(guest));
        // No monsters yet: the dungeon holds them back while somebody is still expected.
        Assert.Empty(leader.Objects.OfType<NetMonster>());
        await service.Advance(TimeSpan.FromMinutes(1));
        // Only the leader fights, which later decides who is paid as damage ranker. The guest just
        // waits to be told of the end.
        await first.Fight(service);
        await Until.True(() => second.End != null);
        // The statistics name those who came, in this order, and not the one who is missing.
        Assert.Equal([leader.Me.networkSceneID, guest.Me.networkSceneID], second.End!.out_game_result_stat.Select(static one => one.networkSceneId));
        Assert.Contains(first.End!.out_reward_info_list, static reward => reward.rewardType == eRewardReasonType.DungeonDamageRanker);
        Assert.DoesNotContain(second.End.out_reward_info_list, static reward => reward.rewardType == eRewardReasonType.DungeonDamageRanker);
        Assert.Empty(missing.Records.dungeon);
    });

    /// <summary>
    /// The Delver is made after Enter, so that it listens to the servant of the dungeon and not to
    /// that of the field before.
    /// </summary>
    private static async Task<Delver> WalkIn(TestClient hero, int dungeon)
    {
        var entered = await hero.Lobby.CreateSingleDungeonChannel(dungeon);
        Assert.Equal(eSERVER_ERROR.SUCCESS, entered.ret__);
        await hero.Enter(entered.out_client_prx);
        return new Delver(hero);
    }
}
