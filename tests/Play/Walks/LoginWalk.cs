using Play.Driver;

namespace Play.Walks;

public sealed class LoginWalk
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1920, 1080)]
    public void ANewPlayerIsInTheLobbyAfterOneClick(int width, int height)
    {
        using var game = new RunningGame(width, height);
        game.WaitFor("Version");
        game.FillScreen();
        game.Save($"login-loading-{height}");
        game.WaitFor("BtnStart");
        game.Save($"login-sign-in-{height}");
        game.Click("BtnStart");
        game.WaitFor("UICharacterCreateScene");
        game.Save($"login-first-character-{height}");
        game.Close();
    }
}
