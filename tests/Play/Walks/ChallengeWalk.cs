/*
 * Plays the errands, the floors of Velmarch and the Lamp Tower, each to a victory and to a defeat.
 * Choose leads from the world to a challenge, Fight sets the character fighting, and Win and the
 * "weaken" requests hasten the outcome through the service. Each test has a service and a game of
 * its own, so none depends on what another left behind. The service must run with "--test", or
 * these requests are not allowed.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>From the menu into the challenges that one plays alone, and out again.</summary>
public sealed class ChallengeWalk
{
    private const string Own = "wick";
    /// <summary>
    /// The tower's last floor, after which the closing words are awaited instead of a further
    /// floor.
    /// </summary>
    private const int Top = 15;

    [Fact, Long]
    public async Task AnErrandIsRunAndPaidAndAFloorClimbed()
    {
        // A Monday: lenses are ground.
        using var service = new RunningService("--level", "30", "--test", "--now", "2026-12-28T10:00:00Z");
        using var game = RunningGame.Begin(service, Own);
        game.Press("o");
        game.Click("Challenges");
        game.Click("Yes");
        game.WaitUntilItStands("Velmarch");
        game.Save("challenge-1-page");
        game.Click("Errands after Dark");
        game.Click("The Lens Grinder's Room");
        game.Click("Lv. 10");
        game.Save("challenge-2-errands");
        game.Click("BtnEnter");
        Fight(game, "Wickling");
        game.Save("challenge-3-errand");
        // Fight returns while the enemy may still live; the errand is over only when the exit
        // button shows.
        game.WaitUntil(() => game.Shows("BtnExit"));
        game.Wait(1);
        game.Save("challenge-4-errand-result");
        game.Click("BtnExit");

        // The page from which one went in is open again. The second time it goes wrong.
        game.WaitUntilItStands("Left today");
        game.Click("The Lens Grinder's Room");
        game.Click("Lv. 10");
        game.Click("BtnEnter");
        // The errand must have begun before the key is pressed and the hero weakened.
        game.WaitUntil(() => game.CountLiving("Wickling") > 0);
        // Wicklings let be who lets them be.
        game.Press("z");
        // Weakens the hero again each round, as one blow may not follow at once. The rounds are
        // limited to 120, with pauses of 0.3 adding up to 36; the WaitFor below then decides
        // whether the defeat came.
        for (var i = 0; i < 120 && !game.Shows("Not tonight"); i++)
        {
            await service.Ask("weaken/" + Own);
            game.Wait(0.3);
        }
        game.WaitFor("Not tonight");
        game.Wait(0.6);
        game.Save("challenge-4-errand-lost");
        game.Click("BtnExit");
        game.WaitUntilItStands("Left today");
        game.Press("Escape");
        game.Click("Velmarch");
        game.WaitUntilItStands("Highest so far");
        game.Save("challenge-5-floors");
        game.Click("BtnEnter");
        Fight(game, "Tide Crab");
        game.WaitUntil(() => game.Shows("BtnNext"));
        game.Save("challenge-6-floor-cleared");
        // Leaves although the next floor is offered; going out has to be confirmed.
        game.Click("BtnOut");
        game.Click("Yes");
        game.WaitUntilItStands("Highest so far");
        game.Close();
    }

    /// <summary>Five floors up, down on the sixth, and the next day friends clear the lower ones.</summary>
    [Fact, Long]
    public async Task VelmarchIsLostAndSweptTheNextDay()
    {
        using var service = new RunningService("--level", "30", "--test", "--now", "2026-12-28T10:00:00Z");
        using var game = RunningGame.Begin(service, Own);
        Choose(game, "Velmarch");
        game.WaitUntilItStands("Highest so far");
        game.Click("BtnEnter");
        // Each round clears a floor and steps onto the next, so the click in round five leads to
        // the sixth floor, where the hero is to fall.
        for (var floor = 1; floor <= 5; floor++)
        {
            // Fighting is switched on once, on the first floor, and no later round presses the key
            // again.
            if (floor == 1) Fight(game, "Tide Crab");
            Win(game, service, () => game.Shows("BtnNext"));
            game.Click("BtnNext");
        }
        // The request is repeated at each check until the offer to revive shows. It is waited for
        // in place, because the condition is a plain function that cannot await.
        game.WaitUntil(() =>
        {
            service.Ask("weaken/" + Own).Wait();
            return game.Shows("BtnRevive");
        });
        game.Wait(1);
        game.Save("challenge-7-fallen");
        game.Click("BtnTown");
        game.WaitUntilItStands("Highest so far");

        // The service's clock moves on by one day, written as days, then hours, minutes and
        // seconds. The sweep is looked for only after that.
        game.StartAgain(meanwhile: () => service.Ask("advance/1.00:00:00").Wait());
        game.Click("BtnStart");
        game.Click("BtnEnter");
        game.Click("Enter the world");
        game.WaitFor("Stick");
        await service.Ask("money/" + Own + "/Gold/5000");
        Choose(game, "Velmarch");
        game.WaitUntilItStands("BtnSweep");
        game.Save("challenge-8-friends-offer");
        game.Click("BtnSweep");
        game.WaitUntilItStands("BtnOk");
        game.Wait(1);
        game.Save("challenge-9-swept");
        game.Click("BtnOk");
        game.Close();
    }

    [Fact, Long]
    public void TheTowerIsClimbedToItsTop()
    {
        using var service = new RunningService("--level", "30", "--test");
        using var game = RunningGame.Begin(service, Own);
        // It costs more each time to get up again.
        service.Ask("money/" + Own + "/BonusCash/500").Wait();
        Choose(game, "Lamp Tower");
        game.Click("BtnStart");
        game.WaitFor("So far");
        // The hands are free when the service says so.
        game.WaitFor("Stick");
        while (!game.Shows("With skills")) game.Press("z");
        game.Save("challenge-10-tower");
        // Starts at 2, because the climb begins on the first floor and each round ends when the
        // next one is shown. With Top at 15 that makes 14 rounds; the fifteenth floor is won by
        // the call after the loop.
        for (var floor = 2; floor <= Top; floor++)
        {
            Win(game, service, () => game.Shows($"Floor {floor}"));
            // The list is opened partway up, once the sixth floor is reached.
            if (floor == 6) ShowList();
        }
        Win(game, service, () => game.Shows("The light is yours"));
        game.Wait(2);
        game.Save("challenge-12-tower-won");
        game.Click("BtnExit");
        game.WaitFor("Errands after Dark");
        game.Close();

        void ShowList()
        {
            game.Click("More");
            game.Wait(0.5);
            game.Save("challenge-11-tower-list");
        }
    }

    [Fact]
    public void WhoFallsInTheTowerSeesHowFarHeCame()
    {
        using var service = new RunningService("--level", "30", "--test");
        using var game = RunningGame.Begin(service, Own);
        Choose(game, "Lamp Tower");
        game.Click("BtnStart");
        game.WaitFor("So far");
        // No fighting is switched on here: the hero is weakened at each check until the way out is
        // offered, and he takes it instead of getting up.
        game.WaitUntil(() =>
        {
            service.Ask("weaken/" + Own).Wait();
            return game.Shows("Leave the tower");
        });
        game.Click("Leave the tower");
        game.WaitFor("The light stays where it is");
        game.Wait(1.5);
        game.Save("challenge-13-tower-lost");
        game.Click("BtnExit");
        game.WaitFor("Errands after Dark");
        game.Close();
    }

    /// <summary>
    /// Needs the world in view with no page open, and returns right after the last click, so the
    /// caller waits for the page it expects.
    /// </summary>
    private static void Choose(RunningGame game, string mode)
    {
        game.Press("o");
        game.Click("Challenges");
        game.Click("Yes");
        game.Click(mode);
    }

    /// <summary>
    /// Sooner than one would by oneself. On a busy machine more blows land before the hero strikes back, and nobody heals him between the floors:
    /// if he falls, he gets up again.
    /// </summary>
    private static void Win(RunningGame game, RunningService service, Func<bool> isWon) => game.WaitUntil(() =>
    {
        // Getting up comes first, so that a fallen hero does not hold up the round. The goal is
        // checked last, so at least one "exhaust" is sent even if it is already reached.
        game.ClickUnlessItGoes("BtnRevive");
        service.Ask("exhaust/" + Own).Wait();
        return isWon();
    });

    /// <summary>
    /// Waits for a living enemy before pressing the key, then gives the fight a moment. It does not
    /// wait for the victory; that is left to the caller.
    /// </summary>
    private static void Fight(RunningGame game, string enemy)
    {
        game.WaitUntil(() => game.CountLiving(enemy) > 0);
        game.Press("z");
        game.Press("z");
        game.Wait(3);
    }
}
