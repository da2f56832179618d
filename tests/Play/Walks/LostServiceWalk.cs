/*
 * Stops the service before the start, at sign-in, in the lobby and at the choice of server, and
 * looks for the fitting message each time. ReadMessage expects a stopped service and leaves a
 * running one behind, with the message closed, so each step can simply stop it again.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class LostServiceWalk
{
    /// <summary>At every step the player is told, and gets on in the same window once the service is back.</summary>
    [Fact]
    public void TheServiceMayStopAtEveryStep()
    {
        using var service = new RunningService();
        // The service is made first because the game needs its address, and stopped before the
        // game can reach it.
        service.Stop();
        using var game = new RunningGame(options: ["--server", service.Address]);
        ReadMessage("cannot be reached", "lost-1-start");

        game.SignInAs("mira7");
        game.WaitFor("mira7");
        service.Stop();
        game.Click("BtnStart");
        ReadMessage("could not be signed in", "lost-2-sign-in");

        game.Click("BtnStart");
        game.Click("BtnRight");
        game.WaitFor("UICharacterCreateScene");
        // Nothing is clicked after this stop; the lobby has to notice the loss by itself.
        service.Stop();
        ReadMessage("connection was lost", "lost-3-lobby");

        game.Click("BtnStart");
        game.WaitFor("BtnEnter");
        game.Save("login-last-server");
        service.Stop();
        game.Click("BtnEnter");
        ReadMessage("cannot be reached", "lost-4-server");

        // The service forgot who had signed in.
        game.Click("BtnEnter");
        game.WaitFor("could not be signed in");
        // Closing the message leads back to the title, where signing in anew makes the server
        // accept the player.
        game.Click("BtnLeft");
        game.Click("BtnStart");
        game.Click("BtnEnter");
        game.WaitFor("UICharacterCreateScene");
        game.Close(expectsErrors: true);

        void ReadMessage(string text, string picture)
        {
            game.WaitFor(text);
            game.Save(picture);
            service.Start();
            game.Click("BtnLeft");
        }
    }
}
