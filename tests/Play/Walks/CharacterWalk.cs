using Play.Driver;

namespace Play.Walks;

public sealed class CharacterWalk
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1920, 1080)]
    public void ANewPlayerMakesACharacterAndFindsItAgain(int width, int height)
    {
        using var game = new RunningGame(width, height);
        game.WaitFor("Version");
        game.FillScreen();
        game.Click("BtnStart");
        game.WaitFor("BtnNext");
        game.Wait(seconds: 3);
        game.Save($"character-class-{height}");
        game.Click("BtnNext");
        game.WaitUntilItStands("BtnCreate");
        game.Wait(seconds: 1);
        game.Save($"character-look-{height}");
        game.Click("BtnCreate");
        game.WaitFor("BtnDice");
        game.Type("wick");
        game.Save($"character-name-{height}");
        game.Click("BtnRight");
        game.WaitFor("LoadingWidget");

        game.StartAgain();
        game.WaitFor("Version");
        game.FillScreen();
        game.Click("BtnStart");
        game.Click("BtnEnter");
        game.WaitFor("BtnFar");
        game.Wait(seconds: 3);
        game.Save($"character-select-{height}");
        game.Click("Enter the world");
        game.WaitFor("LoadingWidget");
        game.Close();
    }
}
