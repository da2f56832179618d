using Play.Driver;

namespace Play.Walks;

/// <summary>From the quay into the diving bell, by the automatic fight as far as the Sexton, who is too much for one, and back ashore.</summary>
public sealed class DungeonWalk
{
    private const string Own = "wick", First = "Bell Crab", Boss = "The Sexton";

    [Fact]
    public async Task AloneAsFarAsTheSexton()
    {
        using var service = new RunningService("--level", "30", "--test");
        using var game = RunningGame.Begin(service, Own, place: 2);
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
        // Potions and good armour bring somebody back to his feet.
        for (var i = 0; i < 60 && !game.Shows("Washed ashore"); i++)
        {
            await service.Ask("weaken/" + Own);
            game.Wait(1);
        }
        game.WaitFor("Washed ashore");
        game.Wait(2);
        game.Save("dungeon-4-result");
        game.Click("BtnExit");
        game.WaitFor("Maud Tallow");
        game.Close();
    }
}
