/*
 * Checks the helpers that search and change trees of scene objects, find or make components, and
 * run callbacks and routines. Every test gets the same small tree: a root with a switched-off
 * child that has a child of its own, and a second object of that grandchild's name directly below
 * the root. The host is driven by hand, so a routine goes on only when a test calls Tick.
 */
using Pattern;
using RoutineExtension;

namespace Game.Tests.App;

public class SceneObjectTests : IDisposable
{
    private readonly Host _host = new(new HostSettings());
    private readonly SceneObject _root = new("Root");
    private readonly SceneObject _sleeping;
    private readonly SceneObject _deep;

    public SceneObjectTests()
    {
        // The order matters: the deeper "Twice" lies under the first child, so a search that went
        // depth first would find it before the shallower one.
        _sleeping = new SceneObject("Sleeping", _root.Transform);
        _deep = new SceneObject("Twice", _sleeping.Transform);
        _ = new SceneObject("Twice", _root.Transform);
        _sleeping.SetActive(false);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Layers_reach_sleeping_objects_only_when_they_should()
    {
        // This call passes over switched-off objects, so the deep one keeps layer 0, while the
        // next call reaches it too.
        SceneObjectUtil.PropagateLayer(_root, 9);
        Assert.Equal((9, 0), (_root.Layer, _deep.Layer));
        SceneObjectFactory.SetLayer(_root, eObjectLayer.Prop, isChildren: true);
        Assert.Equal(20, _deep.Layer);
    }

    [Fact]
    public void The_shallower_of_two_names_is_found_first()
    {
        Assert.Equal(_root.Transform, Utility.FindChildByName(_root.Transform, "Twice")!.Parent);
        // The search begins with the given object itself.
        Assert.Equal(_root.Transform, Utility.FindChildByName(_root.Transform, "Root"));
        Assert.Equal(2, Utility.FindChildAllByName(_root.Transform, "Twice")!.Length);
        Assert.Null(SceneObjectFactory.FindChildObject(_root, "Sleeping"));
        // The path leaves out the topmost object.
        Assert.Equal("Sleeping/Twice", Utility.GetTransformPath(_deep.Transform, null));
    }

    [Fact]
    public void Missing_components_are_made_only_when_asked_for()
    {
        Assert.Null(ComponentFactory.GetComponent<RigidBody>(_root, IfNotExist.ReturnNull));
        // Asked for several, the factory makes none even with AddNew. Asked for one, it makes a
        // child named after the full type, and the second request finds that child again.
        Assert.Empty(ComponentFactory.GetChildComponents<RigidBody>(_root, IfNotExist.AddNew)!);
        var made = ComponentFactory.GetChildComponent<RigidBody>(_root, IfNotExist.AddNew);
        Assert.Equal("Engine.RigidBody", made!.Owner.Name);
        Assert.Equal(made, ComponentFactory.GetChildComponent<RigidBody>(_root, IfNotExist.AddNew));
    }

    [Fact]
    public void Children_are_gone_at_once_and_none_wakes_on_its_way()
    {
        var woke = false;
        // Waking once first shows that the callback works, so that its later silence means
        // something.
        _sleeping.AddComponent<Waker>().Woke = () => woke = true;
        _sleeping.SetActive(true);
        Assert.True(woke);
        woke = false;
        // The child itself stays switched on and sleeps only because of its parent. Taken out of
        // the tree it could wake, which must not happen on the way to its destruction.
        _root.SetActive(false);
        _root.Transform.DestroyChildren();
        Assert.Equal(0, _root.Transform.ChildCount);
        _host.Tick();
        Assert.False(woke);
    }

    [Fact]
    public void Only_the_living_are_called_back()
    {
        var called = 0;
        var waker = _root.AddComponent<Waker>();
        waker.Woke = () => called++;
        // The callback's target is a component, so it is skipped once the owner is destroyed. A
        // static method has no target and must still go through.
        Action callback = waker.Call;
        callback.SafeDispatch();
        EngineObject.Destroy(_root);
        callback.SafeDispatch();
        ((Action)GC.Collect).SafeDispatch();
        Assert.Equal(1, called);
    }

    [Fact]
    public void An_error_of_a_guarded_routine_reaches_its_handler()
    {
        var owner = _root.AddComponent<Waker>();
        var errors = new List<Exception>();
        var steps = 0;
        // The routine throws only after its first yield, so there is no error yet. The further
        // ticks show that it is neither reported twice nor begun again.
        owner.StartRoutine(Function.SetRoutine(owner, Fail(), errors.Add));
        Assert.Empty(errors);
        _host.Tick();
        _host.Tick();
        _host.Tick();
        Assert.IsType<InvalidOperationException>(Assert.Single(errors));
        Assert.Equal(1, steps);

        System.Collections.IEnumerator Fail()
        {
            steps++;
            yield return null;
            throw new InvalidOperationException();
        }
    }

    [Fact]
    public void A_routine_waits_until_it_is_released()
    {
        // Holds the routine from the start, however many ticks pass; once released, a single tick
        // is enough.
        var hold = new RoutineOperation();
        var done = false;
        _root.AddComponent<Waker>().StartRoutine(WaitForIt());
        _host.Tick();
        _host.Tick();
        Assert.False(done);
        hold.isWaiting = false;
        _host.Tick();
        Assert.True(done);

        System.Collections.IEnumerator WaitForIt()
        {
            yield return hold;
            done = true;
        }
    }
}
