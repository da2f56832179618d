using Play.Driver;

namespace Play.Walks;

/// <summary>From the quay into the diving bell, through the belfry by the automatic fight, and back with what it paid.</summary>
public sealed class DungeonWalk
{
    private const string Own = "wick", First = "Bell Crab", Boss = "The Sexton";

    [Fact]
    public void AloneThroughTheBelfry()
    {
        using var service = new RunningService("--level", "30");
        using var game = new RunningGame(options: ["--server", service.Address]);
        game.Click("Placeholder");
        game.Type(Own);
        game.BeginAs(Own);
        game.Steer(Own, [new(-9.6f, 2.6f)]);
        game.WaitUntil(() => game.Where(First) != null);
        game.Save("dungeon-1-entered");
        game.Press("z");
        game.Press("z");
        game.Wait(6);
        game.Save("dungeon-2-fight");
        game.WaitUntil(() => game.Where(Boss) != null);
        game.Wait(2);
        game.Save("dungeon-3-boss");
        game.WaitUntil(() => game.Shows("BtnExit"));
        game.WaitFor("Victory");
        game.Wait(2);
        game.Save("dungeon-4-result");
        game.Click("BtnExit");
        game.WaitFor("Maud Tallow");
        game.Close();
    }
}
