/*
 * Runs animators frame by frame without a window and checks states, fades, root motion, bones and
 * events. Play and Controller build an animator with one layer from small machines, and Frames
 * moves time on by sixtieths of a second. The first frame enters the first state without moving
 * its time, so 91 frames make 90 steps. Recorders on the states write to the shared list s_calls,
 * which Heard(int) empties, fills by running frames and returns.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Animation;

public sealed partial class AnimatorTests : HeadlessHost
{
    /// <summary>
    /// Static, so that each Recorder can reach it. The constructor runs before each test and clears
    /// what the last one left.
    /// </summary>
    private static readonly List<string> s_calls = [];

    public AnimatorTests() => s_calls.Clear();

    /// <summary>
    /// In the lists a plus is entering, a minus leaving, a bare name an update, and braces are the
    /// entering and leaving of a machine. A machine's behaviours also hear the states inside it,
    /// before the state's own do.
    /// </summary>
    [Fact]
    public void StatesAndMachinesAreEnteredAndLeftInOrder()
    {
        var animator = Play(
            Machine("Base", [Heard("Idle", To("Attack", "Hit"))], [
                new AnimationMachine("Fight")
                {
                    States = [Heard("Attack", To("Finish", "Hit")), Heard("Finish", To("Idle", "!Hit", after: 0.5f))],
                    Behaviours = [new Recorder { Label = "Fight" }],
                },
            ]),
            new AnimationParameter("Hit", ParameterKind.Trigger));
        Assert.Equal(["Idle+"], Heard(1));

        animator.SetTrigger(Hash("Hit"));
        // The old state is still updated in the frame that begins the fade. The machine is entered
        // before its state, and a state gets no update in its first frame.
        Assert.Equal(["Idle", "Fight{", "Fight+", "Attack+"], Heard(1));
        // The cross-fade lasts two frames; the old state goes on until it is over.
        Assert.Equal(["Idle", "Fight", "Attack", "Idle-", "Fight", "Attack"], Heard(2));

        animator.SetTrigger(Hash("Hit"));
        Assert.Equal(["Fight", "Attack", "Fight+", "Finish+"], Heard(1));
        Assert.Equal(["Fight", "Attack", "Fight", "Finish", "Fight-", "Attack-", "Fight", "Finish"], Heard(2));

        // Finish may leave only after half of its pass, about 30 frames, so 40 are enough for that
        // and for the fade. The machine is left last, when the old state is gone.
        var way = Heard(40);
        Assert.Equal(["Idle+", "Fight-", "Finish-", "Fight}"], way.Where(call => call[^1] is '+' or '-' or '{' or '}'));
        // A transition uses up its trigger; if it did not, the condition !Hit could not have led
        // back to Idle.
        Assert.False(animator.GetBool(Hash("Hit")));
    }

    [Fact]
    public void AStateThatFadesInDecidesWhatComesNext()
    {
        var animator = Play(
            Machine("Base", [Heard("Idle", To("Run", "Run", fade: 1)), Heard("Run", To("Idle", "!Run"))], []),
            new AnimationParameter("Run", ParameterKind.Bool));
        Frames(1);
        animator.SetBool(Hash("Run"), true);
        Frames(10);
        // The first of the ten frames begins the fade and nine move it on: 9/60 of a second out of
        // 1 is 0.15.
        Assert.Equal(0.15f, animator.CurrentFade().Progress, 0.001);

        s_calls.Clear();
        animator.SetBool(Hash("Run"), false);
        // The state that fades in has its own transitions checked too. Run becomes the current
        // state, the fading Idle is left at once, and Idle is entered anew as the next; hence
        // Idle+ comes before Idle-.
        Assert.Equal(["Idle", "Run", "Idle+", "Idle-"], Heard(1));
        Assert.Equal((Hash("Run"), Hash("Idle")), (animator.CurrentState().NameHash, animator.NextState().NameHash));
        Frames(3);
        // With no fade going on there is no next state, and its hash is 0.
        Assert.Equal((Hash("Idle"), 0), (animator.CurrentState().NameHash, animator.NextState().NameHash));
    }

    [Fact]
    public void StateInformationIsExact()
    {
        // A clip lasts from its first frame to its last, so 31 frames at 30 a second are 1 second,
        // and the 16 of the run are 0.5.
        var walk = new AnimationClip("Walk", 31, 30, loop: true);
        var run = new AnimationClip("Run", 16, 30, loop: true);
        var animator = Play(
            Machine("Base", [
                new AnimationState("Move") { Tag = "canmove", Clips = [walk, run], BlendBy = "Pace", BlendAt = [0, 1], Speed = 2, SpeedBy = "Rate" },
                new AnimationState("Shot") { Clips = [run], TimeBy = "PlayTime" },
            ], []),
            new AnimationParameter("Pace", ParameterKind.Float), new AnimationParameter("Rate", ParameterKind.Float, 0.5f),
            new AnimationParameter("PlayTime", ParameterKind.Float));
        Frames(91);
        var state = animator.CurrentState();
        Assert.Equal((Hash("Base.Move"), Hash("Move"), Hash("canmove")), (state.PathHash, state.NameHash, state.TagHash));
        // The length is divided by both speeds: 1 / (2 * 0.5) is 1.
        Assert.Equal((1f, 2f, 0.5f, true), (state.Length, state.Speed, state.SpeedMultiplier, state.Loop));
        Assert.Equal(1.5f, state.NormalizedTime, 0.001);
        Assert.Equal(["Walk"], Names(animator.CurrentClips()));

        animator.SetFloat(Hash("Pace"), 0.5f);
        animator.SetFloat(Hash("Rate"), 1);
        Frames(1);
        // Half way between the clips the length is 0.75, and at speed 2 * 1 that makes 0.375.
        Assert.Equal(0.375f, animator.CurrentState().Length, 0.001);
        Assert.Equal(["Walk", "Run"], Names(animator.CurrentClips()));

        // The duration is a share of the current state's length: half of 0.375 is 0.1875 seconds,
        // a little over 11 frames, so the 13 frames below finish it.
        animator.Fade(Hash("Shot"), 0.5f);
        animator.SetFloat(Hash("PlayTime"), 0.25f);
        // No time passes, but the fade begins, so it can be seen at progress 0. Its name is 0
        // because code began it and no transition did.
        animator.Evaluate(0);
        Assert.Equal((0, 0.5f, true, 0f), (animator.CurrentFade().NameHash, animator.CurrentFade().Duration, animator.CurrentFade().DurationIsShare, animator.CurrentFade().Progress));
        Frames(1);
        // TimeBy sets the place in the clip from the parameter, so the frame that passed does not
        // show.
        Assert.Equal(0.25f, animator.NextState().NormalizedTime);
        Frames(12);
        Assert.Equal(Hash("Base.Shot"), animator.CurrentState().PathHash);
    }

    [Fact]
    public void CodePlaysByHashAndUnknownNamesAreIgnored()
    {
        var animator = Play(Machine("Base", [Heard("Idle"), Heard("Wave")], []), new AnimationParameter("Index", ParameterKind.Int));
        // Play on an inactive object is kept until the object is active again, and Wave is then
        // entered in place of Idle.
        animator.Owner.SetActive(false);
        animator.Play(Hash("Wave"), 0, 0.5f);
        animator.Owner.SetActive(true);
        Assert.Equal(["Wave+"], Heard(1));
        Assert.Equal(0.5f, animator.CurrentState().NormalizedTime);

        animator.Play(Hash("NoSuchState"));
        animator.Play(Hash("Idle"), layer: 7);
        // Index is an Int, so the fraction is cut off toward zero and -1.5 becomes -1.
        animator.SetFloat(Hash("Index"), -1.5f);
        animator.SetTrigger(Hash("NoSuchTrigger"));
        Frames(1);
        Assert.Equal((Hash("Wave"), -1, false), (animator.CurrentState().NameHash, animator.GetInt(Hash("Index")), animator.GetBool(Hash("NoSuchTrigger"))));

        // Disabling only holds; deactivating begins anew.
        var time = animator.CurrentState().NormalizedTime;
        animator.Enabled = false;
        Frames(5);
        animator.Enabled = true;
        Assert.Equal(time, animator.CurrentState().NormalizedTime);
        // The return to Idle and to an Index of 0 shows that both the states and the parameters
        // start over.
        animator.Owner.SetActive(false);
        animator.Owner.SetActive(true);
        Frames(1);
        Assert.Equal((Hash("Idle"), 0), (animator.CurrentState().NameHash, animator.GetInt(Hash("Index"))));
    }

    [Fact]
    public void WithoutAControllerAStandInRunsOn()
    {
        // With no controller a state of 1 second still runs, so code that waits for its time goes
        // on.
        var animator = new SceneObject("a").AddComponent<Animator>();
        Frames(91);
        Assert.False(animator.Initialized);
        Assert.Equal(1.5f, animator.CurrentState().NormalizedTime, 0.001);
    }

    [Fact]
    public void RootMotionFollowsTheBodyThroughTurnsAndLoops()
    {
        // One unit forward a second, while the body turns by a right angle in each pass.
        var clip = new AnimationClip("Turn", 3, 2, loop: true)
        {
            RootPositions = [Vector3.Zero, new Vector3(0, 0, 0.5f), new Vector3(0, 0, 1)],
            RootYaws = [0, 0, 90],
        };
        var animator = Play(Machine("Base", [new AnimationState("Turn") { Clips = [clip] }], []));
        animator.UsesRootMotion = true;
        // One frame to enter and 60 for one pass.
        Frames(1 + 60);
        Assert.True(Vector3.Distance(new Vector3(0, 0, 1), animator.Transform.Position) < 0.2f, $"{animator.Transform.Position}");
        Assert.Equal(90, animator.Transform.EulerAngles.Y, 0.01);
        Frames(30);
        // After the first pass the body faces along x, so half a second more carries it 0.5 that
        // way.
        Assert.Equal(0.5f, animator.Transform.Position.X, 0.05);

        var heard = 0;
        // With a listener the animator no longer moves the body itself. It only offers
        // DeltaPosition, here 1/60 for a frame at one unit a second.
        animator.RootMoved += () => heard++;
        var place = animator.Transform.Position;
        Frames(2);
        Assert.Equal((2, place), (heard, animator.Transform.Position));
        Assert.Equal(1 / 60f, animator.DeltaPosition.Length(), 0.0001);
    }

    [Fact]
    public void LateStepsCorrectBonesAndPiecesThatBrokeOffAreLeftAlone()
    {
        var nod = Quaternion.CreateFromAxisAngle(Vector3.UnitX, 1);
        // Rotations holds one entry for each bone in Turned, in the same order, for the clip's
        // single frame.
        var clip = new AnimationClip("Nod", 1, 30, loop: true) { Turned = ["Head", "Helmet"], Rotations = [nod, nod] };
        var body = new SceneObject("body");
        // However a bone's own axes lie, the clip turns it about the body's.
        var neck = new SceneObject("Neck", body.Transform) { Transform = { LocalRotation = Rotation.FromEuler(0, 90) } };
        var head = new SceneObject("Head", neck.Transform) { Transform = { LocalRotation = Rotation.FromEuler(0, 0, 90) } };
        var helmet = new SceneObject("Helmet", body.Transform);
        var animator = body.AddComponent<Animator>();
        animator.Controller = Controller(Machine("Base", [new AnimationState("Nod") { Clips = [clip] }], []));
        Frames(1);
        // The right-hand rotation is applied first: the bones' rest pose, then the nod about the
        // body's axes.
        var expected = nod * Rotation.FromEuler(0, 90) * Rotation.FromEuler(0, 0, 90);
        Assert.True(Rotation.Angle(expected, head.Transform.WorldRotation) < 0.1f);

        // The animator has already turned the helmet as a child. Once it has no parent it must
        // keep the rotation set here.
        helmet.Transform.SetParent(null);
        helmet.Transform.LocalRotation = Quaternion.Identity;
        // The late step runs after the animator has written the bones, so its 45 degrees stay; in
        // the other order the nod would replace them.
        head.AddComponent<LateTurn>();
        Frames(2);
        Assert.Equal(Quaternion.Identity, helmet.Transform.LocalRotation);
        Assert.Equal(45, head.Transform.LocalEulerAngles.Y, 0.01);
    }

    [Fact]
    public void WhatAHiddenBodyGotMovesWithItOnceItIsShown()
    {
        var nod = Quaternion.CreateFromAxisAngle(Vector3.UnitX, 1);
        var clip = new AnimationClip("Nod", 1, 30, loop: true) { Turned = ["Plume"], Rotations = [nod] };
        var animator = Play(Machine("Base", [new AnimationState("Nod") { Clips = [clip] }], []));
        // This frame runs before the plume exists, so whatever bones the animator found then
        // cannot include it. It has to look again once the body is shown.
        Frames(1);
        animator.Owner.SetActive(false);
        var plume = new SceneObject("Plume", animator.Transform);
        animator.Evaluate(0);
        animator.Owner.SetActive(true);
        Frames(1);
        Assert.True(Rotation.Angle(nod, plume.Transform.LocalRotation) < 0.1f);
    }

    [Fact]
    public void EventsOfAStateSwitchObjectsAlsoWhenItIsEnteredLate()
    {
        var panel = new SceneObject("panel");
        var star = new SceneObject("Star", panel.Transform);
        star.SetActive(false);
        var animator = panel.AddComponent<Animator>();
        var counter = panel.AddComponent<Counter>();
        animator.Controller = Controller(Machine("Base", [new AnimationState("Show")
        {
            // A state without clips lasts 1 second, so the events fall at frames 15 and 30 after
            // the entering.
            Events = [new StateEvent { Time = 0.25f, Target = "Star", Active = true }, new StateEvent { Time = 0.5f, Method = "Count" }],
        }], []));
        // 15 frames make 14 steps, just short of 0.25. Two more go past it.
        Frames(15);
        Assert.False(star.Active);
        Frames(2);
        Assert.True(star.Active);
        Frames(60);
        Assert.Equal(1, counter.Calls);

        star.SetActive(false);
        // Starting at the end makes up for the switch that was passed, but the method is not
        // called again: the star is on and the count stays 1.
        animator.Play(Hash("Show"), 0, 1);
        Frames(2);
        Assert.Equal((true, 1), (star.Active, counter.Calls));
    }

    private static Animator Play(AnimationMachine machine, params AnimationParameter[] parameters)
    {
        // Nothing is entered until the next frame runs, so a test can still set parameters or
        // deactivate the body first.
        var animator = new SceneObject("body").AddComponent<Animator>();
        animator.Controller = Controller(machine, parameters);
        return animator;
    }

    /// <summary>
    /// There is one layer, number 0, and any other number names none.
    /// </summary>
    private static AnimationController Controller(AnimationMachine machine, params AnimationParameter[] parameters) =>
        new(parameters, [new AnimationLayer(machine)]);

    private static AnimationMachine Machine(string name, AnimationState[] states, AnimationMachine[] machines) =>
        new(name) { States = states, Machines = machines };

    /// <summary>
    /// A state that writes its own name to s_calls. Not to be confused with Heard(int), which runs
    /// frames and returns what was written.
    /// </summary>
    private static AnimationState Heard(string name, params StateTransition[] transitions) =>
        new(name) { Transitions = transitions, Behaviours = [new Recorder { Label = name }] };

    /// <summary>
    /// The fade is in seconds, by default two frames; after is a share of the state's pass. A
    /// condition with an exclamation mark holds while the parameter is off.
    /// </summary>
    private static StateTransition To(string state, string when, float fade = 2 / 60f, float after = 0) =>
        new() { To = state, Conditions = TransitionCondition.ParseAll(when), Fade = fade, After = after };

    /// <summary>
    /// The list is emptied first, so calls made since the last Heard, such as by Play or SetActive,
    /// do not show up in the result.
    /// </summary>
    private string[] Heard(int frames)
    {
        s_calls.Clear();
        Frames(frames);
        return [.. s_calls];
    }

    /// <summary>
    /// LINQ does not work on a span, so the clips are copied to an array first.
    /// </summary>
    private static string[] Names(ReadOnlySpan<AnimationClip> clips) => [.. clips.ToArray().Select(clip => clip.Name)];

    private static int Hash(string name) => TextHash.Of(name);

    internal sealed partial class Recorder : StateBehaviour
    {
        public string Label = "";

        protected internal override void OnStateEnter(Animator animator, StateInfo state, int layer) => s_calls.Add(Label + "+");
        protected internal override void OnStateUpdate(Animator animator, StateInfo state, int layer) => s_calls.Add(Label);
        protected internal override void OnStateExit(Animator animator, StateInfo state, int layer) => s_calls.Add(Label + "-");
        protected internal override void OnMachineEnter(Animator animator, int pathHash) => s_calls.Add(Label + "{");
        protected internal override void OnMachineExit(Animator animator, int pathHash) => s_calls.Add(Label + "}");
    }

    private sealed class LateTurn : Component
    {
        /// <summary>
        /// Sets the rotation anew in each late step, whatever the animator wrote before it.
        /// </summary>
        protected override void OnLateFrame() => Transform.LocalRotation = Rotation.FromEuler(0, 45);
    }

    internal sealed partial class Counter : Component
    {
        public int Calls { get; private set; }

        /// <summary>
        /// Called through the text "Count" in a StateEvent, so the name here and the one there must
        /// stay the same.
        /// </summary>
        public void Count() => Calls++;
    }
}
