/*
 * Plays dungeons with two programs, or one, against a shared service. The two tests with friends
 * run Begin, MakeFriends, Gather and SetOut in this order, as each needs what the one before has
 * set up: a character, a friendship, a party. FightByThemselves then starts the fight and Win
 * shortens it through the service. The third test goes with hired help only and lets the dungeon
 * repeat.
 */
using System.Numerics;
using Play.Driver;

namespace Play.Walks;

/// <summary>Two players become friends, gather, take hired help along and go down into the belfry together.</summary>
public sealed class PartyWalk
{
    /// <summary>
    /// Names serve both to sign in and to find somebody in the dungeon with Where.
    /// </summary>
    private const string Wick = "wick", Fern = "fern", Hired = "Hask";

    /// <summary>How far into the belfry the fight begins.</summary>
    private const float AmongTheFirst = -15;

    /// <summary>The leader's program breaks down amid the fight. His friend wins without him, and then takes him along again.</summary>
    [Fact, Long]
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
        wick.WaitUntil(() => wick.Where(Hired) != null);
        wick.Wait(3);
        wick.Save("party-6-together");

        FightByThemselves(wick, fern);
        // A missing position does not match the pattern, so the wait goes on until he is there and
        // his Y is above -15, for example at -14.
        wick.WaitUntil(() => wick.Where(Wick) is { Place.Y: > AmongTheFirst });
        wick.Kill();
        // The friend's program has to see him vanish before her fight alone is looked at.
        fern.WaitUntil(() => fern.Where(Wick) == null);
        fern.Wait(1);
        fern.Save("party-11-friend-gone");
        fern.WaitUntil(() => fern.Where("The Sexton") != null);
        // Hired help follows whoever is left.
        fern.WaitUntil(() => Distance(fern, Fern, Hired) < 8);
        fern.WaitFor("Stick");
        fern.Wait(2);
        fern.Save("party-12-boss-without-him");
        // Only her program is passed on; his is dead and would never show the result.
        Win(service, Fern, "Back to the party", fern);
        fern.WaitFor("For the first time");
        fern.Wait(1.5);
        fern.Save("party-13-won-without-him");

        wick.ComeBack();
        wick.Click("BtnStart");
        wick.Click("BtnEnter");
        wick.Click("Enter the world");
        wick.WaitUntilItStands("Stick");
        wick.Wait(1);
        wick.Save("party-14-home-again");
        // Nothing is clicked on the result, which leads back to the party by itself.
        fern.WaitUntil(() => fern.Shows("Set out"));
        // The roles are turned round: fern leads now, and wick finds his way back through her
        // invitation.
        Call(fern, wick);
        wick.WaitFor(Hired);
        wick.Wait(2);
        wick.Save("party-15-gathered-again");
        SetOut(fern, wick);

        // One is gone in the middle of it, and the other plays on.
        wick.Close();
        fern.WaitUntil(() => fern.Where(Wick) == null);
        // A new dungeon has begun, so fighting by themselves has to be switched on again.
        FightByThemselves(fern);
        Win(service, Fern, "Back to the party", fern);
        fern.Wait(2);
        fern.Save("party-7-result");
        fern.Click("BtnParty");
        fern.WaitFor("Set out");
        fern.Wait(2);
        fern.Save("party-8-back");
        fern.Close();
    }

    /// <summary>
    /// Two runs in a row show that the party survives a victory and can set out again without being
    /// gathered anew.
    /// </summary>
    [Fact, Long]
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
        // Each run ends with both back in the lobby, which is where SetOut has to find the friend.
        for (var run = 1; run <= 2; run++)
        {
            SetOut(wick, fern);
            FightByThemselves(wick, fern);
            Win(service, Wick, "Back to the party", wick, fern);
            wick.Wait(1.5);
            wick.Save($"party-9-victory-{run}");
            fern.Save($"party-9-victory-{run}-friend");
            // After a while the result leads back by itself.
            wick.WaitUntil(() => wick.Shows("Set out") && !wick.Shows("On the way"));
        }
        wick.Save("party-10-once-more");
        wick.Close();
        fern.Close();
    }

    /// <summary>Somebody who goes with hired help lets the dungeon begin again by itself until he has had enough.</summary>
    [Fact, Long]
    public void OneAloneRepeatsADungeon()
    {
        using var service = new RunningService("--level", "30", "--test");
        using var wick = RunningGame.Begin(service, Wick);
        OpenLobby(wick);
        wick.Click("BtnInvite");
        Hire(wick);
        wick.Click("BtnDone");
        wick.Click("BtnRepeat");
        wick.Click("BtnStart");
        // Living crabs show that the dungeon has really begun; Win would otherwise ask too early.
        wick.WaitUntil(() => wick.CountLiving("Bell Crab") > 0);
        // While the dungeon repeats, the result offers to stop instead of leading back to the
        // party.
        Win(service, Wick, "Stop repeating", wick);
        wick.Wait(1.5);
        wick.Save("party-16-repeating");
        // Crabs live again although nobody has clicked, so the second run began by itself.
        wick.WaitUntil(() => wick.CountLiving("Bell Crab") > 0);
        // Stopping is asked for in the middle of the second run, which is still played to its end.
        // Its result therefore leads back to the party, and the sum counts 2 runs.
        wick.Click("BtnStop");
        wick.Click("BtnRight");
        wick.Wait(1);
        wick.Save("party-17-last-time");
        Win(service, Wick, "Back to the party", wick);
        wick.Click("BtnParty");
        wick.WaitFor("Runs completed: 2");
        wick.Wait(1);
        wick.Save("party-18-sum");
        wick.Close();
    }

    /// <summary>
    /// The friend can only accept once the request is sent, so his half is finished first. Both
    /// close their windows at the end, because the next step opens the menu again.
    /// </summary>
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
        OpenLobby(wick);
        // Hiring is handed over as an action, so that it happens while the window for inviting is
        // still open.
        Invite(wick, fern, () => Hire(wick));
        fern.WaitFor(Hired);
        fern.Wait(2);
        fern.Save("party-4-gathered");
    }

    /// <summary>Everybody who reads the invitations can come.</summary>
    private static void Call(RunningGame leader, RunningGame reader)
    {
        leader.Click("BtnCall");
        leader.Click("BtnPost");
        leader.Click("OK");
        leader.Click("BtnDone");
        reader.Press("Return");
        reader.Click("TabAll");
        // The words are looked for within the chat only, where a click on them opens the
        // invitation.
        reader.Click("UIChattingWidget>Who joins?");
        reader.WaitUntilItStands("BtnEnter");
        reader.Save("party-19-called");
        reader.Click("BtnEnter");
    }

    private static void OpenLobby(RunningGame leader)
    {
        leader.Press("o");
        leader.Click("Dungeons");
        leader.Click("Yes");
        leader.Click("BtnGo");
        // Whatever is clicked before the service has answered is lost.
        leader.WaitUntilItStands("BtnDetails");
    }

    /// <summary>
    /// Two programs take turns here: the leader asks, the friend agrees, and only then does the
    /// leader go on. The others run before BtnDone closes the window they need.
    /// </summary>
    private static void Invite(RunningGame leader, RunningGame friend, Action? others = null)
    {
        leader.Click("BtnInvite");
        leader.Click("TabFriends");
        leader.Click("BtnChoose");
        friend.WaitUntilItStands("BtnYes");
        friend.Save("party-3-invited");
        friend.Click("BtnYes");
        others?.Invoke();
        leader.Click("BtnDone");
    }

    /// <summary>
    /// Needs the window that BtnInvite opens, and leaves it open for the caller to close.
    /// </summary>
    private static void Hire(RunningGame leader)
    {
        leader.Click("TabHired");
        leader.Click("BtnChoose");
        // He also stands among those who can be hired, and whatever is clicked before the service has answered is lost.
        leader.WaitFor("Party>" + Hired);
    }

    private static void SetOut(RunningGame leader, RunningGame friend)
    {
        // Whoever was just about to leave comes along, too, and nobody asks him any more.
        friend.WaitUntilItStands("UIDungeonLobbyScene");
        // Escape brings up the question about leaving, which is left unanswered on purpose; the
        // setting out has to take it away, as the last line checks.
        friend.Press("Escape");
        friend.WaitUntilItStands("BtnRight");
        // The message soon goes away, so the leader's clicks are passed in and the watch for it
        // can surround them.
        friend.WaitForPassing("The party sets out", () =>
        {
            leader.Click("BtnStart");
            leader.Click("BtnRight");
        });
        friend.Save("party-5-setting-out");
        // Both programs have to show both players, four sightings in all, before anybody fights.
        foreach (var game in new[] { leader, friend }) game.WaitUntil(() => game.Where(Wick) != null && game.Where(Fern) != null);
        friend.WaitFor("Stick");
        Assert.False(friend.Shows("BtnRight"));
    }

    /// <summary>
    /// Each program is switched on its own, and again after every SetOut in the tests with two
    /// players.
    /// </summary>
    private static void FightByThemselves(params RunningGame[] games)
    {
        foreach (var game in games)
        {
            game.Press("z");
            game.Press("z");
        }
    }

    /// <summary>Sooner than they would.</summary>
    private static void Win(RunningService service, string fighter, string then, params RunningGame[] games)
    {
        // The request is repeated at each look, since one may not be enough for all that is still
        // to come, until every given program shows the text. The look cannot await, so it blocks
        // on the answer. At least one game is needed, as the first does the waiting.
        games[0].WaitUntil(() =>
        {
            service.Ask("exhaust/" + fighter).Wait();
            return Array.TrueForAll(games, game => game.Shows(then));
        });
        games[0].WaitFor("Victory");
    }

    /// <summary>
    /// If either is not to be found the distance is infinite, so a wait for less than 8 goes on
    /// instead of ending by mistake.
    /// </summary>
    private static float Distance(RunningGame game, string one, string other) =>
        game.Where(one) is { Place: var here } && game.Where(other) is { Place: var there } ? Vector2.Distance(here, there) : float.PositiveInfinity;

    /// <summary>
    /// The same name is typed at the sign-in and then given to the character.
    /// </summary>
    private static void Begin(RunningGame game, string name)
    {
        game.Click("Placeholder");
        game.Type(name);
        game.BeginAs(name);
    }
}
