using System.Numerics;

namespace Pattern;

/// <summary>Looks components up and makes those that are missing.</summary>
public static class ComponentFactory
{
    public static T? GetComponent<T>(SceneObject? obj, IfNotExist ifNotExist) where T : Component, new()
    {
        if (obj == null) return null;
        var present = obj.GetComponent<T>();
        return present == null && ifNotExist == IfNotExist.AddNew ? obj.AddComponent<T>() : present;
    }

    public static T AddComponent<T>(SceneObject obj) where T : Component, new() => obj.AddComponent<T>();

    /// <summary>The first one on active objects from the parent downwards.</summary>
    public static T? GetChildComponent<T>(SceneObject? parent, IfNotExist ifNotExist) where T : Component, new()
    {
        if (parent == null) return null;
        var present = parent.GetComponentInChildren<T>();
        return present == null && ifNotExist == IfNotExist.AddNew ? AddChildComponent<T>(parent) : present;
    }

    /// <summary>All of them; none is ever made.</summary>
    public static T[]? GetChildComponents<T>(SceneObject? parent, IfNotExist ifNotExist) where T : Component =>
        GetChildComponents<T>(parent, includeInactive: false, ifNotExist);

    /// <inheritdoc cref="GetChildComponents{T}(SceneObject, IfNotExist)"/>
    public static T[]? GetChildComponents<T>(SceneObject? parent, bool includeInactive, IfNotExist ifNotExist) where T : Component =>
        parent ? [.. parent.GetComponentsInChildren<T>(includeInactive)] : null;

    /// <summary>Makes an object with the component, upright in the world even below a turned parent.</summary>
    public static T AddChildComponent<T>(SceneObject? parent) where T : Component, new()
    {
        var child = new SceneObject(typeof(T).FullName!);
        if (parent)
        {
            child.Transform.SetParent(parent.Transform);
            child.Transform.LocalPosition = Vector3.Zero;
            child.Transform.WorldRotation = Quaternion.Identity;
            child.Transform.LocalScale = Vector3.One;
        }
        return child.AddComponent<T>();
    }
}
