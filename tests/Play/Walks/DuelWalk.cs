using Play.Driver;

namespace Play.Walks;

/// <summary>From the menu to somebody near one's rank, through a duel, and to the lists that it changes.</summary>
public sealed class DuelWalk
{
    private const string Own = "spar";

    [Fact]
    public void AReflectionIsChallengedAndTheDuelEntersTheLists()
    {
        using var service = new RunningService("--level", "30", "--test", "--now", "2026-12-28T10:00:00Z");
        using var game = RunningGame.Begin(service, Own);
        game.Press("o");
        game.Click("Player battles");
        game.Click("Yes");
        game.WaitUntilItStands("Crimson Duel");
        game.Click("Duel>BtnEnter");
        game.WaitUntilItStands("Around you");
        game.Wait(3);
        game.Save("duel-1-lobby");
        game.Click("BtnPrev");
        game.Wait(3);
        game.Save("duel-2-best");
        game.Click("BtnNext");
        game.Wait(2);
        game.Click("Challenge");
        game.WaitUntil(() => game.Shows("against"));
        game.Save("duel-3-introduction");
        game.WaitUntilItStands("Give up");
        game.Wait(6);
        game.Save("duel-4-fight");
        game.WaitUntil(() => game.Shows("Leave") || game.Shows("OK"));
        game.Wait(3);
        while (game.Shows("OK")) game.Click("OK");
        game.WaitUntilItStands("Leave");
        game.Save("duel-5-result");
        game.Click("Leave");

        // The lobby from which one set out is open again.
        game.WaitUntilItStands("Last duels");
        game.Wait(3);
        game.Click("Last duels");
        game.WaitUntilItStands("You challenged");
        game.Save("duel-6-last");
        game.Press("Escape");
        game.Click("The best");
        game.WaitUntilItStands("This season");
        game.Save("duel-7-ranks");
        game.Click("This season");
        game.Wait(1);
        game.Save("duel-8-season");
        game.Close();
    }
}
