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
        game.Press("o");
        game.Click("Player battles");
        game.Click("Yes");
        game.WaitUntilItStands("Crimson Duel");
        game.Save("pvp-1-modes");
        game.Click("Crews>BtnEnter");
        game.WaitUntilItStands("Look for a battle");
        game.Save("pvp-2-lobby");
        game.Click("Look for a battle");
        game.WaitFor("Stick");
        game.Wait(10);
        game.Save("pvp-3-battle");
        await service.Ask("advance/00:05:00");
        game.WaitUntil(() => game.Shows("Leave") || game.Shows("OK"));
        while (game.Shows("OK")) game.Click("OK");
        game.WaitUntilItStands("Leave");
        game.Save("pvp-4-result");
        game.Click("Leave");

        // The lobby from which one set out is open again.
        game.WaitUntilItStands("Look for a battle");
        game.Close();
    }
}
