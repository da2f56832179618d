/*
 * Begins a character with the --offline option and waits until the town and somebody in it are
 * shown.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class OfflineWalk
{
    [Fact]
    public void WithoutAServiceANewPlayerComesIntoTheTown()
    {
        using var game = new RunningGame(options: "--offline");
        game.WaitFor("Version");
        game.BeginAs("wick");
        game.WaitFor("wick");
        game.WaitFor("Maud Tallow");
        game.Save("offline-town");
        game.Close();
    }
}
