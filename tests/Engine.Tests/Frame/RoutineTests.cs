/*
 * Checks when routines go on, and what stops or pauses them. A script on a scene object owns the
 * routines, Frames drives them, and they write to a shared list of steps or note the frame they
 * reached. The first step runs inside the call that starts a routine, so the counts expected here
 * are one higher than the frames alone would give.
 */
using System.Collections;
using Engine.Tests.Objects;

namespace Engine.Tests.Frame;

public sealed class RoutineTests : HeadlessHost
{
    private readonly List<string> _steps = [];
    private readonly Script _owner;

    public RoutineTests() => _owner = new SceneObject("owner").AddComponent<Script>();

    /// <summary>In which frame the step after the wait runs, when the routine starts during the steps of frame 1.</summary>
    [Theory]
    [InlineData("frame", 2)]
    [InlineData("end", 1)]
    [InlineData("physics", 2)]
    [InlineData("seconds 0", 2)]
    [InlineData("seconds 0.1", 7)]
    [InlineData("real 0.1", 7)]
    [InlineData("until", 4)]
    [InlineData("task", 4)]
    [InlineData("inner", 3)]
    [InlineData("routine", 3)]
    public void GoesOnWhenItsWaitIsOver(string kind, long frame)
    {
        var task = new TaskCompletionSource();
        long reached = 0;
        // Starts the routine from within a frame's steps and not before the first frame, as the
        // expected numbers count from there.
        _owner.EachFrame = () =>
        {
            if (Clock.FrameNumber == 1) _owner.StartRoutine(Run());
            if (Clock.FrameNumber == 4) task.SetResult();
        };
        Frames(10);
        Assert.Equal(frame, reached);

        IEnumerator Run()
        {
            // The last two kinds wait for the same two frames, once as a bare enumerator and once
            // as a routine started on its own.
            yield return kind switch
            {
                "frame" => null,
                "end" => Wait.EndOfFrame,
                "physics" => Wait.NextPhysicsTick,
                "seconds 0" => Wait.Seconds(0),
                "seconds 0.1" => Wait.Seconds(0.1f),
                "real 0.1" => Wait.RealSeconds(0.1f),
                "until" => Wait.Until(() => Clock.FrameNumber >= 4),
                "task" => task.Task,
                "inner" => TwoFrames(),
                _ => _owner.StartRoutine(TwoFrames()),
            };
            reached = Clock.FrameNumber;
        }
    }

    [Fact]
    public void TheFirstStepRunsInsideTheStartingCall()
    {
        _owner.StartRoutine(Say("now"));
        Assert.Equal(["now"], _steps);
    }

    [Fact]
    public void OneWaitServesAgainAndAgain()
    {
        // The wait is made once and yielded repeatedly, so it must begin anew each time: 0.05 s
        // are 3 frames, hence 0, 3, 6, 9.
        var wait = Wait.Seconds(0.05f);
        _owner.StartRoutine(Run());
        Frames(10);
        Assert.Equal(["0", "3", "6", "9"], _steps);

        IEnumerator Run()
        {
            while (true)
            {
                _steps.Add(Clock.FrameNumber.ToString());
                yield return wait;
            }
        }
    }

    [Fact]
    public void AnErrorEndsOnlyTheRoutineThatThrew()
    {
        _owner.StartRoutine(Parent());
        Frames(3);
        Assert.Equal(["before", "after"], _steps);

        IEnumerator Parent()
        {
            _steps.Add("before");
            // The child throws one frame later. For the parent that counts as the end of its wait,
            // so "after" is still written.
            yield return _owner.StartRoutine(Failing());
            _steps.Add("after");
            // An error in the condition ends the routine that waits on it, so "never" is not
            // reached.
            yield return Wait.Until(() => throw new InvalidOperationException("the condition fails"));
            _steps.Add("never");
        }

        static IEnumerator Failing()
        {
            yield return null;
            throw new InvalidOperationException("the child fails");
        }
    }

    [Theory]
    [InlineData("handle")]
    [InlineData("steps")]
    [InlineData("all")]
    [InlineData("deactivate")]
    [InlineData("deactivate parent")]
    [InlineData("destroy")]
    [InlineData("destroy component")]
    public void Stops(string how)
    {
        var parent = new SceneObject("parent");
        _owner.Transform.SetParent(parent.Transform);
        var steps = Endless();
        var routine = _owner.StartRoutine(steps);
        // Disabling the component does not stop its routines, unlike the ways tried below.
        _owner.Enabled = false;
        Frames(2);
        // One step inside the starting call and one in each of the two frames.
        Assert.Equal(3, _steps.Count);

        switch (how)
        {
            case "handle": _owner.StopRoutine(routine); break;
            // This is the outer enumerator, though the steps are written by the inner one it waits
            // for.
            case "steps": _owner.StopRoutine(steps); break;
            case "all": _owner.StopAllRoutines(); break;
            case "deactivate": _owner.Owner.SetActive(false); break;
            case "deactivate parent": parent.SetActive(false); break;
            case "destroy": EngineObject.Destroy(parent); break;
            default: EngineObject.Destroy(_owner); break;
        }
        var stopped = _steps.Count;
        // A deactivated parent is switched on again to show that its routine does not come back.
        // Live gives null for a destroyed one, which is then skipped.
        parent.Live()?.SetActive(true);
        Frames(3);
        Assert.Equal(stopped, _steps.Count);
        Assert.True(routine!.Done);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void GoesOnWhereItWasWhenItMayWaitWhileHidden(bool startsHidden)
    {
        var parent = new SceneObject("parent");
        _owner.Transform.SetParent(parent.Transform);
        if (startsHidden) parent.SetActive(false);
        _owner.StartRoutine(Endless(), waitsWhileHidden: true);
        Frames(2);
        // Started while hidden, the routine does not even take its first step, whereas a visible
        // owner has had 1 + 2.
        Assert.Equal(startsHidden ? 0 : 3, _steps.Count);

        parent.SetActive(false);
        Frames(3);
        var before = _steps.Count;
        // The three hidden frames added nothing. From here one step comes with each frame, whether
        // the routine had begun before or not.
        parent.SetActive(true);
        Frames(3);
        Assert.Equal((startsHidden ? 0 : 3, before + 3), (before, _steps.Count));

        // The permission to wait covers hiding only: destroying the owner still ends the routine.
        EngineObject.Destroy(_owner);
        Frames(2);
        Assert.Equal(before + 3, _steps.Count);
    }

    private IEnumerator Say(string text)
    {
        _steps.Add(text);
        yield break;
    }

    /// <summary>
    /// Writes one step per frame without end, from an enumerator nested in another, so that
    /// stopping has to reach both.
    /// </summary>
    private IEnumerator Endless()
    {
        // The inner enumerator ends with the outer one.
        yield return Inner();

        IEnumerator Inner()
        {
            while (true)
            {
                _steps.Add("");
                yield return null;
            }
        }
    }

    private static IEnumerator TwoFrames()
    {
        yield return null;
        yield return null;
    }
}
