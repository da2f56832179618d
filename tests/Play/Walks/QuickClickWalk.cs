/*
 * Flicks BtnStart, BtnRight and BtnNext in turn, and passes only once BtnCreate shows after them.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class QuickClickWalk
{
    [Fact]
    public void AClickBetweenTwoPicturesCountsWhereItHappened()
    {
        using var game = new RunningGame();
        game.Flick("BtnStart");
        game.Flick("BtnRight");
        game.Flick("BtnNext");
        game.WaitFor("BtnCreate");
        game.Close();
    }
}
