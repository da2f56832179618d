using Play.Driver;

namespace Play.Walks;

/// <summary>From the menu into battles against other players, and out again.</summary>
public sealed class PvpWalk
{
    private const string Own = "wick";

    [Fact]
    public async Task ACrewIsFoundAndHoldsTheBreakwaterUntilTimeIsUp()
    {
        using var service = new RunningService("--level", "30", "--test", "--now", "2026-12-28T10:00:00Z");
        using var game = RunningGame.Begin(service, Own);
        GoToTheQuay(game);
        game.Save("pvp-2-lobby");
        game.Click("Look for a battle");
        // Whoever passes the time in the shop is called back.
        game.Click("UIPvpHonorScene>Cost1");
        game.WaitFor("UIShopScene");
        game.WaitFor("Both crews are complete");
        game.WaitFor("Stick");
        game.Wait(10);
        game.Save("pvp-3-battle");
        await service.Ask("advance/00:05:00");
        game.WaitUntil(() => game.Shows("Leave") || game.Shows("OK"));
        // A victory has several rewards, and each is told two seconds after the last one.
        game.Wait(6);
        while (game.Shows("OK")) game.Click("OK");
        game.WaitUntilItStands("Leave");
        game.Save("pvp-4-result");
        game.Click("Leave");

        // The lobby from which one set out is open again.
        game.WaitUntilItStands("Look for a battle");
        game.Close();
    }

    [Fact]
    public async Task TwoPlayersMeetOnTheBreakwaterAndOneOfThemLeavesIt()
    {
        const string Other = "fern";
        using var service = new RunningService("--level", "30", "--test", "--now", "2026-12-28T10:00:00Z");
        using var game = RunningGame.Begin(service, Own);
        using var other = RunningGame.Begin(service, Other);
        GoToTheQuay(game);
        GoToTheQuay(other);
        game.Click("Look for a battle");
        other.Click("Look for a battle");
        game.WaitFor("Stick");
        other.WaitFor("Stick");
        game.WaitUntil(() => game.Shows(Other));
        game.Save("pvp-5-line-up");

        // Somebody with one breath left falls at the first blow, and sees how the battle stands until he is up again.
        other.SetKey("space", true);
        game.SetKey("space", true);
        for (var breaths = 0; !game.Shows("Get up here"); breaths++)
        {
            Assert.True(breaths < 500, "Nobody wants to hit him.");
            await service.Ask("weaken/" + Own);
            game.Wait(0.3);
        }
        game.SetKey("space", false);
        game.Save("pvp-6-fallen");
        game.WaitUntil(() => !game.Shows("Get up here"));

        other.SetKey("space", false);
        // The notice goes by itself.
        game.WaitForPassing("Somebody has left the battle.", () =>
        {
            other.Press("Escape");
            other.Click("Yes");
        });
        other.WaitUntilItStands("You left early");
        other.Save("pvp-7-has-to-wait");
        await service.Ask("advance/00:05:00");
        game.WaitUntil(() => game.Shows("Leave") || game.Shows("OK"));
        game.Close();
        other.Close();
    }

    private static void GoToTheQuay(RunningGame game)
    {
        game.Press("o");
        game.Click("Player battles");
        game.Click("Yes");
        game.WaitUntilItStands("Crimson Duel");
        game.Save("pvp-1-modes");
        game.Click("BtnHours");
        game.WaitUntilItStands("textBattleTime");
        game.Save("pvp-1-hours");
        game.Click("textBattleTime");
        game.Click("Crews>BtnEnter");
        game.WaitUntilItStands("Look for a battle");
    }
}
