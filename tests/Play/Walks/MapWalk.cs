using Play.Driver;

namespace Play.Walks;

public sealed class MapWalk
{
    [Fact]
    public void WhoChoosesSomebodyOnTheMapWalksThere()
    {
        using var game = new RunningGame(options: "--offline");
        game.Click("BtnStart");
        game.Click("BtnNext");
        game.Click("BtnCreate");
        game.WaitUntilItStands("BtnDice");
        game.Type("wick");
        game.WaitFor("wick");
        game.Click("BtnRight");
        game.Click("BtnSkip");
        game.WaitFor("Maud Tallow");
        game.Wait(seconds: 3);
        game.Save("map-corner");

        game.Press("m");
        game.Click("People");
        game.Click("Ferryman");
        game.WaitFor("BtnFollowing");
        game.Save("map-zone");
        game.Press("Escape");
        game.WaitFor("Ferryman");
        game.WaitFor("Talk");
        game.Save("map-arrived");
        game.Close();
    }
}
