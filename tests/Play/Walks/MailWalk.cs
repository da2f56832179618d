/*
 * Runs two programs on one data folder, so that what one player sends reaches the other. The
 * sender first tries a name that does not exist, corrects it and sends money along; the receiver
 * then opens the letter and takes the money.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>A letter with money in it goes from one player to another, who reads it and takes the money.</summary>
public sealed class MailWalk
{
    [Fact]
    public void ALetterIsWrittenReadAndTaken()
    {
        using var wick = new RunningGame();
        wick.WaitFor("BtnStart");
        // The second program starts only once the first has shown its title, as it uses the folder
        // the first one brings.
        using var fern = new RunningGame(1024, 600, "--data", wick.DataFolder);
        fern.WaitFor("BtnStart");
        fern.FillScreen();
        wick.BeginAs("wick");
        fern.BeginAs("fern");

        Open(wick);
        wick.Save("mail-0-empty");
        wick.Click("Write");
        wick.Click("Receiver");
        wick.Type("nobody");
        wick.Click("Words");
        wick.Type("tea");
        wick.Click("BtnSend");
        wick.WaitFor("Nobody has this name");
        wick.Save("mail-1-nobody");
        // Escape closes only the message. The letter keeps its words, so just the receiver is
        // written again.
        wick.Press("Escape");
        wick.Click("Receiver");
        // One press for each of the six letters of "nobody"; with fewer, the new name would be
        // added to what is left.
        for (var i = 0; i < 6; i++) wick.Press("BackSpace");
        wick.Type("fern");
        wick.Click("BtnAmount");
        // The two digits make an amount of 25.
        wick.Press("2");
        wick.Press("5");
        wick.Save("mail-2-amount");
        wick.Press("Return");
        wick.Save("mail-3-written");
        wick.Click("BtnSend");
        wick.WaitFor("has been sent");
        wick.Press("Escape");
        wick.Click("fern");
        wick.Save("mail-4-sent");

        Open(fern);
        fern.Save("mail-5-letters");
        fern.Click("Read");
        fern.WaitUntilItStands("With it came");
        fern.Save("mail-6-read");
        fern.Click("BtnTake");
        fern.Click("BtnRight");
        // The only letter is gone once its money is taken and it has been put away.
        fern.WaitFor("No letters");
        fern.Save("mail-7-taken");
        fern.Close();
        wick.Close();
    }

    private static void Open(RunningGame game)
    {
        game.Press("o");
        game.Click("Mail");
        game.WaitUntilItStands("BtnBack");
    }
}
