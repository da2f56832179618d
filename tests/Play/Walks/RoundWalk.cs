/*
 * Checks that repeated trips from the start screen into the world and back leave the number of
 * objects unchanged. The first trip sets the number to compare with, so whatever it loads for good
 * is not held against the two rounds that follow.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class RoundWalk
{
    /// <summary>From the version check through all scenes into the world, and back when the connection is lost.</summary>
    [Fact]
    public void GoingRoundAndRoundLeavesNothingBehind()
    {
        using var service = new RunningService();
        using var game = new RunningGame(options: ["--server", service.Address]);
        game.SignInAs("mira");
        game.BeginAs("wick");
        var first = GoBack();

        for (var round = 0; round < 2; round++)
        {
            game.Click("BtnStart");
            game.Click("BtnEnter");
            game.Click("Enter the world");
            Assert.Equal(first, GoBack());
        }
        game.Close(expectsErrors: true);

        // Stopping the service forces the way out, and it must run again before the next round can
        // enter.
        int GoBack()
        {
            game.WaitFor("Maud Tallow");
            game.Wait(seconds: 1);
            service.Stop();
            game.WaitUntilItStands("connection was lost");
            service.Start();
            game.Click("BtnLeft");
            game.WaitUntilItStands("BtnStart");
            return game.CountObjects();
        }
    }
}
