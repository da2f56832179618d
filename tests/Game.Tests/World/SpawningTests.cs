/*
 * Checks how groups of monsters count deaths, report being cleared and bring monsters back. The
 * tests put actors into the groups themselves and report deaths through OnActorDead, while Finish
 * runs the routine that Create returns.
 */
namespace Game.Tests.World;

/// <summary>Groups of monsters, driven as a server in the same program would.</summary>
public sealed class SpawningTests : GameHost
{
    [Fact]
    public void A_group_is_cleared_with_its_last_monster_and_tells_it_once()
    {
        var (first, second) = (AddGroup(monsters: 2), AddGroup(monsters: 3));
        var all = new SceneObject("All").AddComponent<SpawnGroupList>();
        all._SpawnGroupList.AddRange([first, second]);
        Frames(1);
        // Both groups use monster 7, with 2 and 3 places. The pool holds one entry with the larger
        // number, 3, and not the sum of 5.
        Assert.Equal(3, Assert.Single(SpawnGroup.GetPoolInfo()).Value);

        var actor = new SceneObject().AddComponent<Monster>();
        // One actor fills both places, so reporting its death twice clears the group.
        first._spawnActors.AddRange([actor, actor]);
        first.OnActorDead(actor);
        Assert.Equal((1, 2), (first.GetClearedCount(), first.GetMaxSpawnedCount()));
        Assert.Equal("Group", first.Name);
        first.OnActorDead(actor);
        Assert.True(first.IsCleared && !second.IsCleared);
        // A death beyond the last must not count again: the mark is in the name just once.
        first.OnActorDead(actor);
        Assert.Equal("Group <CLEARED>", first.Name);

        Finish(first.Create(true, false));
        Assert.Equal(2, first.GetClearedCount());
        Assert.Single(Logged, line => line.Text.Contains("스폰"));
    }

    [Fact]
    public void Each_monster_comes_back_some_time_after_its_death()
    {
        var holder = new SceneObject("Group");
        var spawner = new SceneObject("Place", holder.Transform).AddComponent<Spawner>();
        var group = holder.AddComponent<ReSpawnerGroup>();
        group._spawners.Add(spawner);
        group._respawnTime = 0.5f;
        Frames(1);
        Finish(group.Create(true, false));
        var place = Assert.Single(group._reSpawnInfos);
        Assert.True(place._isSpawn);

        (place._actor, spawner._spawned) = (new SceneObject().AddComponent<Monster>(), true);
        // The death is matched to the place by its actor, which is why the actor was put there by
        // hand.
        group.OnActorDead(place._actor);
        // The half second has to run out between the 25th and the 35th frame after the death.
        // Until then place and spawner are both free, and afterwards the timer is back at 0.
        Frames(25);
        Assert.Equal((false, false), (place._isSpawn, spawner._spawned));
        Frames(10);
        Assert.Equal((true, 0f), (place._isSpawn, place._respawnTime));
    }

    private static SpawnGroup AddGroup(int monsters)
    {
        var holder = new SceneObject("Group");
        for (var i = 0; i < monsters; i++) new SceneObject("Place", holder.Transform).AddComponent<Spawner>().MonsterID = 7;
        // Added after its places, which are children of the same holder; the group has to gather
        // them itself, since nothing here fills its list.
        return holder.AddComponent<SpawnGroup>();
    }
}
