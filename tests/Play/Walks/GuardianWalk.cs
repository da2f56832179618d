/*
 * Drives one game through the care of guardians, on a page that is opened once. The test hands out
 * gold, bonus cash and guardians before the page is opened, then takes one along and calls
 * LookAround, Grow, Learn and MoreRoom, which work on that same page and leave it ready for the
 * next. Only then is the page closed, to see the companion standing beside the player.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Looks after guardians: takes one along, lets it grow and learn, and buys room for others.</summary>
public sealed class GuardianWalk
{
    private const string Own = "wick";
    private const int Fortune = 60_000, Gold = 0, Rare = 303;

    /// <summary>
    /// Several numbers occur more than once, 303 three times, so there is enough to be used up in
    /// Grow. Two more of 303 follow in the test, told apart by knowing 1 and 2; Learn needs these
    /// two.
    /// </summary>
    private static readonly int[] s_found = [305, 303, 303, 303, 313, 301, 301, 311, 311, 321, 302, 322];

    [Fact]
    public async Task GuardiansGrowUpWithTheirFriend()
    {
        using var service = new RunningService("--test", "--level", "22", "--quest", "104");
        using var game = new RunningGame(options: ["--server", service.Address]);
        game.SignInAs(Own);
        game.BeginAs(Own);
        await service.Ask($"give/{Own}/{Gold}/{Fortune}");
        // Meant for MoreRoom, where room is bought at the end.
        await service.Ask($"money/{Own}/BonusCash/200");
        foreach (var guardian in s_found) await service.Ask($"guardian/{Own}/{guardian}");
        // One can tell them apart by what they know.
        foreach (var known in (int[])[1, 2]) await service.Ask($"guardian/{Own}/{Rare}/{known}");

        game.Press("o");
        game.Click("Guardians");
        game.WaitUntilItStands("Come with me");
        game.Wait(seconds: 1);
        game.Save("guardian-00-known");
        game.Click("Come with me");
        game.Wait(seconds: 1.2);
        game.Save("guardian-01-companion");
        LookAround(game);
        Grow(game);
        Learn(game);
        MoreRoom(game);
        game.Press("Escape");
        game.WaitUntilItStands("Stick");
        game.Press("c");
        game.Wait(seconds: 2);
        game.Save("guardian-09-beside");
        game.Close();
    }

    /// <summary>
    /// Changes the form and the lock and puts both back: the second click on the lock undoes the
    /// first, so that the later steps find the guardian free.
    /// </summary>
    private static void LookAround(RunningGame game)
    {
        game.Click("Great form");
        game.Wait(seconds: 2.5);
        game.Save("guardian-01-form");
        game.Click("As always");
        game.Click("Skills");
        game.Wait(seconds: 0.5);
        game.Save("guardian-01-skill");
        game.Click("Lock");
        game.Wait(seconds: 0.5);
        game.Save("guardian-01-locked");
        game.Click("Lock");
    }

    /// <summary>
    /// While the switch for looking is on, a click on a slot shows details and chooses nobody, so
    /// it has to be off again before the real choice. After paying, the picture of the light is
    /// taken by time, since it passes, and the result is awaited by its button.
    /// </summary>
    private static void Grow(RunningGame game)
    {
        game.Click("Raise");
        game.WaitUntilItStands("Choose for me");
        // Whoever only looks chooses nobody.
        game.Click("Look>Switch");
        game.Click("Slot");
        game.Wait(seconds: 0.5);
        game.Save("guardian-02-details");
        game.Click("Look>Switch");
        // Somebody in the bag waits to join, but whoever is chosen may also grow by others.
        game.WaitFor("Open the basket");
        game.Click("Slot");
        game.Click("Choose for me");
        game.Wait(seconds: 0.7);
        game.Save("guardian-03-joining");
        game.Click("BtnPay");
        game.Wait(seconds: 0.9);
        game.Save("guardian-04-light");
        game.WaitUntilItStands("BtnDone");
        game.Wait(seconds: 1.3);
        game.Save("guardian-05-grown");
        game.Click("BtnDone");
    }

    /// <summary>
    /// The order of the clicks counts: the first one, knowing 1, is to learn, and the second,
    /// knowing 2, is given for it. Because the first knows something already, paying opens a
    /// question, and only the answer to it brings the result.
    /// </summary>
    private static void Learn(RunningGame game)
    {
        game.Click("Teach");
        game.Click("BtnOrder");
        game.Click("Quality");
        game.Wait(seconds: 0.5);
        game.Save("guardian-06-whom");
        game.Click("+1");
        game.Click("+2");
        game.Wait(seconds: 0.5);
        game.Save("guardian-06-learning");
        game.Click("BtnPay");
        // It asks first: the other one knows something already.
        game.WaitUntilItStands("BtnRight");
        game.Save("guardian-06-sure");
        game.Click("BtnRight");
        game.WaitUntilItStands("BtnDone");
        game.Save("guardian-06-learnt");
        game.Click("BtnDone");
    }

    /// <summary>
    /// Closes its own window with Escape. The page beneath stays open for the caller to close.
    /// </summary>
    private static void MoreRoom(RunningGame game)
    {
        game.Click("BtnRoom");
        game.WaitUntilItStands("BtnBuy");
        game.Save("guardian-07-room");
        game.Click("BtnBuy");
        game.WaitFor("Your guardians have more room now.");
        game.Press("Escape");
    }
}
