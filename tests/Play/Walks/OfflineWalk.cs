using Play.Driver;

namespace Play.Walks;

public sealed class OfflineWalk
{
    [Fact]
    public void WithoutAServiceANewPlayerComesIntoTheTown()
    {
        using var game = new RunningGame(options: "--offline");
        game.WaitFor("Version");
        game.Click("BtnStart");
        game.Click("BtnNext");
        game.Click("BtnCreate");
        game.WaitUntilItStands("BtnDice");
        game.Type("wick");
        game.WaitFor("wick");
        game.Click("BtnRight");
        game.Click("BtnSkip");
        game.WaitFor("UITownHUD");
        game.Wait(seconds: 5);
        game.Save("offline-town");
        game.Close();
    }
}
