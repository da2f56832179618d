/*
 * Starts the game, waits for its title, saves a picture and closes it.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class TitleWalk
{
    [Fact]
    public void TheProgramStartsWithItsTitleAndClosesCleanly()
    {
        using var game = new RunningGame();
        game.WaitFor("Title");
        game.Save("title");
        game.Close();
    }
}
