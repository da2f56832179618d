namespace Game;

// The character's states, for whoever has only the character at hand.
public partial class Commander
{
    public T AddQXComponent<T>() where T : QXComponent, new() => stateMgr.AddQXComponent<T>();

    public T AddAndRunQXComponent<T>() where T : QXComponent, new()
    {
        var component = AddQXComponent<T>();
        stateMgr.Process(component);
        return component;
    }

    public T? FindQXComponent<T>() where T : QXComponent => stateMgr.Find<T>();

    /// <summary>The state of this kind if it runs.</summary>
    public T? FindQXComponentInStack<T>() where T : QXComponent => stateMgr.FindinList<T>();

    public void RemoveQXComponent<T>() where T : QXComponent => stateMgr.RemoveQXComponent<T>();

    /// <summary>Lets a state begin that the character may not even know.</summary>
    public void Process<T>() where T : QXComponent
    {
        if (FindQXComponent<T>() is { } component) stateMgr.Process(component);
    }

    public void Process(QXComponent component) => stateMgr.Process(component);

    public void ExitProcess<T>() where T : QXComponent
    {
        if (FindQXComponent<T>() is { } component) stateMgr.ExitProcess(component);
    }

    public void ActiveProcess<T>(bool isActive) where T : QXComponent
    {
        if (FindQXComponent<T>() is { } component) stateMgr.ActiveProcess(component, isActive);
    }

    /// <summary>Whether any of the given states runs.</summary>
    public bool IsOnState(int stateIndex) => stateMgr.IsOnState(stateIndex);

    public bool IsEnableCommander() => stateMgr.IsEnable;

    /// <summary>A character that is switched off is not seen, not hit and does nothing.</summary>
    public void EnableCommander(bool enable)
    {
        VisibleSkin(enable);
        stateMgr.IsEnable = enable;
        if (BodyCollider) BodyCollider.SetEnableCollider(enable);
    }
}
