using System.Numerics;
using Play.Driver;

namespace Play.Walks;

/// <summary>The first fight: out of the town's gate, up to a crab, and at it until it lies.</summary>
public sealed class FightWalk
{
    private const string Own = "wick", Lamplighter = "Maud Tallow", Crab = "Tide Crab";
    private const float InReach = 1.8f;

    [Fact]
    public void ANewcomerStrikesACrabUntilItDies()
    {
        using var game = new RunningGame();
        game.BeginAs(Own);
        game.WaitFor(Lamplighter);
        game.Steer(Own, [new(-10, 16), new(-30, 17), new(-45, 17)]);
        game.WaitUntil(() => game.Where(Crab) != null);
        game.WaitFor("Stick");

        var left = game.Where(Own)!.Value.Place;
        while (game.Where(Crab)!.Value.Place is var crab && Vector2.Distance(crab, left) > InReach * 2)
        {
            game.Steer(Own, [crab + Vector2.Normalize(left - crab) * InReach]);
            left = game.Where(Own)!.Value.Place;
        }
        while (!game.Shows("Combo")) game.Click("Attack");
        game.Save("fight-1-by-mouse");
        StrikeUntilItIsGone(game);
        game.Save("fight-2-by-key");
        game.Close();
    }

    /// <summary>The first crab that the game knows is the one at hand. When it has died and gone, the next one stands elsewhere.</summary>
    private static void StrikeUntilItIsGone(RunningGame game)
    {
        var last = game.Where(Crab)!.Value.Place;
        game.HoldUntil("space", () =>
        {
            var place = game.Where(Crab)!.Value.Place;
            var isAnother = Vector2.Distance(place, last) > InReach;
            last = place;
            return isAnother;
        });
    }
}
