/*
 * Runs a service on a temporary folder and drives it with test clients, first with random requests
 * and raw bytes, then with cheat requests from an ordinary player and a game master. Each test
 * body runs inside DispatchLoop.Run. What the service does is read from the answers to requests
 * and from pushes that handlers note in local flags.
 */
using System.Net.Sockets;
using System.Numerics;
using MultiGame;

namespace Service.Tests;

public sealed class IntruderTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Noise_in_every_operation_stops_nobody() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(SmallWorld.Field);
        await SendNoise(hero);

        var random = new Random(5);
        // The intruders stay connected until the hero has left, so the checks below run while all
        // twenty are still there.
        var intruders = new List<TestClient>();
        // Each sends about as much as is read at once.
        for (var round = 0; round < 20; round++)
        {
            var intruder = await TestClient.Play(service, $"i{round}");
            intruders.Add(intruder);
            await intruder.Enter(SmallWorld.Field);
            var (lobby, field) = (new WildPrx(intruder.Lobby), new WildPrx(intruder.Field));
            // LeaveAsync is the one field operation held back, while the lobby gets its whole
            // table. One seeded random source feeds all rounds.
            foreach (var operation in ServerDisp_.all__.Keys.Where(operation => ServerDisp_.all__[operation] != "LeaveAsync")) field.Send(operation, random);
            foreach (var operation in OutGame.GameServerDisp_.all__.Keys) lobby.Send(operation, random);
        }

        var heard = false;
        // Attached before the friend moves, so the push for that move cannot be missed.
        hero.FieldPushes.Transform_Callback__ += (_, _) => heard = true;
        // The friend signs in only after the noise, so the test also shows that newcomers can
        // still enter and be seen moving.
        using var friend = await TestClient.Play(service, "c");
        await friend.Enter(SmallWorld.Field);
        friend.Field.Transform(new TransformInfo(friend.Me.networkSceneID, Vector3.One, default, 0));
        await Until.True(() => heard);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.LeaveAsync()).ret__);
        foreach (var intruder in intruders) intruder.Dispose();
    });

    [Theory]
    [InlineData("a", eSERVER_ERROR.FAILURE)]
    [InlineData("master", eSERVER_ERROR.SUCCESS)]
    public void Only_a_game_master_is_given_what_developers_ask_for(string id, eSERVER_ERROR answer) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var client = await TestClient.Play(service, id);
        using var other = await TestClient.Play(service, "b");
        await client.Enter(SmallWorld.Field);
        await other.Enter(SmallWorld.Field);
        Assert.Equal(answer == eSERVER_ERROR.SUCCESS, client.GameMasterLevel > 0);
        foreach (var gift in new[] { eCheatType.AddGold, eCheatType.AddBonusCash, eCheatType.AddCash, eCheatType.PercentHP, eCheatType.GetExp })
            Assert.Equal(answer, (await client.Field.CheatAsync(gift, "50")).ret__);
        Assert.Equal(answer, (await client.Field.CreateMonsterAsync(SmallWorld.Monster, 1)).ret__);
        Assert.Equal(answer, (await client.Field.GMInvisibleRequest(true)).ret__);
        // Nobody sees him come back either.
        var isSeen = false;
        other.FieldPushes.OnJoin_Callback__ += (come, _) => isSeen |= come is NetPlayer;
        await client.Enter(SmallWorld.Field);
        // The answer to this request gives a join push time to reach the other client. Without the
        // round trip, isSeen could be read too early.
        await other.Field.CharacterEvade(-1);
        Assert.Equal(answer != eSERVER_ERROR.SUCCESS, isSeen);
        // The purse holds 100 at first. A granted AddGold of "50" makes it 150, a refused one
        // leaves 100.
        Assert.Equal(answer == eSERVER_ERROR.SUCCESS ? 150 : 100, client.Records.GetCostType(eCostType.Gold));
        Assert.Equal(answer, (await client.Lobby.CreateBattleTestChannelAsync()).ret__);
    });

    /// <summary>Bytes that are no greeting, and a greeting that breaks off.</summary>
    private static async Task SendNoise(TestClient client)
    {
        var address = client.Field.Endpoint;
        // With size 0 the connection opens and closes without a byte. The size is also the seed,
        // so each run sends the same noise.
        foreach (var size in new[] { 0, 1, 10_000 })
        {
            using var socket = new TcpClient(address.IP, address.Port);
            var noise = new byte[size];
            new Random(size).NextBytes(noise);
            await socket.GetStream().WriteAsync(noise);
        }
    }
}
