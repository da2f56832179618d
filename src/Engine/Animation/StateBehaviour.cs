using System.ComponentModel;

namespace Engine;

/// <summary>
/// Code attached to a state or a machine of a controller. Every animator has its own copy, with the fields as authored. A new
/// state is entered before the old one is left; a machine is entered before its state and left after it.
/// </summary>
public abstract class StateBehaviour : IAuthored
{
    protected internal virtual void OnStateEnter(Animator animator, StateInfo state, int layer) { }

    /// <summary>Called in every frame between entering and leaving.</summary>
    protected internal virtual void OnStateUpdate(Animator animator, StateInfo state, int layer) { }

    protected internal virtual void OnStateExit(Animator animator, StateInfo state, int layer) { }

    protected internal virtual void OnMachineEnter(Animator animator, int pathHash) { }

    protected internal virtual void OnMachineExit(Animator animator, int pathHash) { }

    [EditorBrowsable(EditorBrowsableState.Never)]
    public virtual bool SetAuthored(string name, in AuthoredValue value) => false;

    [EditorBrowsable(EditorBrowsableState.Never)]
    public virtual void CopyAuthored(IAuthored from, Copying copying) { }

    [EditorBrowsable(EditorBrowsableState.Never)]
    public virtual void ListMissing(List<string> names) { }

    internal StateBehaviour Copy()
    {
        var copy = (StateBehaviour)Activator.CreateInstance(GetType(), nonPublic: true)!;
        copy.CopyAuthored(this, new Copying());
        return copy;
    }
}
