/*
 * Searches by name through SceneObjectFactory and sets layers on what a component search from the
 * object finds.
 */
using Pattern;

namespace Game;

/// <summary>What concerns an object and its active descendants.</summary>
public static class SceneObjectUtil
{
    public static SceneObject? FindChildObject(SceneObject obj, string name) => SceneObjectFactory.FindChildObject(obj, name);

    public static void PropagateLayer(SceneObject obj, int layerID)
    {
        // Unlike SetLayerRecursively, this leaves inactive descendants on their old layer.
        foreach (var transform in GetAllChildComponents<Transform>(obj)) transform.Owner.Layer = layerID;
    }

    public static List<T> GetAllChildComponents<T>(SceneObject obj) where T : class => obj.GetComponentsInChildren<T>();
}
