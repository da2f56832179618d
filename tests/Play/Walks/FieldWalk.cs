using Play.Driver;

namespace Play.Walks;

/// <summary>A newcomer's first hunt: out of the town's gate, a crab killed, three crabs too many, and home on foot.</summary>
public sealed class FieldWalk
{
    private const string Own = "wick", Lamplighter = "Maud Tallow", Crab = "Toll Crab", Fallen = "You have fallen";

    [Fact]
    public void ANewcomerKillsFallsGetsUpAndWalksHome()
    {
        using var game = new RunningGame();
        game.BeginAs(Own);
        game.WaitFor(Lamplighter);
        game.Steer(Own, [new(-10, 16), new(-30, 17), new(-45, 17)]);
        game.WaitUntil(() => game.Where(Lamplighter) == null && game.Where(Own) != null);
        game.WaitFor("Stick");
        game.Wait(seconds: 1);
        game.Save("field-1-salt-flats");

        game.Steer(Own, [new(20, 2), new(-4, -2)]);
        var crabs = game.CountLiving(Crab);
        game.HoldUntil("space", () => game.CountLiving(Crab) < crabs);
        game.Save("field-2-killed");

        // Whoever stands still among the others does not stand for long.
        game.WaitUntil(() => game.Shows(Fallen));
        game.WaitUntilItStands("BtnRevive");
        game.Save("field-3-fallen");
        game.Click("BtnRevive");
        game.WaitUntil(() => !game.Shows(Fallen));
        game.Wait(seconds: 0.5);
        game.Save("field-4-up-again");

        game.Steer(Own, [new(20, 2), new(44, 0), new(55, 0)]);
        game.WaitUntil(() => game.Where(Lamplighter) != null);
        game.WaitFor("Stick");
        game.Wait(seconds: 1);
        game.Save("field-5-home");
        game.Close();
    }
}
