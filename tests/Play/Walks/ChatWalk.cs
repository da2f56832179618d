/*
 * Runs two games side by side and lets them talk nearby, in the channel, on the server and by
 * whisper, then change channel, block, and start again to read old whispers. What one player says
 * is looked for in the other's window, so both have to be on the same tab first. Say does the
 * writing for wick; fern's whisper is typed step by step, because its window is opened by
 * BtnWhisper.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Two players find each other by words, in all the ways in which one can talk.</summary>
public sealed class ChatWalk
{
    [Fact]
    public void TwoPlayersTalk()
    {
        using var wick = new RunningGame();
        wick.WaitFor("BtnStart");
        // The second game is given the first one's data folder, and starts only after the first
        // shows its start button.
        using var fern = new RunningGame(1024, 600, "--data", wick.DataFolder);
        fern.WaitFor("BtnStart");
        fern.FillScreen();
        wick.BeginAs("wick");
        fern.BeginAs("fern");
        wick.WaitUntil(() => wick.Where("fern") != null);

        // Return writes, and return sends; no letter moves anybody.
        fern.Press("Return");
        wick.Wait(1);
        // The place is noted before the letters are typed and compared afterwards; w, a, s and d
        // are the very letters that would show a slip, being common keys for walking.
        var place = wick.Where("wick")!.Value.Place;
        Say(wick, "wasd");
        Assert.Equal(place, wick.Where("wick")!.Value.Place);
        fern.WaitFor("wasd");
        wick.Click("BtnDice");
        fern.WaitFor("rolls the dice");
        fern.Save("chat-1-nearby");

        wick.Click("TabChannel");
        Say(wick, "lamps");
        fern.Click("TabChannel");
        fern.WaitFor("lamps");
        wick.Click("TabServer");
        Say(wick, "oil");
        fern.Click("TabServer");
        fern.WaitFor("oil");
        wick.Save("chat-2-server");

        fern.Click("Speaker");
        fern.Save("chat-3-person");
        fern.Click("BtnWhisper");
        fern.Wait(0.5);
        fern.Type("psst");
        fern.Press("Return");
        wick.Click("TabWhisper");
        wick.Click("UIP_WhisperList");
        wick.Click("BtnMacro");
        wick.Save("chat-4-lines");
        wick.Click("BtnSay");
        fern.WaitFor("Hello!");

        fern.Save("chat-5-whispers");

        wick.Click("TabChannel");
        wick.Click("BtnChange");
        wick.Save("chat-6-channels");
        wick.Click("BtnMove");
        wick.WaitFor("You are in channel 2");

        fern.Click("TabServer");
        fern.Click("Speaker");
        fern.Click("BtnBlock");
        wick.Click("TabNearby");
        Say(wick, "unheard");
        // Waiting for the line in wick's own window comes first, so that fern's second of waiting
        // starts after the words have appeared. Something absent cannot be waited for, hence the
        // fixed pause before the check.
        wick.WaitFor("unheard");
        fern.Click("TabNearby");
        fern.Wait(1);
        Assert.False(fern.Shows("unheard"));
        fern.Save("chat-7-blocked");

        fern.StartAgain();
        fern.WaitFor("BtnStart");
        fern.FillScreen();
        fern.Click("BtnStart");
        fern.Click("BtnEnter");
        fern.Click("fern");
        fern.Click("Enter the world");
        fern.WaitFor("Stick");
        fern.Press("Return");
        fern.Click("TabWhisper");
        fern.Save("chat-9-next-day");
        // This whisper was sent before fern's restart, so finding it shows that whispers outlast
        // the session.
        fern.WaitFor("psst");
        fern.Close();
        wick.Close();
    }

    private static void Say(RunningGame player, string words)
    {
        player.Press("Return");
        player.Type(words);
        player.Press("Return");
        // Whoever writes again at once is asked to slow down.
        player.Wait(1);
    }
}
