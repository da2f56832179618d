namespace Engine.Dialogue;

/// <summary>A step of a dialogue. The script waits until it calls <see cref="Continue"/>, which may be at once.</summary>
public abstract partial class DialogueCommand : Component
{
    private Action? _next;

    /// <summary>The script that runs the command.</summary>
    protected DialogueScript Script { get; private set; } = null!;

    protected abstract void OnEnter();

    /// <summary>The script was stopped while it waited for this command.</summary>
    protected virtual void OnStopped() { }

    /// <summary>The script is to be as if it had never run.</summary>
    protected internal virtual void OnReset() { }

    protected void Continue()
    {
        var next = _next;
        _next = null;
        next?.Invoke();
    }

    internal void Enter(DialogueScript script, Action next)
    {
        (Script, _next) = (script, next);
        OnEnter();
    }

    internal void Cancel()
    {
        if (_next is null) return;
        _next = null;
        OnStopped();
    }
}
