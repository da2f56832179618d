/*
 * Stops the service at each later step between naming a character and standing in the town, and
 * goes on in the same window each time. LoseAnswerTo loses one answer, restarts the service and
 * signs in again, so the code after it begins behind BtnEnter.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class LostLobbyWalk
{
    /// <summary>The second half of the road: the service stops while it is asked about names, and on each way into the world.</summary>
    [Fact]
    public void TheServiceMayStopAtEveryStepToTheTown()
    {
        using var service = new RunningService();
        using var game = new RunningGame(options: ["--server", service.Address]);
        game.SignInAs("mira");
        game.Click("BtnStart");
        game.Click("BtnRight");
        game.Click("BtnNext");
        LoseAnswerTo("BtnCreate", "lost-5-names");

        GiveName();
        LoseAnswerTo("BtnRight", "lost-6-creation");

        // The same name is given again and has to be accepted, although its creation was already
        // clicked once.
        GiveName();
        game.Click("BtnRight");
        LoseAnswerTo("BtnSkip", "lost-7-first-entry");

        game.WaitFor("BtnFar");
        LoseAnswerTo("Enter the world", "lost-8-entry");

        game.Click("Enter the world");
        game.WaitFor("Maud Tallow");
        game.Close(expectsErrors: true);

        // Begins at the choice of class, where the player lands after a loss as long as he has no
        // character.
        void GiveName()
        {
            game.Click("BtnNext");
            game.Click("BtnCreate");
            game.WaitUntilItStands("BtnDice");
            game.Type("wick");
        }

        void LoseAnswerTo(string button, string picture)
        {
            game.WaitUntilItStands(button);
            // Freezing comes before the click, so that the request is sent but stays unanswered
            // until the stop breaks the connection.
            service.Freeze();
            game.Click(button);
            service.Stop();
            game.WaitUntilItStands("connection was lost");
            game.Save(picture);
            service.Start();
            game.Click("BtnLeft");
            game.Click("BtnStart");
            game.Click("BtnEnter");
        }
    }
}
