using System.Numerics;
using Game.Tests.World.Commanders;

namespace Game.Tests.World;

/// <summary>What characters cost while they merely stand there.</summary>
public sealed class CrowdTests : CharacterHost
{
    private const int TideCrab = 2001;

    [Fact]
    public void A_crowd_takes_no_memory()
    {
        var meadow = new Meadow();
        meadow.EnterOwn();
        for (var i = 1; i <= 5; i++)
        {
            meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(i, 0, 2)));
            meadow.Enter<Monster>(meadow.MonsterOf(TideCrab, new Vector3(i, 0, 4)));
        }
        Frames(200);
        // Now and then something happens; a cost of every frame is in the cheapest, too.
        Assert.Equal(0, Enumerable.Range(0, 30).Min(_ => CostOfFrame()));
    }

    private long CostOfFrame()
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.Tick();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
