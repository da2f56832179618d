using System.ComponentModel;
using System.Numerics;

namespace Engine;

/// <summary>
/// Copies an object with all below it. References to what is copied lead to the copies, all others stay. The copy wakes when it is
/// complete and in its place.
/// </summary>
[EditorBrowsable(EditorBrowsableState.Never)]
public sealed class Copying
{
    private static Copying? s_spare;

    /// <summary>What is copied; each original refers to its copy until the work is done.</summary>
    private readonly List<EngineObject> _originals = [];

    internal static SceneObject Run(SceneObject original, Scene scene, Transform? parent, (Vector3 Position, Quaternion Rotation)? place = null)
    {
        var copying = Interlocked.Exchange(ref s_spare, null) ?? new Copying();
        SceneObject copy;
        try
        {
            copy = copying.CopyTree(original, parent?.Owner.Scene ?? scene);
            copying.CopyFields();
        }
        finally
        {
            copying.Finish();
        }
        copy.Transform.Join(parent);
        if (place is var (position, rotation)) copy.Transform.SetPositionAndRotation(position, rotation);
        copy.FollowActivity();
        return copy;
    }

    /// <summary>The copy of what is copied too, else the object itself; nothing for what is gone.</summary>
    public T? Reference<T>(T? original) where T : class =>
        original is not EngineObject known ? original : known.Gone ? null : known.Twin as T ?? original;

    /// <summary>A copy of a value that may hold references or belong to its owner alone.</summary>
    public T Value<T>(T value) => value is null ? value : ValueCopier<T>.Instance.Copy(value, this);

    public void Callbacks(CallbackList from, CallbackList to) => to.CopyFrom(from, this);

    private SceneObject CopyTree(SceneObject original, Scene scene)
    {
        var copy = new SceneObject(original, scene);
        Remember(original, copy);
        foreach (var component in original.Components)
        {
            if (component.Gone) continue;
            var twin = component.NewOfSameClass();
            copy.Take(twin);
            Remember(component, twin);
        }
        var children = original.Transform.Children;
        for (var i = 0; i < children.Count; i++)
            if (!children[i].Gone) CopyTree(children[i].Owner, scene).Transform.JoinUnseen(copy.Transform);
        return copy;
    }

    private void Remember(EngineObject original, EngineObject copy)
    {
        original.Twin = copy;
        _originals.Add(original);
    }

    private void CopyFields()
    {
        foreach (var original in _originals)
        {
            if (original is not Component component) continue;
            try
            {
                ((Component)component.Twin!).CopyAuthored(component, this);
            }
            catch (Exception error)
            {
                Log.Exception(error, component);
            }
        }
    }

    private void Finish()
    {
        foreach (var original in _originals) original.Twin = null;
        _originals.Clear();
        s_spare = this;
    }
}
