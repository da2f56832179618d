/*
 * Takes hired help into a dungeon and checks whom it follows, when it is beaten and when the
 * countdown for the fallen begins. Band.Begin hires it and returns a way in for each client. The
 * test then sends the help's moves and blows through the hero's own connection, and handlers on
 * FieldPushes note what comes back. Pass turns the service's clock until a condition holds.
 */
using System.Numerics;
using MultiGame;

namespace Service.Tests;

/// <summary>Somebody hired comes along into the shipped belfry. The test moves him as the game would.</summary>
public sealed class HiredHelpTests : IDisposable
{
    private const int Belfry = 201, Hask = 1, Blow = 10001;

    /// <summary>Monsters take turns, and no two hit in a shorter time.</summary>
    private static readonly TimeSpan s_turn = TimeSpan.FromSeconds(1.4);

    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Hired_help_fights_on_for_the_fallen_until_it_is_beaten() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "10");
        using var hero = await TestClient.Play(service, "a");
        var ways = await Band.Begin(Belfry, 0, [Hask], hero);
        await hero.Enter(ways[hero]);
        var hired = hero.Objects.OfType<NetMercenary>().Single().networkSceneID;
        var (hasFallen, isHelped, countdown, targets, isDazed) = (false, false, 0, new List<NetworkSceneId>(), false);
        var monsters = new Dictionary<NetworkSceneId, Vector3>();
        // Notes where living monsters appear; those that join with no health are left out, since
        // the help could not fight them.
        hero.FieldPushes.OnJoin_Callback__ += (thing, _) =>
        {
            if (thing is NetMonster { HealthPoint.Value: > 0 } monster) monsters[monster.networkSceneID] = monster.position;
        };
        hero.FieldPushes.CharacterRevivalReset_Callback__ += (_, _, _, _) => isHelped = true;
        hero.FieldPushes.GameEndRemainCount_Callback__ += (_, _) => countdown++;
        hero.FieldPushes.AggroTarget_Callback__ += (_, target, _) => targets.Add(target);
        // Beaten help is stunned and does not die, which is why the death handler below rejects
        // its id.
        hero.FieldPushes.OnActiveBuff_Callback__ += (who, buff, _) => isDazed |= who == hired && buff.activeBuffInfo.type == eActiveBuffType.Stun;
        hero.FieldPushes.CharacterDeath_Callback__ += (who, _, _) =>
        {
            Assert.NotEqual(hired, who);
            hasFallen |= who == hero.Me.networkSceneID;
        };
        await Pass(service, () => monsters.Count > 0);

        var (enemy, place) = monsters.First();
        // Placed beside the monster first, so that the blow is struck from where the enemy stands.
        hero.Field.Transform(new TransformInfo { network_scene_id = hired, position = place });
        hero.Field.CharacterDamage(new CharacterDamageRequestInfo { networkSceneId = enemy, attackerNetworkSceneId = hired, attackID = Blow });
        // The monster has to have turned on the help before the hero falls, or nobody would be
        // fighting on.
        await Pass(service, () => targets.Contains(hired));
        // Nothing harms whoever has just come.
        for (; !hasFallen; await Task.Delay(20)) await service.Ask("fell/Hero a");
        // Also if he stands there by chance.
        hero.Field.Transform(new TransformInfo { network_scene_id = hired, position = hero.Me.position });
        // The help is reported as standing by the fallen hero, yet this must not raise him:
        // isHelped has to stay false.
        await hero.Field.CharacterRevivalAreaEnter(hired, hero.Me.networkSceneID, hero.Me.position);
        await Pass(service, () => isDazed);
        Assert.False(isHelped);
        // No countdown while the help was still on its feet; it begins only after the help is
        // dazed.
        Assert.Equal(0, countdown);
        await Pass(service, () => countdown > 0);
    });

    /// <summary>The fallen are not told that all is lost because the next fight is some way off, or a film comes before it.</summary>
    [Fact]
    public void Nobody_counts_down_while_hired_help_goes_on_to_its_next_fight() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "10");
        using var hero = await TestClient.Play(service, "a");
        var ways = await Band.Begin(Belfry, 0, [Hask], hero);
        await hero.Enter(ways[hero]);
        // Keeps the object as it was on entering. Its position is the fixed point for the steps
        // below.
        var (hired, hasFallen, countdown) = (hero.Objects.OfType<NetMercenary>().Single(), false, 0);
        hero.FieldPushes.GameEndRemainCount_Callback__ += (_, _) => countdown++;
        hero.FieldPushes.CharacterDeath_Callback__ += (who, _, _) => hasFallen |= who == hero.Me.networkSceneID;
        var hasBegun = false;
        hero.FieldPushes.OnJoin_Callback__ += (thing, _) => hasBegun |= thing is NetMonster;
        await Pass(service, () => hasBegun);
        for (; !hasFallen; await Task.Delay(20)) await service.Ask("fell/Hero a");

        // Twenty turns of 1.4 seconds make 28 seconds. The help is moved on turns 0, 4, 8, 12 and
        // 16, each time to 1 or 2 ahead of its first position in alternation, so it is never still
        // for more than four turns.
        for (var turn = 0; turn < 20; turn++)
        {
            // It stands still for a while, too.
            if (turn % 4 == 0) hero.Field.Transform(new TransformInfo { network_scene_id = hired.networkSceneID, position = hired.position + new Vector3(0, 0, 1 + turn / 4 % 2) });
            // Real time for the move to arrive before the clock goes on.
            await Task.Delay(20);
            await service.Advance(s_turn);
        }
        Assert.Equal(0, countdown);
        // Nobody moves it any more, so now the countdown has to come.
        await Pass(service, () => countdown > 0);
    });

    [Fact]
    public void Hired_help_follows_whoever_hired_it_and_not_the_first_who_is_there() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "10");
        using var leader = await TestClient.Play(service, "a");
        using var friend = await TestClient.Play(service, "b");
        var ways = await Band.Begin(Belfry, 0, [Hask], leader, friend);
        // The friend goes in before the leader: only then can it show that the help is not simply
        // given to whoever is first.
        await friend.Enter(ways[friend]);
        // Start at -1, so that the wait below cannot be met before both pushes have come.
        var (owner, driver) = (new NetworkSceneId(-1), new NetworkSceneId(-1));
        friend.FieldPushes.OnChangeOwner_Callback__ += (id, _) => owner = id;
        friend.FieldPushes.UpdateAuthority_Callback__ += (id, _, _) => driver = id;
        // While the leader is away, the friend is in charge of the help.
        Assert.Equal(friend.Me.networkSceneID, friend.Objects.OfType<NetMercenary>().Single().authority_network_scene_id);
        await leader.Enter(ways[leader]);
        Assert.Equal(leader.Me.networkSceneID, leader.Objects.OfType<NetMercenary>().Single().authority_network_scene_id);
        // The friend, too, has to be told that both owner and authority have passed to the leader.
        await Until.True(() => owner == leader.Me.networkSceneID && driver == owner);
    });

    /// <summary>
    /// Looks before it waits, so a condition that already holds costs no time. After 300 turns,
    /// seven minutes on the service's clock, the test fails.
    /// </summary>
    private static async Task Pass(ServiceProcess service, Func<bool> until)
    {
        for (var turn = 0; !until(); turn++)
        {
            Assert.True(turn < 300);
            await service.Advance(s_turn);
            await Task.Delay(20);
        }
    }
}
