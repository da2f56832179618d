/*
 * Takes a new player through sign-in and character creation to the loading screen, then starts the
 * program again and comes in with the character that now exists. LookAndClick saves a picture of
 * each step before its button is clicked.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class LoginWalk
{
    /// <summary>The shortest road, on a large screen: the dice give the name.</summary>
    [Fact]
    public void ANewPlayerHasACharacterAfterSixClicks()
    {
        using var game = new RunningGame(1920, 1080);
        game.WaitFor("Version");
        game.FillScreen();
        LookAndClick("sign-in", "BtnStart");
        LookAndClick("first-server", "BtnRight");
        LookAndClick("class", "BtnNext");
        LookAndClick("look", "BtnCreate");
        // This is the fifth click, and BtnRight after it the sixth, which creates the character;
        // BtnSkip only passes over the intro.
        game.Click("BtnDice");
        LookAndClick("name", "BtnRight");
        LookAndClick("intro", "BtnSkip");
        game.WaitFor("LoadingWidget");

        // The second start offers the last server, so the server list has to be opened with
        // Choose.
        game.StartAgain();
        game.WaitFor("Version");
        game.FillScreen();
        game.Click("BtnStart");
        LookAndClick("last-server", "Choose");
        LookAndClick("server-list", "Connect");
        LookAndClick("select", "Enter the world");
        game.WaitFor("LoadingWidget");
        game.Close();

        void LookAndClick(string picture, string button)
        {
            game.WaitUntilItStands(button);
            game.Save($"large-{picture}");
            game.Click(button);
        }
    }
}
