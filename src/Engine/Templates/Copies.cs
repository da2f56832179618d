using System.Numerics;

namespace Engine;

/// <summary>Makes new objects from templates or from others that live.</summary>
public static class Copies
{
    /// <summary>
    /// A copy of the object with all below it, at the same local place under the parent, or in the active scene. It awakes inside
    /// this call.
    /// </summary>
    public static SceneObject Copy(this SceneObject original, Transform? parent = null) =>
        Copying.Run(Alive(original), Scenes.Active, parent);

    public static SceneObject Copy(this SceneObject original, Vector3 position, Quaternion rotation, Transform? parent = null) =>
        Copying.Run(Alive(original), Scenes.Active, parent, (position, rotation));

    /// <summary>Copies the component's whole object and gives the same component of the copy.</summary>
    public static T Copy<T>(this T original, Transform? parent = null) where T : Component =>
        Twin(original, Copy(original.Owner, parent));

    public static T Copy<T>(this T original, Vector3 position, Quaternion rotation, Transform? parent = null) where T : Component =>
        Twin(original, Copy(original.Owner, position, rotation, parent));

    private static SceneObject Alive(SceneObject original) => original ? original : throw new GoneException(original);

    private static T Twin<T>(T original, SceneObject copy) where T : Component
    {
        var place = 0;
        foreach (var component in original.Owner.Components)
        {
            if (ReferenceEquals(component, original)) break;
            if (!component.Gone) place++;
        }
        return (T)copy.Components[place];
    }
}
