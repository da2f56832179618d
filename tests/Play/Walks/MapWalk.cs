using Play.Driver;

namespace Play.Walks;

public sealed class MapWalk
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1920, 1080)]
    [InlineData(2340, 1080)]
    public void WhoChoosesSomebodyOnTheMapWalksThere(int width, int height)
    {
        using var game = new RunningGame(width, height, "--offline");
        game.WaitFor("BtnStart");
        game.FillScreen();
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
        game.Save($"map-corner-{width}");

        game.Press("m");
        game.Click("People");
        game.Click("Ferryman");
        game.WaitFor("BtnFollowing");
        game.Save($"map-zone-{width}");
        game.Press("Escape");
        game.WaitFor("Ferryman");
        game.WaitFor("Talk");
        game.Save($"map-arrived-{width}");
        game.Close();
    }
}
