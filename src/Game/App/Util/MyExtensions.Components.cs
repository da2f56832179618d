/*
 * Gets a component from an object and adds it only when the lookup finds none, so repeated calls
 * do not pile up copies. The generic and the Type form work alike, and the renderer form builds on
 * the generic one, then copies settings from another renderer.
 */
namespace Game;

public static partial class MyExtensions
{
    /// <summary>The object's component of a class, added when it lacks one.</summary>
    public static T EnsureComponent<T>(this SceneObject self) where T : Component, new() => self.EnsureComponent<T>(out _);

    public static T EnsureComponent<T>(this SceneObject self, out bool added) where T : Component, new()
    {
        var present = self.GetComponent<T>();
        // Set before the component is added, so it tells the caller whether this call created it
        // and first-time setup is due.
        added = present == null;
        return present ? present : self.AddComponent<T>();
    }

    public static Component EnsureComponent(this SceneObject self, Type componentType) => self.EnsureComponent(componentType, out _);

    public static Component EnsureComponent(this SceneObject self, Type componentType, out bool added)
    {
        var present = self.GetComponent(componentType);
        added = present == null;
        return present ? present : self.AddComponent(componentType);
    }

    /// <summary>Gives the object a renderer that looks like another one.</summary>
    public static MeshRenderer EnsureComponentFrom(this SceneObject self, Renderer source, out bool added)
    {
        var renderer = self.EnsureComponent<MeshRenderer>(out added);
        // Copied even when the renderer was already there, so its own shadow settings and
        // materials are replaced.
        renderer.CastsShadows = source.CastsShadows;
        renderer.ReceivesShadows = source.ReceivesShadows;
        renderer.SharedMaterials = source.SharedMaterials;
        return renderer;
    }

    public static void DestroyComponentImmediate<T>(this SceneObject self) where T : Component => EngineObject.DestroyNow(self.GetComponent<T>());
}
