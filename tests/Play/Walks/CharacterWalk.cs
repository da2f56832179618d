/*
 * Leads a running game through the making of a first character, starts the game again, and finds
 * that character in the server's list and in the selection before entering the world with it. It
 * is one long path: a click relies on the screen that earlier steps have opened, so steps cannot
 * be moved freely. The local function ReadMessage handles both refusals of a name, the one for
 * none and the one for a taken one.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class CharacterWalk
{
    [Fact]
    public void ANewPlayerMakesACharacterAndFindsItAgain()
    {
        using var game = new RunningGame();
        game.WaitUntilItStands("BtnStart");
        game.Save("login-sign-in");
        game.Click("BtnStart");
        game.Click("BtnRight");
        game.WaitFor("BtnNext");
        game.Wait(seconds: 1.5);
        game.Save("character-class");
        game.Click("BtnNext");
        game.WaitUntilItStands("BtnCreate");
        game.Wait(seconds: 1);
        game.Save("character-look");
        game.Click("FaceTab");
        game.Click("BtnRandom");
        game.Wait(seconds: 0.5);
        game.Save("character-face");
        game.Click("BtnCreate");
        game.WaitFor("BtnDice");
        game.Click("BtnRight");
        // BtnRight is pressed before anything is typed, so the refusal answers an empty name.
        ReadMessage("enter a name", "character-name-refused");
        game.Click("Placeholder");
        game.Type("wick");
        game.Save("character-name");
        game.Press("Return");
        game.WaitFor("BtnSkip");
        game.Wait(seconds: 1.5);
        game.Save("character-intro");
        game.Click("BtnSkip");
        game.WaitFor("LoadingWidget");

        game.StartAgain();
        game.Click("BtnStart");
        game.Click("Choose");
        game.WaitFor("BtnCharacters");
        game.Save("server-list");
        game.Click("BtnCharacters");
        // The name typed before the restart is looked for here, which fails if the character was
        // not kept.
        game.WaitFor("wick");
        game.Save("server-characters");
        game.Press("Escape");
        game.WaitFor("BtnCharacters");
        game.Press("Escape");
        game.Click("BtnEnter");
        game.WaitFor("BtnFar");
        game.Wait(seconds: 1.5);
        game.Save("character-select");
        game.Click("New character");
        game.WaitFor("BtnNext");
        game.Wait(seconds: 1.5);
        game.Save("character-second");
        game.Click("BtnNext");
        game.Click("BtnCreate");
        game.WaitUntilItStands("BtnDice");
        // The same name as in the first run, so that the refusal has a reason.
        game.Type("wick");
        game.Click("BtnRight");
        ReadMessage("already", "character-name-taken");
        game.Press("Escape");
        game.Click("BtnBack");
        game.WaitFor("BtnNext");
        game.Click("BtnBack");
        game.Click("BtnFar");
        game.Wait(seconds: 1);
        game.Save("character-whole");
        game.Click("Enter the world");
        game.WaitFor("LoadingWidget");
        game.Save("character-loading");
        game.Close();

        // Closes the message after its picture is taken, since the steps that follow use the
        // screen beneath.
        void ReadMessage(string text, string picture)
        {
            game.WaitUntilItStands(text);
            game.Save(picture);
            game.Click("OK");
        }
    }
}
