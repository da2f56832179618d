using System.Collections;

namespace Engine;

/// <summary>
/// Steps through an enumerator over many frames. What a step yields says when the next one runs: null for the next frame, a
/// <see cref="Wait"/>, another routine, an enumerator, an <see cref="AsyncOperation"/> or a task.
/// </summary>
public sealed class Routine : IWaitable
{
    private readonly IEnumerator _steps;
    private IWaitable? _awaited;

    internal Routine(Component owner, IEnumerator steps)
    {
        Owner = owner;
        _steps = steps;
    }

    public bool Done { get; private set; }

    internal Component Owner { get; }

    internal WaitKind WaitsFor { get; private set; }

    internal bool Runs(IEnumerator steps) => ReferenceEquals(_steps, steps);

    /// <summary>Ends the routine, also from inside one of its steps.</summary>
    public void Stop() => Done = true;

    /// <summary>Runs the next step when its time has come.</summary>
    internal void Advance()
    {
        if (Done || _awaited is { Done: false }) return;
        _awaited = null;
        WaitsFor = WaitKind.Frame;
        try
        {
            if (!_steps.MoveNext()) Done = true;
            else if (!Done) Await(_steps.Current);
        }
        catch (Exception error)
        {
            Done = true;
            Log.Exception(error, Owner);
        }
    }

    private void Await(object? yielded)
    {
        switch (yielded)
        {
            case null: break;
            case Wait wait:
                WaitsFor = wait.Kind;
                _awaited = wait.Begin();
                break;
            case IWaitable waitable: _awaited = waitable; break;
            case IEnumerator steps: _awaited = Owner.StartRoutine(steps); break;
            case Task task: _awaited = new Wait.ForTask(task); break;
            default: throw new InvalidOperationException($"A routine cannot wait for {yielded.GetType().Name}.");
        }
    }
}
