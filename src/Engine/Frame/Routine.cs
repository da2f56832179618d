using System.Collections;

namespace Engine;

/// <summary>
/// Steps through an enumerator over many frames. What a step yields says when the next one runs: null for the next frame, a
/// <see cref="Wait"/>, another routine, an enumerator, an <see cref="AsyncOperation"/>, a task, or anything else that is
/// <see cref="IWaitable"/>.
/// </summary>
public sealed class Routine : IWaitable
{
    private readonly IEnumerator _steps;
    private readonly bool _waitsWhileHidden;
    private long _steppedIn;
    private Wait? _wait;
    private double _waitEnd;
    private IWaitable? _awaited;
    private Task? _task;

    /// <summary>An enumerator that a step yielded; it ends with this routine.</summary>
    private Routine? _inner;

    /// <summary>The routine that waits for this one and goes on in the frame in which this one ends.</summary>
    private Routine? _waiting;

    internal Routine(Component owner, IEnumerator steps, bool waitsWhileHidden)
    {
        Owner = owner;
        _steps = steps;
        _waitsWhileHidden = waitsWhileHidden;
    }

    public bool Done { get; private set; }

    internal Component Owner { get; }

    internal WaitKind WaitsFor => _wait?.Kind ?? WaitKind.Frame;

    private bool MayGoOn =>
        (!_waitsWhileHidden || Owner.Owner.Active)
        && (WaitsFor != WaitKind.Frame || Clock.FrameNumber > _steppedIn)
        && (_wait is null || _wait.IsOver(_waitEnd)) && _awaited is not { Done: false } && _task is not { IsCompleted: false };

    internal bool Runs(IEnumerator steps) => ReferenceEquals(_steps, steps);

    /// <summary>Ends the routine, also from inside one of its steps.</summary>
    public void Stop()
    {
        Done = true;
        _inner?.Stop();
    }

    internal void Begin() => Run(first: true);

    /// <summary>The owner's object was deactivated.</summary>
    internal void Hide()
    {
        if (!_waitsWhileHidden) Stop();
    }

    /// <summary>Runs the next step when its time has come. An error ends this routine alone.</summary>
    internal void Advance() => Run(first: false);

    private void Run(bool first)
    {
        try
        {
            if (Done || !first && !MayGoOn) return;
            Step();
        }
        catch (Exception error)
        {
            Done = true;
            Log.Exception(error, Owner);
        }
        if (Done) _waiting?.Advance();
    }

    private void Step()
    {
        _steppedIn = Clock.FrameNumber;
        _wait = null;
        _awaited = _inner = null;
        _task = null;
        if (!_steps.MoveNext()) Done = true;
        else if (!Done) Await(_steps.Current);
    }

    private void Await(object? yielded)
    {
        switch (yielded)
        {
            case null: break;
            case Wait wait:
                _wait = wait;
                _waitEnd = wait.Begin();
                break;
            case Routine routine: Await(routine); break;
            case IWaitable waitable: _awaited = waitable; break;
            case IEnumerator steps:
                _inner = Owner.StartRoutine(steps, _waitsWhileHidden);
                if (_inner is not null) Await(_inner);
                break;
            case Task task: _task = task; break;
            default: throw new InvalidOperationException($"A routine cannot wait for {yielded.GetType().Name}.");
        }
    }

    private void Await(Routine other)
    {
        _awaited = other;
        other._waiting = this;
    }
}
