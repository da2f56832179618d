using Play.Driver;

namespace Play.Walks;

public sealed class LoginWalk
{
    [Fact]
    public void ANewPlayerIsInTheLobbyAfterOneClick()
    {
        using var game = new RunningGame();
        game.WaitFor("Version");
        game.Save("login-loading");
        game.WaitFor("BtnStart");
        game.Save("login-sign-in");
        game.Click("BtnStart");
        game.WaitFor("UICharacterCreateScene");
        game.Save("login-first-character");
        game.Close();
    }
}
