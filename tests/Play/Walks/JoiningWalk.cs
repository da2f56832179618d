/*
 * Drives one game window against a test service through the guardians page: joining, awakening,
 * changing, the catalogue and an exploration. The test method first asks the service for guardians
 * and goods, then calls the private steps in turn. They share nothing but the game, and each
 * begins on the page where the step before it left off, so their order matters. At the end the
 * service is asked to advance and the program starts again, to see that the exploration has come
 * to its end.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Lets guardians become others: they join, awaken and change, and go exploring.</summary>
public sealed class JoiningWalk
{
    private const string Own = "wick";
    /// <summary>
    /// These go into the give requests as the item, so Gold with a count of 50_000 is sent as
    /// give/wick/0/50000.
    /// </summary>
    private const int Gold = 0, SingedWick = 330003, Iron = 330005, Bronze = 330006;

    /// <summary>
    /// Seven guardians are given, which leaves more than the four that Join needs.
    /// </summary>
    private static readonly int[] s_found = [331, 341, 351, 361, 371, 381, 391];

    [Fact]
    public async Task GuardiansBecomeOthersAndComeHomeAgain()
    {
        using var service = new RunningService("--test", "--level", "22", "--quest", "120");
        using var game = new RunningGame(options: ["--server", service.Address]);
        game.SignInAs(Own);
        game.BeginAs(Own);
        foreach (var guardian in s_found) await service.Ask($"guardian/{Own}/{guardian}");
        // One can tell these apart by what they know.
        await service.Ask($"guardian/{Own}/411/5");
        await service.Ask($"guardian/{Own}/303/3");
        // The cast gives the bracketed list its type; a foreach over such a list does not compile
        // without one.
        foreach (var (item, count) in ((int, int)[])[(Gold, 50_000), (SingedWick, 10), (Iron, 5), (Bronze, 5)]) await service.Ask($"give/{Own}/{item}/{count}");

        game.Press("o");
        game.Click("Guardians");
        Join(game);
        Awaken(game);
        Change(game);
        LookUp(game);
        Explore(game);

        // The exploration begun in Explore is still out when the service advances by 31 minutes.
        // The restart then signs in afresh, and BtnDone on the coast shows that the trip can be
        // ended.
        await service.Ask("advance/00:31:00");
        game.StartAgain();
        game.Click("BtnStart");
        game.Click("BtnEnter");
        game.Click("Enter the world");
        game.WaitUntilItStands("Stick");
        game.Press("o");
        // The page opens where somebody waits.
        game.Click("Guardians");
        game.Click("The Salt Coast");
        game.WaitUntilItStands("BtnDone");
        game.Wait(seconds: 0.5);
        game.Save("joining-10-home");
        game.Click("BtnDone");
        game.Close();
    }

    /// <summary>
    /// Begins and ends at the same request for four guardians. Seeing it again at the end shows
    /// that the page is ready for another choice before Awaken leaves it.
    /// </summary>
    private static void Join(RunningGame game)
    {
        game.Click("Side>Compose");
        game.WaitFor("Choose four guardians. Each group has to be full.");
        game.Click("Choose for me");
        game.WaitFor("Everybody agrees.");
        game.Wait(seconds: 0.5);
        game.Save("joining-00-chosen");
        game.Click("BtnJoin");
        game.WaitUntilItStands("C1");
        game.Save("joining-01-card");
        game.Click("C1");
        game.WaitUntilItStands("BtnDone");
        game.Save("joining-02-somebody");
        game.Click("BtnDone");
        game.WaitFor("Choose four guardians. Each group has to be full.");
    }

    private static void Awaken(RunningGame game)
    {
        game.Click("Side>Awaken");
        game.Click("+5");
        game.WaitUntilItStands("BtnPay");
        game.Save("joining-03-asleep");
        game.Click("BtnPay");
        game.WaitUntilItStands("BtnGo");
        game.Save("joining-04-who");
        game.Click("BtnGo");
        game.Click("C1");
        game.WaitUntilItStands("Good morning");
        game.Wait(seconds: 2);
        game.Save("joining-05-awake");
        game.Click("BtnDone");
    }

    /// <summary>
    /// Leaves the result with Escape instead of a button, and waits a second so that LookUp does
    /// not click while it is still closing.
    /// </summary>
    private static void Change(RunningGame game)
    {
        game.Click("Side>Change");
        game.Click("+3");
        game.Click("BtnPay");
        game.Click("BtnGo");
        game.WaitFor("It is somebody else now");
        game.Wait(seconds: 1);
        game.Save("joining-06-changed");
        game.Press("Escape");
        game.Wait(seconds: 1);
    }

    private static void LookUp(RunningGame game)
    {
        game.Click("Side>Catalogue");
        game.WaitUntilItStands("Unique");
        game.Click("Row>Slot");
        game.Click("Great form");
        game.Wait(seconds: 2);
        game.Save("joining-07-catalogue");
    }

    private static void Explore(RunningGame game)
    {
        game.Click("Side>Exploration");
        game.Click("The Salt Coast");
        game.Click("Row>Slot");
        game.Wait(seconds: 0.5);
        game.Save("joining-08-trip");
        game.Click("Off you go");
        // One trip has been sent out of the three that can be, so the count has to read 1 / 3.
        game.WaitFor("Exploring: 1 / 3");
        game.Wait(seconds: 0.5);
        game.Save("joining-09-out");
    }
}
