using Play.Driver;

namespace Play.Walks;

/// <summary>From the menu into the challenges that one plays alone, and out again.</summary>
public sealed class ChallengeWalk
{
    private const string Own = "wick";

    [Fact]
    public void AnErrandIsRunAndPaidAndAFloorClimbed()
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
        game.WaitUntil(() => game.Shows("BtnExit"));
        game.Wait(1);
        game.Save("challenge-4-errand-result");
        game.Click("BtnExit");

        // The page from which one went in is open again.
        game.WaitUntilItStands("Left today");
        game.Press("Escape");
        game.Click("Velmarch");
        game.WaitUntilItStands("Highest so far");
        game.Save("challenge-5-floors");
        game.Click("BtnEnter");
        Fight(game, "Tide Crab");
        game.WaitUntil(() => game.Shows("BtnNext"));
        game.Save("challenge-6-floor-cleared");
        game.Click("BtnOut");
        game.Click("Yes");
        game.WaitUntilItStands("Highest so far");
        game.Close();
    }

    private static void Fight(RunningGame game, string enemy)
    {
        game.WaitUntil(() => game.CountLiving(enemy) > 0);
        game.Press("z");
        game.Press("z");
        game.Wait(3);
    }
}
