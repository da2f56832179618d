using Play.Driver;

namespace Play.Walks;

/// <summary>Two players become friends, gather, take hired help along and go down into the belfry together.</summary>
public sealed class PartyWalk
{
    private const string Wick = "wick", Fern = "fern";

    [Fact]
    public void TwoFriendsGoIntoADungeon()
    {
        using var service = new RunningService("--level", "30", "--test");
        using var wick = new RunningGame(options: ["--server", service.Address]);
        using var fern = new RunningGame(1024, 600, "--server", service.Address);
        fern.WaitFor("Placeholder");
        fern.FillScreen();
        Begin(wick, Wick);
        Begin(fern, Fern);

        wick.Press("o");
        wick.Click("Friends");
        wick.Click("Whom would you like to ask?");
        wick.Type(Fern);
        wick.Click("BtnSend");
        wick.Click("OK");
        fern.Press("o");
        fern.Click("Friends");
        fern.Click("TabReceived");
        fern.Save("party-1-asked");
        fern.Click("Accept");
        fern.Click("OK");
        fern.Click("TabFriends");
        fern.WaitFor(Wick);
        fern.Save("party-2-friends");
        fern.Press("Escape");
        wick.Press("Escape");
        wick.WaitUntilItStands("Stick");
        wick.Wait(1);

        wick.Press("o");
        wick.Click("Dungeons");
        wick.Click("BtnRight");
        wick.Click("BtnGo");
        wick.Click("BtnInvite");
        wick.Click("TabFriends");
        wick.Click("BtnChoose");
        fern.WaitUntilItStands("BtnYes");
        fern.Save("party-3-invited");
        fern.Click("BtnYes");
        wick.Click("TabHired");
        wick.Click("BtnChoose");
        wick.WaitFor("Hask");
        wick.Click("BtnDone");
        fern.WaitFor("Hask");
        fern.Wait(2);
        fern.Save("party-4-gathered");

        wick.Click("BtnStart");
        wick.Click("BtnRight");
        fern.WaitFor("The party sets out");
        fern.Save("party-5-setting-out");
        wick.WaitUntil(() => wick.Where(Fern) != null && wick.Where("Hask") != null);
        fern.WaitUntil(() => fern.Where(Wick) != null);
        wick.Wait(3);
        wick.Save("party-6-together");

        // One is gone in the middle of it, and the other plays on.
        fern.Close();
        wick.WaitUntil(() => wick.Where(Fern) == null);
        wick.Press("z");
        wick.Press("z");
        // Potions drink themselves, until one blow comes before them.
        wick.WaitUntil(() =>
        {
            service.Ask("weaken/" + Wick).Wait();
            return wick.Shows("Back to the party");
        });
        wick.Wait(2);
        wick.Save("party-7-result");
        wick.Click("BtnParty");
        wick.WaitFor("Set out");
        wick.Wait(2);
        wick.Save("party-8-back");
        wick.Close();
    }

    private static void Begin(RunningGame game, string name)
    {
        game.Click("Placeholder");
        game.Type(name);
        game.BeginAs(name);
    }
}
