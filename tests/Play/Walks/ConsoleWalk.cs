using Play.Driver;

namespace Play.Walks;

/// <summary>A game master uses the developers' tools; a player finds none of them.</summary>
public sealed class ConsoleWalk
{
    [Fact]
    public void ADeveloperTriesAFight()
    {
        using var service = new RunningService("--game-master", "nan", "--zone", "1301", "--level", "20");
        using (var game = RunningGame.Begin(service, "nan"))
        {
            game.Press("grave");
            game.WaitFor("BtnRun");
            game.Save("console-1-open");
            game.Type("ti");
            game.WaitFor("timescale");
            game.Save("console-2-suggestions");
            game.Press("Tab");
            game.Type(" fast");
            game.Press("Return");
            game.WaitFor("Failed: timescale fast");
            game.Type("timescale 1");
            game.Press("Return");
            game.WaitFor("Success: timescale 1");
            game.Type("iv");
            game.Press("Return");
            game.WaitFor("SUCCESS GMInvisibleRequest");
            game.Save("console-3-answers");
            game.Type("log true");
            game.Press("Return");
            game.Type("battletest");
            game.Press("Return");
            game.WaitFor("BtnSpawnMonster");
            game.Wait(2);
            game.Click("BtnSpawnProp");
            game.Wait(1);
            game.Save("console-4-things");
            game.Click("SpawnRow");
            game.Press("Escape");
            game.Click("BtnSpawnMonster");
            game.Wait(1);
            game.Click("SpawnRow");
            game.Press("Escape");
            game.Press("z");
            game.Wait(8);
            game.Save("console-5-fight");
            game.Close();
        }
        using var player = RunningGame.Begin(service, "fern");
        player.Press("grave");
        player.Wait(1);
        Assert.False(player.Shows("BtnRun"));
        player.Press("Return");
        player.Type("/timescale 9");
        player.Press("Return");
        player.WaitFor("/timescale 9");
        player.Close();
    }
}
