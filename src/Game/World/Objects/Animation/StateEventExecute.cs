namespace Game;

/// <summary>Lets code wait for an animation: one action for its beginning and one for its end, each carried out once.</summary>
public sealed partial class StateEventExecute : StateBehaviour
{
    private Action? onEnter;
    private Action? onExit;

    public enum EventType
    {
        _ENTER = 0,
        _EXIT = 1,
    }

    public void SetEvent(EventType eventType, Action action)
    {
        if (eventType == EventType._ENTER) onEnter = action;
        else if (eventType == EventType._EXIT) onExit = action;
    }

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer) => Take(ref onEnter)?.Invoke();

    protected override void OnStateUpdate(Animator animator, StateInfo state, int layer)
    {
        if (state.NormalizedTime > 1) Take(ref onExit)?.Invoke();
    }

    /// <summary>Forgets the action first, since it may set the next one.</summary>
    private static Action? Take(ref Action? action)
    {
        var taken = action;
        action = null;
        return taken;
    }
}
