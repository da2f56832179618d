/*
 * Runs one service for two players in turn: nan, named as game master, opens the console, tries
 * commands and sets up a fight, and fern then finds that the same key and command give nothing.
 * The first game ends with its block, while the service lives on for the second. Console answers
 * are awaited by their full text, so a changed wording breaks the walk.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>A game master uses the developers' tools; a player finds none of them.</summary>
public sealed class ConsoleWalk
{
    /// <summary>The overlay is drawn without objects that could be found.</summary>
    private static readonly (int X, int Y) s_menuButton = (1215, 34);

    /// <summary>
    /// The commands build on each other: battletest opens the tools whose buttons the rest of the
    /// fight needs.
    /// </summary>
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
            // Only the rest is typed, with a leading space, because Tab has completed "ti" to
            // "timescale"; the answer below therefore names "timescale fast".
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
            game.Click("Find>Text");
            game.Type("tidecrab");
            game.Press("Return");
            game.WaitFor("Tide Crab(2001)");
            game.Save("console-5-search");
            game.Click("SpawnRow");
            game.Press("Escape");
            game.Press("z");
            game.Click("BtnDamage");
            game.Wait(4);
            game.Save("console-6-fight");
            // Clicked by its coordinates, and once more at the same point after the picture.
            game.ClickAt(s_menuButton.X, s_menuButton.Y);
            game.Wait(1);
            game.Save("console-7-menu");
            game.ClickAt(s_menuButton.X, s_menuButton.Y);
            game.Close();
        }
        using var player = RunningGame.Begin(service, "fern");
        player.Press("grave");
        // Shows looks at the present moment, so the console gets a second in which it could have
        // appeared.
        player.Wait(1);
        Assert.False(player.Shows("BtnRun"));
        player.Press("Return");
        player.Type("/timescale 9");
        player.Press("Return");
        // The command has to turn up word for word, slash included, instead of an answer such as
        // "Success".
        player.WaitFor("/timescale 9");
        player.Close();
    }
}
