namespace Engine;

/// <summary>The objects that a scene begins with.</summary>
/// <param name="holder">An object, asleep, whose children are the scene's root objects.</param>
public sealed class SceneContent(SceneObject holder) : EngineObject
{
    /// <summary>Places copies of all objects in a scene, then wakes them in order.</summary>
    public void CopyInto(Scene scene)
    {
        var copy = Copying.Run(holder, Scenes.Templates, null);
        Transform[] roots = [.. copy.Transform.Children];
        foreach (var root in roots)
        {
            root.Leave();
            root.Owner.SetScene(scene);
            root.Join(null);
        }
        DestroyNow(copy);
        // A hook may have destroyed another root by now.
        foreach (var root in roots)
            if (root) root.Owner.FollowActivity();
    }

    internal override void Remove() => DestroyNow(holder);
}
