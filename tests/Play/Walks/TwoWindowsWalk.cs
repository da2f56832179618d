/*
 * Runs two windows of the game on one data folder and ends the first, once by closing it and once
 * by killing it. After an orderly close the second plays on; after a kill it loses its connection
 * and has to sign in again.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class TwoWindowsWalk
{
    /// <summary>The game is started twice as it is; the second window goes on when the first is closed.</summary>
    [Fact]
    public void WhoeverStartsTheGameTwiceMeetsHimself()
    {
        using var first = new RunningGame();
        first.WaitFor("BtnStart");
        // Sharing the data folder is what makes this a second start of the same game.
        using var second = new RunningGame(640, 360, "--data", first.DataFolder);
        second.WaitFor("BtnStart");
        second.FillScreen();
        first.BeginAs("wick");
        second.BeginAs("fern");
        first.WaitUntil(() => first.Where("fern") != null);
        first.Save("two-windows-first");
        second.WaitUntil(() => second.Where("wick") != null);

        first.Close();
        second.WaitUntil(() => second.Where("wick") == null);
        second.Wait(seconds: 1);
        // The second's wait before this gives a lost connection time to be reported.
        Assert.False(second.Shows("lost"));
        second.Save("two-windows-second");
        second.Close();
    }

    [Fact]
    public void WhenTheFirstBreaksDownTheSecondSignsInAgain()
    {
        using var first = new RunningGame();
        first.WaitFor("BtnStart");
        using var second = new RunningGame(640, 360, "--data", first.DataFolder);
        second.WaitFor("BtnStart");
        second.FillScreen();
        second.BeginAs("fern");
        second.Wait(seconds: 2);

        first.Kill();
        second.WaitFor("connection was lost");
        // Until the second's own service has taken over, one may have to try again.
        second.WaitUntil(() =>
        {
            // The button may vanish between look and click, so a missed click is allowed and the
            // next round tries again.
            second.ClickUnlessItGoes("BtnLeft");
            return second.Shows("BtnStart");
        });
        second.Click("BtnStart");
        second.Click("BtnEnter");
        second.WaitFor("fern");
        // The broken connection leaves errors behind, which a normal close would not expect.
        second.Close(expectsErrors: true);
    }
}
