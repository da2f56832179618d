using Play.Driver;

namespace Play.Walks;

public sealed class TownWalk
{
    [Fact]
    public void ANewcomerWalksFromTheQuayToTheGreatLantern()
    {
        using var game = new RunningGame();
        game.Click("BtnStart");
        game.Click("BtnNext");
        game.Click("BtnCreate");
        game.WaitUntilItStands("BtnDice");
        game.Type("wick");
        game.WaitFor("wick");
        game.Click("BtnRight");
        game.Click("BtnSkip");
        game.WaitFor("Maud Tallow");
        game.Save("town");

        game.Hold("w", seconds: 4);
        game.Save("town-lantern");
        game.Close();
    }
}
