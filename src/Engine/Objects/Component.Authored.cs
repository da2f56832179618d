/*
 * Fills a component from authored values or another instance; this level knows only the enabled
 * flag.
 */
using System.ComponentModel;

namespace Engine;

public abstract partial class Component : IAuthored
{
    [EditorBrowsable(EditorBrowsableState.Never)]
    public virtual bool SetAuthored(string name, in AuthoredValue value)
    {
        if (name != "enabled") return false;
        // Writes the field past the property's setter, so FollowActivity does not run and no hook
        // is called.
        value.Read(ref _enabled);
        return true;
    }

    [EditorBrowsable(EditorBrowsableState.Never)]
    public virtual void CopyAuthored(IAuthored from, Copying copying) => _enabled = ((Component)from)._enabled;

    [EditorBrowsable(EditorBrowsableState.Never)]
    public virtual void ListMissing(List<string> names) { }

    /// <summary>
    /// Also accepts a non-public parameterless constructor; throws if there is none.
    /// </summary>
    internal Component NewOfSameClass() => (Component)Activator.CreateInstance(GetType(), nonPublic: true)!;
}
