using Play.Driver;

namespace Play.Walks;

/// <summary>Two players find each other on the ladder of the crimson duel: one gives up, the other wins, and both read of it in the lists.</summary>
public sealed class DuelWalk
{
    private const string Own = "spar", Other = "fern";

    [Fact, Long]
    public async Task AReflectionIsChallengedAndTheDuelEntersTheLists()
    {
        using var service = new RunningService("--level", "30", "--test", "--now", "2026-12-28T10:00:00Z");
        using var other = RunningGame.InKorean("--server", service.Address);
        other.SignInAs(Other);
        other.BeginAs(Other);
        GoToTheJetty(other);
        other.Save("duel-1-lobby");
        // Whoever calls for others is done with the one at whom he looked.
        other.Click("P1>BtnLook");
        other.WaitUntilItStands("Equipment");
        other.Click("BtnWait");
        other.Click("BtnPay");
        other.WaitUntil(() => !other.Shows("Equipment") && !other.Shows("Loading"));
        other.Click("P1>BtnChallenge");
        other.WaitUntilItStands("BtnGiveUp");
        other.Save("duel-2-fight");
        other.Click("BtnGiveUp");
        other.Click("BtnRight");
        other.WaitUntilItStands("BtnExit");
        other.Save("duel-3-given-up");
        // What waits in the mail is told over the result.
        other.Click("확인");
        other.Click("BtnExit");

        // Whom somebody plays is shown before all others.
        using var game = RunningGame.Begin(service, Own);
        GoToTheJetty(game);
        game.Click("P2>BtnLook");
        game.WaitUntilItStands("Equipment");
        game.Wait(1);
        game.Save("duel-4-profile");
        // Whoever looks at somebody else from there finds all portraits in their places again.
        game.Click("BtnBest");
        game.Click("Sandpiper");
        game.Wait(2);
        game.Press("Escape");
        game.Press("Escape");
        Turn("BtnPrev");
        Turn("BtnPrev");
        game.Wait(2);
        game.Save("duel-5-best");
        Turn("BtnNext");
        Turn("BtnNext");
        game.WaitUntilItStands(Other);
        game.Wait(1);
        game.Click("P2>BtnChallenge");
        game.WaitUntil(() => game.Shows("against"));
        game.Save("duel-6-introduction");
        game.WaitUntilItStands("Give up");
        game.Wait(4);
        game.Save("duel-7-fight");
        while (!game.Shows("BtnExit"))
        {
            await service.Ask($"weaken/{Own}/others");
            game.Wait(0.5);
        }
        game.WaitFor("The jetty is yours");
        game.Save("duel-8-won");
        game.Wait(6);
        while (game.Shows("OK")) game.Click("OK");
        game.Click("Leave");

        // The lobby from which one set out is open again.
        game.WaitUntilItStands("Last duels");
        game.Wait(2);
        game.Click("The best");
        game.WaitUntilItStands("This season");
        game.Click("This season");
        game.Wait(1);
        game.Save("duel-9-season");
        game.Close();
        other.Click("BtnLast");
        other.WaitUntilItStands(Own);
        other.Save("duel-10-last");
        other.Close();

        // Pages stay until all portraits are drawn.
        void Turn(string button)
        {
            game.WaitUntil(() => !game.Shows("Loading"));
            game.Click(button);
        }
    }

    private static void GoToTheJetty(RunningGame game)
    {
        game.Press("o");
        game.Click("Battles");
        game.Click("BtnRight");
        game.Click("Duel>BtnEnter");
        game.WaitUntilItStands("BtnChallenge");
        game.Wait(3);
    }
}
