using Play.Driver;

namespace Play.Walks;

public sealed class TownWalk
{
    [Fact]
    public void ANewcomerWalksToTheLamplighterSpeaksAndTakesTheGate()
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

        game.HoldUntil("w", "Talk");
        game.Save("town-person");
        game.Press("f");
        game.WaitFor("Lamp three");
        game.Wait(seconds: 1);
        game.Save("town-talk");
        game.Click("Skip");

        // Around the great lantern, up the steps and through the arch.
        game.Press("d");
        game.HoldUntil("w", "Upper Town");
        game.Wait(seconds: 1);
        game.Save("town-upper");
        game.Close();
    }
}
