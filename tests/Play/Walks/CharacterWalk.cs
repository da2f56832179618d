using Play.Driver;

namespace Play.Walks;

public sealed class CharacterWalk
{
    [Fact]
    public void ANewPlayerMakesACharacterAndFindsItAgain()
    {
        using var game = new RunningGame();
        game.Click("BtnStart");
        game.WaitFor("BtnNext");
        game.Wait(seconds: 3);
        game.Save("character-class");
        game.Click("BtnNext");
        game.WaitUntilItStands("BtnCreate");
        game.Wait(seconds: 1);
        game.Save("character-look");
        game.Click("BtnCreate");
        game.WaitFor("BtnDice");
        game.Type("wick");
        game.Save("character-name");
        game.Click("BtnRight");
        game.WaitFor("LoadingWidget");
        game.Save("character-enters");

        game.StartAgain();
        game.Click("BtnStart");
        game.Click("BtnEnter");
        game.WaitFor("BtnFar");
        game.Wait(seconds: 3);
        game.Save("character-select");
        game.Click("Enter the world");
        game.WaitFor("LoadingWidget");
        game.Close();
    }
}
