/*
 * Checks the pools that lend out copies of a template and take them back. The constructor prepares
 * a switched-off template whose settings a test may change before it takes a copy. A copy returns
 * to its pool through Destroy or at the end of its lifetime, and is destroyed instead when the
 * pool is full or forgotten. Times are counted in frames, 60 to the second.
 */
using System.Numerics;

namespace Game.Tests.App;

public class RecycleTests : GameHost
{
    private static readonly Vector3 s_place = new(1, 2, 3);
    private readonly SceneObject _template;
    private readonly RecycleObject _life;

    public RecycleTests()
    {
        _template = new SceneObject("Spark");
        _template.SetActive(false);
        _life = _template.AddComponent<RecycleObject>();
        _life._type = RecycleObjectType.SceneObjectInstance;
        // Nothing is made in advance, so the counts in the tests come from their own calls to Take
        // alone.
        _life.FirstAllocationCount = 0;
        _template.AddComponent<Waker>();
    }

    private static RecycleManager Pools => Global.RecycleManager;

    [Fact]
    public void What_comes_back_is_handed_out_again()
    {
        var first = Take();
        Assert.Equal((s_place, true, true), (first.TF.Position, first.Owner.Active, first.IsUsing));
        var returns = 0;
        first.OnDestroyCallback = _ => returns++;
        first.Destroy(true);
        // The second return of the same copy must do nothing, or the callback would count 2 and
        // the pool could hold the copy twice.
        first.Destroy(true);
        Assert.Equal((1, false), (returns, first.Owner.Active));

        var again = Take();
        Assert.Same(first, again);
        Assert.NotSame(first, Take());
        // Three were asked for but only two made, since the second request got the returned copy.
        Assert.Equal((2, 3), (PoolOf(first).Instantiated, PoolOf(first).Required));
        Assert.Equal(Scenes.Active, again.Owner.Scene);
        // A pool can also be asked by the hash of its template's name; a name without a pool gives
        // null.
        Assert.Null(Pools.GetInstance(TextHash.Of("unknown"), s_place, Quaternion.Identity, null, true));
        Assert.Same(PoolOf(first), Pools.GetInstance(TextHash.Of("Spark"), s_place, Quaternion.Identity, null, true)!.ParentRecycleObjectPool);
    }

    [Fact]
    public void A_template_belongs_to_the_pool_of_its_present_name()
    {
        var sparks = PoolOf(Take());
        // Pools are found by the template's name at the time of the request, so a renamed template
        // starts another pool.
        _template.Name = "Ember";
        Assert.NotSame(sparks, PoolOf(Take()));
    }

    [Fact]
    public void Copies_made_in_advance_sleep_until_their_first_use()
    {
        // Two copies are made in advance, and the second Preload adds none. Two takes empty the
        // pool, and the third makes four more and uses one: 2 + 4 = 6 made, 3 idle.
        _life.AllocationGranularity = 4;
        _life.FirstAllocationCount = 2;
        Pools.Preload(_template);
        Pools.Preload(_template);
        var pool = Pools.GetRecycleObjectPool(_template, out var isNew);
        Assert.Equal((false, 2), (isNew, pool.recycleObjects.Count));
        Assert.All(pool.recycleObjects, idle => Assert.False(idle.Owner.ActiveSelf));
        for (var i = 0; i < 3; i++) Take();
        Assert.Equal((6, 3), (pool.Instantiated, pool.recycleObjects.Count));
    }

    [Fact]
    public void A_life_ends_in_time_and_may_be_shorter_once()
    {
        _life.lifeTime = 0.5f;
        var spark = Take();
        // Lasts 6 frames, so the copy is in use after 5 and back after 10. It holds for this use
        // only: the next one has 0.5 seconds, or 30 frames, again.
        spark.OneTimeLifeTime = 0.1f;
        Frames(5);
        Assert.True(spark.IsUsing);
        Frames(5);
        Assert.False(spark.IsUsing);

        Assert.Same(spark, Take());
        Frames(15);
        // The pause does not count: 15 frames before it and 20 after it make 35, which is past the
        // 30 of the lifetime.
        spark.IsPauseState = true;
        Frames(60);
        Assert.True(spark.IsUsing);
        spark.IsPauseState = false;
        Frames(20);
        Assert.False(spark.IsUsing);
    }

    [Fact]
    public void An_effect_dies_out_before_it_goes_back()
    {
        _template.AddComponent<FxRoot>().smoothDestroy = true;
        _template.AddComponent<Particles>().StartLifetime = 0.5f;
        // The life ends at frame 15, then the particles get their 0.5 seconds. So the copy is
        // still in use at frame 30 and back by frame 60.
        _life.lifeTime = 0.25f;
        var returns = 0;
        var spark = Take();
        spark.OnDestroyCallback = _ => returns++;
        Frames(30);
        Assert.Equal((true, 0), (spark.IsUsing, returns));
        Frames(30);
        Assert.Equal((false, 1), (spark.IsUsing, returns));

        Assert.Same(spark, Take());
        // Five frames after its life ended the effect is dying out, which makes the call below the
        // second request. The 60 frames after it show that the pending return does not come as
        // well.
        Frames(20);
        // Who asks twice cannot wait.
        spark.Destroy(false);
        Assert.Equal((false, 2), (spark.IsUsing, returns));
        Frames(60);
        Assert.Equal(2, returns);
    }

    [Fact]
    public void An_effect_that_is_switched_on_again_does_not_go_back()
    {
        _template.AddComponent<FxRoot>().smoothDestroy = true;
        _template.AddComponent<Particles>().StartLifetime = 0.5f;
        var spark = Take();
        Frames(30);
        spark.Destroy(false);
        Assert.True(spark.IsUsing);
        // Switching off and on during the dying out calls off the return; 120 frames are far more
        // than the 30 that the particles need.
        spark.Owner.SetActive(false);
        spark.Owner.SetActive(true);
        Frames(120);
        Assert.True(spark.IsUsing);
    }

    [Fact]
    public void A_full_pool_destroys_what_comes_back()
    {
        var sparks = Enumerable.Range(0, 303).Select(_ => Take()).ToArray();
        foreach (var spark in sparks) spark.Destroy(true);
        // The pool takes 301 copies and the other two are destroyed. A destroyed engine object
        // equals null although the variable still refers to it.
        Assert.Equal(301, PoolOf(sparks[0]).recycleObjects.Count);
        Assert.Equal(2, sparks.Count(spark => spark == null));
    }

    [Fact]
    public void What_others_destroyed_is_never_handed_out()
    {
        var spark = Take();
        spark.Destroy(true);
        // Destroys a copy that lies idle in the pool, so the pool has to pass over this dead entry
        // and drop it.
        EngineObject.Destroy(spark.Owner);
        Assert.True(Take() != null);
        Frames(1);
        Assert.Empty(PoolOf(Take()).recycleObjects);
    }

    [Fact]
    public void What_comes_back_when_its_pool_is_forgotten_is_destroyed()
    {
        var spark = Take();
        // Forgets the pools but leaves the copies in use alone; only on its return does a copy
        // find no pool and get destroyed.
        Pools.OnLevelStart();
        Frames(1);
        Assert.True(spark && spark.Owner.Active);
        spark.Destroy(true);
        Assert.True(spark == null);
    }

    [Fact]
    public void The_end_of_a_level_takes_back_what_has_a_lifetime()
    {
        var endless = Take();
        // Set on the template after the first take, so only the second copy has a lifetime. The
        // end of the level does not wait for its 100 seconds.
        _life.lifeTime = 100;
        var mortal = Take();
        Frames(1);
        Pools.OnLevelEnd();
        Frames(1);
        Assert.True(endless && endless.Owner.Active);
        Assert.True(mortal == null);
        Assert.Empty(Pools.RecycleObjectPoolMap);
        // The switch must be off again, or it would reach into the next level.
        Assert.False(Global.DestroyRecycleObjectImmediately);
    }

    private static RecycleObjectPool PoolOf(RecycleObject instance) => instance.ParentRecycleObjectPool!;

    private RecycleObject Take() => Pools.GetInstance(_template, s_place, Quaternion.Identity, null, activate: true)!;
}
