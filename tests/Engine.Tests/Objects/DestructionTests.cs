/*
 * Checks what destroying objects and components does at once and what waits for the end of the
 * frame. Destroy hides its target from look-ups and null checks immediately, while the target's
 * members keep working until a frame has run; DestroyNow runs the hooks before it returns. The
 * tests attach Script components, whose delegates count steps, record calls or destroy further
 * objects, and then look at what is left in the tree.
 */
namespace Engine.Tests.Objects;

public sealed class DestructionTests : HeadlessHost
{
    [Fact]
    public void WhatIsDestroyedIsGoneAtOnceButItsMembersWorkUntilTheFrameEnds()
    {
        var parent = new SceneObject("parent");
        var old = new SceneObject("slot", parent.Transform);
        var script = old.AddComponent<Script>();
        var steps = 0;
        script.EachFrame = () => steps++;

        EngineObject.Destroy(old);
        EngineObject.Destroy(old);
        // Its replacement may come in the same frame.
        var next = new SceneObject("slot", parent.Transform);
        // Live() hands back a real null, while == and the bool conversion are the component's own
        // operators: script still refers to an instance here.
        Assert.Equal((true, true, false), (Equals(old.Live(), null), script == null, (bool)script));
        Assert.Same(next.Transform, parent.Transform.Find("slot"));
        Assert.Null(parent.GetComponentInChildren<Script>());
        Assert.Same(old, script!.Owner);
        Frames(1);

        Assert.Equal(0, steps);
        Assert.Same(next.Transform, Assert.Single(parent.Transform.Children));
        Assert.Throws<GoneException>(() => script!.Owner);
        Assert.Throws<GoneException>(() => old.Transform);
        Assert.Throws<GoneException>(old.GetComponent<Script>);
    }

    [Fact]
    public void HooksMayDestroyEachOthersObjects()
    {
        var calls = new List<string>();
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent.Transform);
        foreach (var owner in (SceneObject[])[parent, child])
        {
            var script = owner.AddComponent<Script>();
            script.WhenDisabled = () => calls.Add(owner.Name + " disabled");
            script.WhenDestroyed = () =>
            {
                calls.Add(owner.Name + " destroyed");
                EngineObject.DestroyNow(parent);
                EngineObject.DestroyNow(child);
                throw new InvalidOperationException("must not stop the rest");
            };
        }
        // The child's hook destroys the parent, whose own hook asks for both again. Each object
        // still reports once, as one whose destruction has begun is not started anew, and the
        // exceptions thrown by the hooks do not reach this call.
        EngineObject.DestroyNow(child);

        Assert.Equal(["child disabled", "child destroyed", "parent disabled", "parent destroyed"], calls);
        Assert.Empty(Scenes.Active.RootObjects);
    }

    [Fact]
    public void SingleComponentsGoAndTransformsStay()
    {
        var owner = new SceneObject();
        var first = owner.AddComponent<Script>();
        var second = owner.AddComponent<Script>();
        EngineObject.Destroy(first);
        // A transform can't be destroyed by itself: the call leaves it in place, and it is still
        // listed after the frame.
        EngineObject.Destroy(owner.Transform);
        Assert.Same(second, owner.GetComponent<Script>());
        Frames(1);
        Assert.Equal([owner.Transform, second], owner.Components);
    }
}
