/*
 * Checks three things that depend on counting or time: states with several holders, nested state
 * machine callbacks and a change of character size. The first two tests make the calls themselves
 * and compare the recorded order; the third lets frames pass and reads the scale.
 */
using System.Numerics;

namespace Game.Tests.World;

public class MotionCountTests : GameHost
{
    [Fact]
    public void A_state_begins_with_its_first_holder_and_ends_with_its_last()
    {
        var states = new StateRefCount();
        var heard = new List<string>();
        states.OnChange(CMState.Stun, (_, isEnter) => heard.Add(isEnter ? "begins" : "ends"));
        // OnInput hears each call with the new count, OnChange only beginnings and ends. An exit
        // brings no argument, so "b" from the last entry stays. The third exit takes the count to
        // -1 and is told as an end again.
        states.OnInput(CMState.Stun, count => heard.Add($"{count.Counter}{count.argument}"));
        states.EnterState(CMState.Stun, "a");
        states.EnterState(CMState.Stun, "b");
        states.ExitState(CMState.Stun);
        Assert.True(states.IsState(CMState.Stun) && !states.IsState(CMState.Die));
        states.ExitState(CMState.Stun);
        states.ExitState(CMState.Stun);
        Assert.Equal("begins 1a 2b 1b ends 0b ends -1b", string.Join(' ', heard));
    }

    [Fact]
    public void A_machine_is_entered_and_left_once_whatever_happens_inside()
    {
        var animator = new SceneObject().AddComponent<Animator>();
        var machine = new Machine();
        machine.Enter(animator);
        machine.Enter(animator);
        machine.Exit(animator);
        // Two entries and one exit leave one level open, so nothing has been left yet.
        Assert.Equal(["in"], machine.Calls);
        machine.Exit(animator);
        // A surplus exit is neither reported nor remembered: the next entry counts as the first
        // again.
        machine.Exit(animator);
        machine.Enter(animator);
        machine.Exit(animator);
        Assert.Equal(["in", "out", "in", "out"], machine.Calls);
    }

    /// <summary>
    /// Growing from 1 to 2 stands at 1.75 after a quarter of a second, far ahead of an even pace,
    /// and rests at 2 after a full one. Shrinking from 2 to 1 has covered only a quarter of the way
    /// after half a second.
    /// </summary>
    [Theory]
    [InlineData(1, 2, 0.25f, 1.75f)]
    [InlineData(2, 1, 0.5f, 1.75f)]
    [InlineData(1, 2, 1, 2)]
    public void A_character_grows_with_a_wobble_and_shrinks_smoothly(float from, float to, float seconds, float expected)
    {
        var unit = new SceneObject().AddComponent<QXCharScaleUnit>();
        unit.SetScaleRatioTransition(from);
        // Just over a second, so the first change is finished before the measured one begins.
        Frames(61);
        unit.SetScaleRatioTransition(to);
        Frames((int)(seconds * 60));
        Assert.Equal(expected, unit.CurrentScaleRatio, 0.01f);
    }

    private sealed partial class Machine : StateMachineBehaviorBase
    {
        public List<string> Calls { get; } = [];

        /// <summary>
        /// Opens the protected callbacks to the test, which plays the part of the animator.
        /// </summary>
        public void Enter(Animator animator) => OnStateEnter(animator, default, 0);

        public void Exit(Animator animator) => OnStateExit(animator, default, 0);

        protected override void OnStateMachineEnterHB(Animator animator, int stateMachinePathHash) => Calls.Add("in");

        protected override void OnStateMachineExitHB(Animator animator, int stateMachinePathHash) => Calls.Add("out");
    }
}
