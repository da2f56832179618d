using Play.Driver;

namespace Play.Walks;

/// <summary>A newcomer's first hunt: out of the town's gate, at a crab by mouse and by key until it lies, one blow too many, up again, and home.</summary>
public sealed class FieldWalk
{
    private const string Own = "wick", Lamplighter = "Maud Tallow", Crab = "Tide Crab", Gained = "experience", Fallen = "You have fallen";

    /// <summary>Beside the way to the field: the walk through the town is no part of this.</summary>
    private const string FieldGate = "2";

    [Fact]
    public void ANewcomerKillsFallsGetsUpAndWalksHome()
    {
        using var service = new RunningService("--test", "--gate", FieldGate);
        using var game = new RunningGame(1024, 600, "--server", service.Address);
        game.WaitFor("Placeholder");
        game.FillScreen();
        game.SignInAs(Own);
        game.BeginAs(Own, place: 6);
        game.WaitFor(Lamplighter);
        game.Steer(Own, [new(-45, 17)]);
        game.WaitUntil(() => game.Where(Crab) != null);
        game.WaitFor("Stick");
        game.Save("field-1-salt-flats");

        game.GoUpTo(Own, Crab);
        while (!game.Shows("Combo")) game.Click("Attack");
        game.Save("field-2-by-mouse");
        game.HoldUntil("space", () => game.Shows(Gained));
        game.Save("field-3-killed");

        // No crab waits to be struck, and many lie before they have struck back: the automatic fight goes on to the next one.
        // Potions drink themselves, until a blow comes before them.
        game.Press("z");
        game.WaitUntil(() =>
        {
            service.Ask("weaken/" + Own).Wait();
            return game.Shows(Fallen);
        });
        game.WaitUntilItStands("BtnRevive");
        game.Save("field-4-fallen");
        game.Click("BtnRevive");
        game.WaitUntil(() => !game.Shows(Fallen));
        game.Wait(seconds: 0.5);
        game.Save("field-5-up-again");

        game.Steer(Own, [new(44, 0), new(55, 0)]);
        game.WaitUntil(() => game.Where(Lamplighter) != null);
        game.WaitFor("Stick");
        game.Save("field-6-home");
        game.Close();
    }
}
