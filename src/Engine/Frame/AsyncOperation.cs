using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Work that goes on beside the frames. It completes on the main thread, never in the frame in which it began; who hears of it
/// first subscribed first. Routines may yield it and methods await it.
/// </summary>
public class AsyncOperation : IWaitable, INotifyCompletion
{
    private readonly long _startedIn = Clock.FrameNumber;
    private Action<AsyncOperation>? _completed;

    internal AsyncOperation() { }

    /// <summary>0 to 1.</summary>
    public virtual float Progress { get; internal set; }

    public bool Done { get; private set; }

    /// <summary>What the work brought; null while it runs, or when it failed.</summary>
    public object? Result { get; private set; }

    /// <summary>Raised once; who subscribes later is called at once.</summary>
    public event Action<AsyncOperation> Completed
    {
        add
        {
            if (Done) value(this);
            else _completed += value;
        }
        remove => _completed -= value;
    }

    public AsyncOperation GetAwaiter() => this;

    public bool IsCompleted => Done;

    public object? GetResult() => Result;

    public void OnCompleted(Action continuation) => Completed += _ => continuation();

    /// <summary>Ends the work; may be called from any thread.</summary>
    internal void Complete(object? result)
    {
        if (Host.Running is not { } host) return;
        if (!host.MainThread.IsCurrent || Clock.FrameNumber == _startedIn)
        {
            host.MainThread.Post(_ => Complete(result), null);
            return;
        }
        if (Done) return;
        Result = result;
        Progress = 1;
        Done = true;
        var heard = _completed;
        _completed = null;
        heard.Raise(this);
    }
}
