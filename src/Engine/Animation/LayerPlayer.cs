/*
 * Moves a layer's states on in time, chooses what follows and runs the fade between two states.
 * Advance does this once a frame: it steps the clock, calls the behaviours and then begins a fade
 * if a request or a transition asks for one. Outside a fade only _current is filled; during one,
 * _current is the state being left and _next the one coming in, and a null state in _next means
 * that no fade runs. Sampling and root motion read the same two runs, so they belong after
 * Advance.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// Plays one layer of a controller for one animator. A state that fades in already decides what comes next; when another one
/// takes over meanwhile, the pose of that moment is faded out.
/// </summary>
internal sealed partial class LayerPlayer
{
    private readonly Animator _animator;
    private readonly int _index;
    private StateRun _current;
    private StateRun _next;
    private StateRequest? _request;
    private StateTransition? _transition;
    private float _fade;
    private float _fadeSeconds;
    private bool _fadeIsShare;
    /// <summary>
    /// From 0 to 1, evenly in time; Sample smooths it for the pose, while RootMotion takes it as it
    /// is.
    /// </summary>
    private float _progress;
    private bool _started;

    public LayerPlayer(Animator animator, AnimationLayer layer, int index)
    {
        _animator = animator;
        _index = index;
        Layer = layer;
        CopyBehaviours();
        _current = Begin(layer.States[0], 0);
    }

    public AnimationLayer Layer { get; }

    public bool InFade => _next.State != null;

    public StateInfo Current => _current.Info();

    public StateInfo Next => _next.Info();

    public ReadOnlySpan<AnimationClip> CurrentClips => _current.Clips;

    public ReadOnlySpan<AnimationClip> NextClips => _next.Clips;

    public FadeInfo Fade => InFade ? new FadeInfo(_transition?.NameHash ?? 0, _fade, _fadeIsShare, _progress) : default;

    /// <summary>The state that decides what comes next.</summary>
    private ref StateRun Leading => ref InFade ? ref _next : ref _current;

    /// <summary>Leaves what plays; the first state is entered with the next evaluation.</summary>
    public void Rewind()
    {
        // Before the first evaluation no state was entered, so there is none to leave.
        if (_started)
        {
            if (InFade) Exit(_next);
            Exit(_current);
        }
        _started = false;
        _request = null;
        _next = default;
        _current = Begin(Layer.States[0], 0);
    }

    /// <summary>Begins with the next evaluation; the last request of a frame counts.</summary>
    public void Play(StateRequest request) => _request = request;

    /// <summary>True when the state plays already and nothing else was asked for.</summary>
    public bool Leads(AnimationState state) => (_request?.State ?? Leading.State) == state;

    public void Advance(float seconds)
    {
        // The first evaluation enters a state without moving time. In either case a request goes
        // before the transitions, and one frame begins at most one fade.
        if (!_started) Start();
        else
        {
            Step(seconds);
            Update();
        }
        if (_request is { } request) Obey(request);
        else if (FindTransition() is { } transition) Follow(transition);
    }

    private void Start()
    {
        _started = true;
        // A request made before the start replaces the first state outright; its fade is ignored,
        // as there is nothing to fade from.
        if (_request is { } request)
        {
            _request = null;
            _current = Begin(request.State, request.StartAt);
        }
        Enter(_current);
    }

    private void Step(float seconds)
    {
        Step(ref _current, seconds);
        if (!InFade) return;
        Step(ref _next, seconds);
        // Never divides by zero, since FadeTo ends a fade without length at once. With a fade of
        // 0.2 seconds, a frame of 0.02 adds 0.1.
        _progress += seconds / _fadeSeconds;
        if (_progress >= 1) EndFade();
    }

    private void Step(ref StateRun run, float seconds)
    {
        // Measured anew in each frame, because parameters may have changed the blend and with it
        // the length.
        Measure(ref run);
        run.Before = run.Time;
        // Time counts passes, not seconds: 1.5 is the middle of the second pass. A time parameter
        // sets it directly, whatever the seconds and the speed.
        if (run.State!.TimeHash != 0) run.Time = _animator.GetFloat(run.State.TimeHash);
        else run.Time += seconds * run.Speed / run.Length;
        _animator.FireEvents(run);
    }

    private void Obey(StateRequest request)
    {
        // Cleared before FadeTo, whose calls to behaviours may make a new request; that one then
        // waits for the next evaluation.
        _request = null;
        _transition = null;
        FadeTo(request.State, request.StartAt, request.Fade, request.FadeIsShare);
    }

    /// <summary>
    /// The first open transition wins, those of the machines before the state's own. A machine's
    /// transition into the state that leads already is passed over unless it has Again set, or it
    /// would restart that state in every frame while its conditions hold.
    /// </summary>
    private StateTransition? FindTransition()
    {
        var leading = Leading;
        foreach (var machine in leading.State!.Machines)
            foreach (var transition in machine.Transitions)
                if ((transition.Again || transition.Target != leading.State) && Open(transition, leading)) return transition;
        foreach (var transition in leading.State.Transitions)
            if (Open(transition, leading)) return transition;
        return null;
    }

    private bool Open(StateTransition transition, in StateRun leading)
    {
        // Counted in passes like the time: 0.75 opens after three quarters of the first pass.
        if (leading.Time < transition.After) return false;
        foreach (var condition in transition.Conditions)
            if (!condition.Holds(_animator.GetFloat(condition.ParameterHash))) return false;
        return true;
    }

    private void Follow(StateTransition transition)
    {
        // Only a transition that is taken uses up its triggers; testing one in Open leaves them
        // set.
        foreach (var condition in transition.Conditions) _animator.UseUp(condition.ParameterHash);
        _transition = transition;
        FadeTo(transition.Target, transition.StartAt, transition.Fade, transition.FadeIsShare);
    }

    private void FadeTo(AnimationState state, double startAt, float fade, bool isShare)
    {
        // On an interruption the state that was coming in becomes the one being left, and the
        // older one drops out. Its share of the picture survives only in the kept pose, which is
        // the last one sampled.
        var left = _current;
        var interrupts = InFade;
        if (interrupts) KeepPose();
        _leavesPose = interrupts;
        if (interrupts) _current = _next;
        _next = Begin(state, startAt);
        _fade = fade;
        _fadeIsShare = isShare;
        // Reads _current after the exchange above, so a share refers to the state now being left:
        // 0.25 of 2 seconds is 0.5.
        _fadeSeconds = isShare ? fade * _current.Duration : fade;
        _progress = 0;
        Enter(_next);
        if (interrupts) Exit(left);
        if (_fadeSeconds <= 0) EndFade();
    }

    private void EndFade()
    {
        var left = _current;
        _current = _next;
        _next = default;
        Exit(left);
    }

    private StateRun Begin(AnimationState state, double at)
    {
        // Before equals Time, so a run that starts in the middle of a clip brings no root travel
        // for the part skipped.
        var run = new StateRun { State = state, Time = at, Before = at };
        Measure(ref run);
        return run;
    }

    /// <summary>Works out clips, length and speed by the present parameters.</summary>
    private void Measure(ref StateRun run)
    {
        const float shortest = 1f / 60;
        var state = run.State!;
        run.SpeedMultiplier = state.SpeedHash == 0 ? 1 : _animator.GetFloat(state.SpeedHash);
        (run.FirstClip, run.ClipCount, run.Blend) = state.BlendHash == 0
            ? (0, Math.Min(1, state.Clips.Length), 0f)
            : ChooseClips(state.BlendAt, _animator.GetFloat(state.BlendHash));
        // The lower bound keeps the division in Step away from zero, and an empty state lasts one
        // second. Clips of 1 and 2 seconds blended at 0.25 give 1.25.
        run.Length = run.ClipCount switch
        {
            0 => 1,
            1 => Math.Max(shortest, run.Clips[0].Length),
            _ => Math.Max(shortest, float.Lerp(run.Clips[0].Length, run.Clips[1].Length, run.Blend)),
        };
    }

    /// <summary>
    /// Expects the places in ascending order. For 0, 1, 3 and the value 2 it returns clips 1 and 2
    /// with a blend of 0.5; values outside the range get the first or last clip alone.
    /// </summary>
    private static (int First, int Count, float Blend) ChooseClips(float[] at, float value)
    {
        if (at.Length == 0) return default;
        var next = 0;
        while (next < at.Length && at[next] <= value) next++;
        if (next == 0) return (0, 1, 0);
        if (next == at.Length || at[next - 1] == value) return (next - 1, 1, 0);
        // The loop stopped at a place above the value, so the divisor is greater than zero.
        return (next - 1, 2, (value - at[next - 1]) / (at[next] - at[next - 1]));
    }
}
