using System.Diagnostics;
using Play.Driver;

namespace Play.Walks;

/// <summary>Somebody goes to see the guardians run, cheers one on, runs beside it, and hears how it went.</summary>
public sealed class RaceWalk
{
    private const string Own = "wick";

    /// <summary>From one race to the next.</summary>
    private const int Cycle = 135;

    private const int NobodyChosen = 20000040, NothingToTakeBack = 20000051;

    [Fact, Long]
    public async Task ARaceIsWatchedFromTheStakesToThePayOut()
    {
        // One race begins at noon, by the service's clock a little later than by this one.
        var watch = Stopwatch.StartNew();
        using var service = new RunningService("--test", "--level", "20", "--now", "2026-12-28T12:00:00Z");
        using var game = RunningGame.Begin(service, Own);
        await service.Ask($"money/{Own}/Gold/5000");
        // However slow the machine is, there is all the time to cheer.
        await service.Ask($"advance/{TimeSpan.FromSeconds(Cycle - (int)watch.Elapsed.TotalSeconds % Cycle)}");
        game.Click("BtnRace");
        game.Click("BtnRight");
        game.WaitFor("Spectators");
        // The way leads to the last results until the runners are chosen.
        game.WaitFor("Way>Cheer");
        game.Wait(1);
        game.Save("race-1-track");

        game.Press("e");
        game.WaitFor("BtnCheer");
        game.Wait(1);
        game.Save("race-2-cheer");
        foreach (var (press, refusal) in ((string, int)[])[("BtnCheer", NobodyChosen), ("BtnClear", NothingToTakeBack)])
        {
            game.Click(press);
            game.WaitFor(Words.OfMessage(refusal, inKorean: false));
            game.Save($"race-2-{press}");
        }
        // One of them has to win.
        for (var lane = 1; lane <= 5; lane++) game.Click($"C{lane}>BtnMore");
        game.Save("race-3-chosen");
        game.Click("BtnCheer");
        game.WaitFor("BtnYes");
        game.Save("race-4-question");
        game.Click("BtnYes");
        game.WaitFor("Cheers: 1");
        game.Save("race-5-cheered");
        game.Press("Escape");
        game.WaitFor("Stick");

        // More than a minute is left to cheer for whoever was quick.
        game.Wait(25);
        game.WaitFor("Running");
        game.Wait(6);
        game.Save("race-6-running");
        game.Press("e");
        game.WaitFor("BtnFollow");
        game.Wait(1);
        game.Save("race-7-where");
        game.Click("BtnFollow");
        game.WaitFor("BtnNext");
        game.Wait(2);
        game.Save("race-8-beside");
        game.Click("BtnNext");
        game.Wait(1);
        game.Press("Escape");
        game.WaitFor("BtnFollow");
        game.Press("Escape");
        game.WaitFor("Stick");
        game.Wait(25);
        game.Save("race-9-finish");
        game.WaitFor("has won!");
        game.Save("race-10-winner");
        game.Click("BtnLeft");
        game.WaitFor("Best ever");
        game.Wait(1);
        game.Save("race-11-results");
        game.Press("Escape");
        game.WaitFor("Stick");
        game.Close();
    }
}
