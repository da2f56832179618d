
/*
 * Checks when a component's hooks run and in which order. Probe adds a word to the static list
 * s_calls from each hook, and the tests switch objects on and off, run frames and compare the list
 * with the expected sequence. The list outlives a test, so the constructor empties it; xUnit
 * builds a new instance for each test. The last test uses Script components and a list of its own
 * instead.
 */
namespace Engine.Tests.Objects;

public sealed class ComponentLifeTests : HeadlessHost
{
    private static readonly List<string> s_calls = [];

    public ComponentLifeTests() => s_calls.Clear();

    [Fact]
    public void HooksRunInTheOrderOfALife()
    {
        // Created and enabled run inside AddComponent, so they come before the "set up" mark;
        // started waits for the first frame.
        var probe = new SceneObject("a").AddComponent<Probe>();
        s_calls.Add("set up");
        Frames(1);
        EngineObject.Destroy(probe.Owner);
        Assert.Null(probe.Live());
        Frames(1);

        Assert.Equal(["created", "enabled", "set up", "started", "physics", "frame", "late", "disabled", "destroyed"], s_calls);
        Assert.Throws<GoneException>(() => probe.Owner);
    }

    [Fact]
    public void CreatedWaitsForTheFirstActivationAndStepsForTheEnabledFlag()
    {
        var parent = new SceneObject("parent");
        parent.SetActive(false);
        var probe = new SceneObject("child", parent.Transform).AddComponent<Probe>();
        Frames(1);
        Assert.Empty(s_calls);

        // With the component's own flag off, activating the parent brings created but neither
        // enabled nor the steps. Those follow once the flag is on.
        probe.Enabled = false;
        parent.SetActive(true);
        Frames(1);
        Assert.Equal(["created"], s_calls);

        probe.Enabled = true;
        Frames(1);
        Assert.Equal(["created", "enabled", "started", "physics", "frame", "late"], s_calls);
    }

    [Fact]
    public void OnlyWhatIsOnWhenTheStepsComeGetsThemAndOnlyOnce()
    {
        var probe = new SceneObject("a").AddComponent<Probe>();
        // Started stays due until a frame finds the object on: off, on, off gives nothing; on,
        // off, on gives it once; later switching does not bring it back.
        Assert.Equal("", StepsAfter(false, true, false));
        Assert.Equal("started physics frame late", StepsAfter(true, false, true));
        Assert.Equal("physics frame late", StepsAfter(false, true, false, true));
        Assert.Equal("", StepsAfter(false, true, false));

        string StepsAfter(params bool[] switches)
        {
            foreach (var isOn in switches) probe.Owner.SetActive(isOn);
            // Drops the enabled and disabled calls caused by the switching, so that the frame's
            // own steps remain.
            s_calls.Clear();
            Frames(1);
            return string.Join(' ', s_calls);
        }
    }

    [Fact]
    public void WhoIsSwitchedOffInsideAStepGetsNoMoreUntilItIsOnAgain()
    {
        var steps = new List<string>();
        var first = new SceneObject("first").AddComponent<Script>();
        var second = new SceneObject("second").AddComponent<Script>();
        second.EachFrame = () => steps.Add("second");
        Frames(1);
        // first runs before second, so second is already off when its turn comes and adds nothing,
        // not even in the frame that switches it off.
        first.EachFrame = () => second.Enabled = false;
        Frames(2);
        first.EachFrame = () => steps.Add("first");
        Frames(1);
        second.Enabled = true;
        Frames(1);
        Assert.Equal(["second", "first", "first", "second"], steps);
    }

    private sealed class Probe : Component
    {
        protected override void OnCreated() => s_calls.Add("created");
        protected override void OnEnabled() => s_calls.Add("enabled");
        protected override void OnStarted() => s_calls.Add("started");
        protected override void OnPhysicsTick() => s_calls.Add("physics");
        protected override void OnFrame() => s_calls.Add("frame");
        protected override void OnLateFrame() => s_calls.Add("late");
        protected override void OnDisabled() => s_calls.Add("disabled");
        protected override void OnDestroyed() => s_calls.Add("destroyed");
    }
}
