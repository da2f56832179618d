using Game;

namespace Pattern;

/// <summary>Finds objects by tag and name, attaches them and sets their layers. A missing object is answered with none.</summary>
public static class SceneObjectFactory
{
    /// <summary>The active objects without parent.</summary>
    public static List<SceneObject> GetRootObjects() => Scenes.GetRootObjects();

    public static SceneObject? FindRootObject(string tag) => GetRootObjects().Find(root => root.Tag == tag);

    /// <summary>The first active object of a name, from this one downwards.</summary>
    public static SceneObject? FindChildObject(SceneObject? fromObject, string withName)
    {
        if (fromObject == null || !fromObject.Active) return null;
        if (fromObject.Name == withName) return fromObject;
        foreach (var child in fromObject.Transform.Children)
            if (FindChildObject(child.Owner, withName) is { } found) return found;
        return null;
    }

    /// <summary>All active objects with one of the names; none instead of an empty array.</summary>
    public static SceneObject[]? FindChildObjects(SceneObject? fromObject, string[] withNames)
    {
        if (fromObject == null) return null;
        var found = fromObject.GetComponentsInChildren<Transform>()
            .SelectMany(transform => withNames.Where(name => name == transform.Name).Select(_ => transform.Owner)).ToArray();
        return found.Length > 0 ? found : null;
    }

    /// <summary>Attaches a child at its parent's place, turned and scaled alike, on its layer.</summary>
    public static SceneObject? AddChild(SceneObject? fromParent, SceneObject? fromChild)
    {
        if (fromParent == null || fromChild == null) return null;
        fromParent.Transform.AddChild(fromChild);
        return fromChild;
    }

    public static T? AddChild<T>(SceneObject? fromParent, SceneObject? fromChild) where T : class =>
        AddChild(fromParent, fromChild)!.GetComponent<T>();

    /// <param name="isChildren">Takes along all below, inactive objects included.</param>
    public static void SetLayer(SceneObject? fromObject, int layerNumber, bool isChildren)
    {
        if (fromObject == null) return;
        if (isChildren) fromObject.SetLayerRecursively(layerNumber);
        else fromObject.Layer = layerNumber;
    }

    public static void SetLayer(SceneObject? fromObject, eObjectLayer layerName, bool isChildren) =>
        SetLayer(fromObject, (int)layerName, isChildren);
}
