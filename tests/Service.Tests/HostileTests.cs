/*
 * Checks that one client's misuse harms neither the service nor the others. Each test starts its
 * own service process on a temporary directory, lets one client misbehave and then looks at what
 * another client sees, how fast it is answered or what is refused. The last test uses plain web
 * requests instead of a game client.
 */
using System.Diagnostics;
using System.Net;
using System.Numerics;
using Channel;
using DB.game;
using MultiGame;
using Xunit.Abstractions;

namespace Service.Tests;

/// <summary>What one client does to spoil the game for others.</summary>
public sealed class HostileTests(ITestOutputHelper output) : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>
    /// Joining a channel and entering it are two steps. He logs out in between and still holds the
    /// proxy, which must then be of no use to him.
    /// </summary>
    [Fact]
    public void Whoever_has_logged_out_is_in_no_channel() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var ghost = await TestClient.Play(service, "a");
        var joined = await ghost.Lobby.JoinZoneChannelAsync(SmallWorld.Town, 0, 0, Position.MinValue, 0);
        await ghost.Lobby.LogoutCharacterAsync();
        await Assert.ThrowsAnyAsync<Exception>(() => ghost.Enter(joined.outClientPrx));

        using var hero = await TestClient.Play(service, "b");
        await hero.Enter(SmallWorld.Town);
        // The only player in town is the hero himself, so the ghost has left nothing behind.
        Assert.Single(hero.Objects.OfType<NetPlayer>());
    });

    /// <summary>
    /// Two players with 60,000 weights each stand in town before a third enters. He has to receive
    /// everybody there, himself included, so one huge look must not break his entry.
    /// </summary>
    [Fact]
    public void Looks_that_are_too_long_shut_nobody_out() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        var looks = new t_customizing { head_blend_shape_weight = new int[60_000] };
        using var first = await TestClient.Play(service, "a", looks: looks);
        using var second = await TestClient.Play(service, "b", looks: looks);
        await first.Enter(SmallWorld.Town);
        await second.Enter(SmallWorld.Town);
        using var hero = await TestClient.Play(service, "c");
        await hero.Enter(SmallWorld.Town);
        Assert.Equal(3, hero.Objects.OfType<NetPlayer>().Count());
    });

    /// <summary>
    /// Compares a bystander's waiting times before and after three others flood the same field.
    /// Only their relation counts, since machines differ in speed.
    /// </summary>
    [Fact]
    public void A_flood_holds_up_its_sender_alone() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(SmallWorld.Field);
        var villains = new List<TestClient>();
        for (var i = 0; i < 3; i++)
        {
            villains.Add(await TestClient.Play(service, $"v{i}"));
            await villains[i].Enter(SmallWorld.Field);
        }

        var before = await Ask();
        var places = Enumerable.Repeat(Vector3.One, 20_000).ToList();
        // The fixed seed makes the random arguments the same in every run.
        var random = new Random(7);
        foreach (var villain in villains)
        {
            var (field, lobby) = (new WildPrx(villain.Field), new WildPrx(villain.Lobby));
            // Twenty calls with 20,000 places each make 400,000 places from every villain.
            for (var i = 0; i < 20; i++) villain.Field.SkillTargetGround(villain.Me.networkSceneID, 1, places);
            for (var i = 0; i < 10; i++)
            {
                // Every operation in the two dispatch tables is sent with random arguments, so
                // operations added to them later are covered too.
                foreach (var operation in ServerDisp_.all__.Keys) field.Send(operation, random);
                foreach (var operation in OutGame.GameServerDisp_.all__.Keys) lobby.Send(operation, random);
            }
        }

        var waits = await Ask();
        output.WriteLine($"Answers take {waits[50]:F0} ms, 99 of 100 {waits[98]:F0}, the last {waits[^1]:F0}.");
        // Tests run side by side, so that a few answers may be late for other reasons, and on a busy machine all of them.
        Assert.InRange(waits[90], 0, 100 + 3 * before[90]);
        foreach (var villain in villains) villain.Dispose();

        // Asks one after another and sorts the times, so that an index serves as a rank: 50 for
        // the middle, 98 for the 99th.
        async Task<List<double>> Ask()
        {
            var waits = new List<double>();
            for (var i = 0; i < 100; i++)
            {
                var start = Stopwatch.GetTimestamp();
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GetMyNetPlayer()).ret__);
                waits.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
            waits.Sort();
            return waits;
        }
    });

    [Fact]
    public void A_step_out_of_the_world_is_not_passed_on() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        using var villain = await TestClient.Play(service, "b");
        await hero.Enter(SmallWorld.Field);
        await villain.Enter(SmallWorld.Field);
        var seen = new List<float>();
        hero.FieldPushes.Transform_Callback__ += (transform, _) => seen.Add(transform.position.X);

        var (id, place) = (villain.Me.networkSceneID, villain.Me.position);
        // Three steps that must not reach the hero: a place far outside, a fair place with a huge
        // second vector, and a place that is not a number.
        villain.Field.Transform(new TransformInfo(id, new Vector3(900_000, 5_000, -900_000), default, 0));
        villain.Field.Transform(new TransformInfo(id, place, new Vector3(1e30f, 0, 0), 0));
        villain.Field.Transform(new TransformInfo(id, new Vector3(float.NaN, 0, 0), default, 0));
        // The one fair step goes last. Once it is seen, an earlier one that had been passed on
        // would be in the list as well.
        villain.Field.Transform(new TransformInfo(id, place + Vector3.UnitX, Vector3.UnitX, 0));
        await Until.True(() => seen.Count > 0);
        Assert.Equal([place.X + 1], seen);
    });

    /// <summary>
    /// One client opens 20 rooms and enters none. The first must be gone by then, while the latest
    /// can still be joined.
    /// </summary>
    [Fact]
    public void Rooms_that_nobody_enters_close() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var villain = await TestClient.Play(service, "a");
        using var hero = await TestClient.Play(service, "b");
        var rooms = new List<ChannelUid>();
        for (var i = 0; i < 20; i++)
            rooms.Add((await villain.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Dungeon, 0, 0)).out_channelUid);
        Assert.Equal(eSERVER_ERROR.GAME_ROOM_NOT_EXIST, (await hero.Lobby.JoinWaitingRoomChannelAsync(rooms[0])).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Lobby.JoinWaitingRoomChannelAsync(rooms[^1])).ret__);
    });

    [Fact]
    public void Names_that_deceive_are_refused() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var client = await TestClient.Play(service, "a");
        // Invisible or direction-changing characters, letters of other scripts that look Latin,
        // doubled spaces, and names that pose as staff.
        string[] refused =
        [
            "\u200B\u200B", "Arwen\u200B", "\u0410rwen", "\u202Enewra", "Ar\u2028wen", "Ar  wen", "Ａrwen",
            "[GM] Admin", "GM", "gm", "GM Anna", "GMAnna", "AnnaGM", "Administrator", "운영자",
        ];
        // The name is part of both pairs so that a failure tells which one got through.
        foreach (var name in refused) Assert.Equal((name, (eSERVER_ERROR)5400100), (name, await Create(name)));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Create("Sigmund"));
        // Starting with the letters of a refused title is not enough: "GMAnna" is refused, "Gmork"
        // is a name.
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Create("Gmork", eCharacterClassType.Kesso));

        async Task<eSERVER_ERROR> Create(string name, eCharacterClassType type = eCharacterClassType.Quenlor) => (await client.Lobby.CreateCharacter(type, name, new t_customizing())).ret__;
    });

    /// <summary>A page that the player opens can send such a request, but it reads no answers.</summary>
    [Fact]
    public void Nobody_signs_in_without_having_read_the_client_information()
    {
        using var service = new ServiceProcess(_data);
        using var web = new HttpClient();
        var server = new Uri(service.ClientInfoUrl).GetLeftPart(UriPartial.Authority);
        // The test never fetches ClientInfoUrl and tries paths that can be made up without it.
        // Each has to end in 404.
        foreach (var guess in new[] { "a", "/a", new string('0', 32) + "/a" })
            Assert.Equal(HttpStatusCode.NotFound, web.GetAsync($"{server}/account/login/{guess}").Result.StatusCode);
    }
}
