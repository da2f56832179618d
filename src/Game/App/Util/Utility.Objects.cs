using System.Collections;

namespace Game;

/// <summary>Small operations that screens and the world use everywhere.</summary>
public static partial class Utility
{
    /// <summary>Sets the object's state; one that is active already is switched off first, so that it begins anew.</summary>
    public static void ResetActiveSelf(SceneObject? gameObject, bool activeSelf)
    {
        if (gameObject == null) return;
        if (activeSelf) gameObject.SetActive(false);
        gameObject.SetActive(activeSelf);
    }

    /// <summary>Gives one object the state and all others the opposite.</summary>
    public static void SetActiveSelf(IReadOnlyList<SceneObject?>? gameObjectArray, bool activeSelf, int index)
    {
        for (var i = 0; i < gameObjectArray.SafeCount(); i++) gameObjectArray![i].Show(i == index ? activeSelf : !activeSelf);
    }

    /// <summary>Switches the object off after this frame and on after the next.</summary>
    public static void ResetActiveSelfDelay(SceneObject? gameObject)
    {
        Global.StartRoutine(Reset());

        IEnumerator Reset()
        {
            yield return Wait.EndOfFrame;
            gameObject.Show(false);
            yield return Wait.EndOfFrame;
            gameObject.Show(true);
        }
    }

    public static void SetLayerRecursive(Transform? root, int layerId)
    {
        if (root) root.Owner.SetLayerRecursively(layerId);
    }

    /// <summary>The first object of a name, level by level from the parent itself downwards.</summary>
    public static Transform? FindChildByName(Transform? parent, string childName) => EveryLevel(parent).FirstOrDefault(child => child.Name == childName);

    public static T? FindChildByName<T>(Transform? parent, string childName) where T : class =>
        FindChildByName(parent, childName) is { } child ? child.GetComponent<T>() : null;

    public static Transform[]? FindChildAllByName(Transform? parent, string childName) =>
        parent ? [.. EveryLevel(parent).Where(child => child.Name == childName)] : null;

    /// <summary>The names that lead from an ancestor, or from the root, to the child; the ancestor's own is left out.</summary>
    public static string GetTransformPath(Transform child, Transform? topParent)
    {
        var path = child.Name;
        for (var at = child.Parent; at && at != topParent && at.Parent; at = at.Parent) path = $"{at.Name}/{path}";
        return path;
    }

    private static IEnumerable<Transform> EveryLevel(Transform? parent)
    {
        var waiting = new Queue<Transform>();
        if (parent) waiting.Enqueue(parent);
        while (waiting.TryDequeue(out var next))
        {
            yield return next;
            foreach (var child in next.Children) waiting.Enqueue(child);
        }
    }
}
