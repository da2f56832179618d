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
        MakeFriends(wick, fern);
        Gather(wick, fern);
        SetOut(wick, fern);
        wick.WaitUntil(() => wick.Where("Hask") != null);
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

    [Fact]
    public void WinnersGoAgainTogether()
    {
        using var service = new RunningService("--level", "30", "--test");
        using var wick = new RunningGame(options: ["--server", service.Address]);
        using var fern = new RunningGame(options: ["--server", service.Address]);
        Begin(wick, Wick);
        Begin(fern, Fern);
        MakeFriends(wick, fern);
        Gather(wick, fern);
        // Whoever looks at the shop meanwhile stays in the party.
        wick.Click("Cost1");
        wick.WaitFor("UIShopScene");
        wick.Wait(1);
        wick.Save("party-8-shop");
        wick.Press("Escape");
        wick.WaitUntilItStands("BtnStart");
        wick.Wait(1);
        wick.Save("party-8-back-from-shop");
        for (var run = 1; run <= 2; run++)
        {
            SetOut(wick, fern);
            foreach (var game in new[] { wick, fern })
            {
                game.Press("z");
                game.Press("z");
            }
            // They win sooner than they would.
            wick.WaitUntil(() =>
            {
                service.Ask("exhaust/" + Wick).Wait();
                return wick.Shows("Back to the party") && fern.Shows("Back to the party");
            });
            wick.WaitFor("Victory");
            wick.Wait(1.5);
            wick.Save($"party-9-victory-{run}");
            fern.Save($"party-9-victory-{run}-friend");
            // After a while the result leads back by itself.
            wick.WaitUntil(() => wick.Shows("Set out") && !wick.Shows("On the way back"));
        }
        wick.Save("party-10-once-more");
        wick.Close();
        fern.Close();
    }

    private static void MakeFriends(RunningGame wick, RunningGame fern)
    {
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
    }

    private static void Gather(RunningGame wick, RunningGame fern)
    {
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
    }

    private static void SetOut(RunningGame wick, RunningGame fern)
    {
        wick.Click("BtnStart");
        wick.Click("BtnRight");
        fern.WaitFor("The party sets out");
        fern.Save("party-5-setting-out");
        wick.WaitUntil(() => wick.Where(Fern) != null);
        fern.WaitUntil(() => fern.Where(Wick) != null);
    }

    private static void Begin(RunningGame game, string name)
    {
        game.Click("Placeholder");
        game.Type(name);
        game.BeginAs(name);
    }
}
