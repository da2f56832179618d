/*
 * Ends the service by AskToEnd and watches how it takes leave of those who play. The first test
 * gives it three seconds, acts while they run down and looks for the result in a second service on
 * the same directory. The second measures that it ends soon when nobody is there or when it is
 * asked twice.
 */
using System.Diagnostics;
using MultiGame;

namespace Service.Tests;

/// <summary>Somebody ends the service by hand.</summary>
public sealed class FarewellTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Players_hear_how_long_they_have_and_keep_what_they_do_meanwhile() => DispatchLoop.Run(async () =>
    {
        CharacterUid hero;
        using (var service = new ServiceProcess(_data, "--farewell", "3"))
        using (var player = await TestClient.Play(service, "master"))
        {
            hero = player.Uid;
            await player.Enter(SmallWorld.Town);
            List<object> heard = [];
            player.LobbyPushes.ShutdownServerRemainTime_Callback__ += (left, _) => heard.Add((int)left.TotalSeconds);
            player.LobbyPushes.KickOut_Callback__ += _ => heard.Add("out");
            service.AskToEnd();
            // Two pushes are in, so the gold is added in the middle of the countdown.
            await Until.True(() => heard.Count > 1);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await player.Field.CheatAsync(eCheatType.AddGold, "50")).ret__);
            await Until.True(() => service.HasEnded);
            Assert.Equal([3, 2, 1, "out"], heard);
        }
        using var next = new ServiceProcess(_data);
        using var again = await TestClient.SignIn(next, "master");
        await again.Lobby.SelectCharacterAsync(hero, 11, "");
        // The 150 include the 50 added during the countdown.
        await Until.True(() => again.Records.GetCostType(eCostType.Gold) == 150);
    });

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void Nobody_waits_when_nobody_plays_or_the_operator_insists(bool isSomebodyThere, int asked) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var player = isSomebodyThere ? await TestClient.Play(service, "a") : null;
        // With nobody to be told, the wait in the loop must pass at once.
        var isTold = !isSomebodyThere;
        player?.LobbyPushes.ShutdownServerRemainTime_Callback__ += (_, _) => isTold = true;
        var time = Stopwatch.StartNew();
        // With a player, the second request goes out once the countdown has been announced, and
        // cuts it short.
        for (; asked > 0; asked--)
        {
            service.AskToEnd();
            // Two signals at once are one.
            await Until.True(() => isTold);
        }
        await Until.True(() => service.HasEnded);
        Assert.InRange(time.Elapsed.TotalSeconds, 0, 20);
    });
}
