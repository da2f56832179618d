using Play.Driver;

namespace Play.Walks;

/// <summary>Out of the town's gate, into the claws of a crab, and back on one's feet in each way that a field offers.</summary>
public sealed class FieldWalk
{
    private const string Own = "wick", Lamplighter = "Maud Tallow", Fallen = "You have fallen";

    [Fact]
    public void WhoFallsInTheSaltFlatsPaysOrGoesHome()
    {
        using var game = new RunningGame();
        game.BeginAs(Own);
        game.WaitFor(Lamplighter);
        GoOut(game);
        game.Wait(seconds: 1);
        game.Save("field-1-salt-flats");

        Fall(game);
        game.Save("field-2-fallen");
        game.Click("BtnRevive");
        game.WaitUntil(() => !game.Shows(Fallen));
        game.Wait(seconds: 2);
        game.Save("field-3-up-again");

        game.WaitFor(Fallen);
        game.Click("BtnTown");
        game.WaitUntil(() => game.Where(Lamplighter) != null);
        game.WaitFor("Stick");
        game.Wait(seconds: 1);
        game.Save("field-4-back-in-town");
        game.HoldUntil("w", () => game.Shows("Talk"));
        game.Close();
    }

    private static void GoOut(RunningGame game)
    {
        game.Steer(Own, [new(-10, 16), new(-30, 17), new(-45, 17)]);
        game.WaitUntil(() => game.Where(Lamplighter) == null && game.Where(Own) != null);
        game.WaitFor("Stick");
    }

    private static void Fall(RunningGame game)
    {
        game.Steer(Own, [new(20, 0), new(-4, -3)]);
        game.WaitFor(Fallen);
        game.WaitUntilItStands("BtnRevive");
    }
}
