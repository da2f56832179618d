namespace Game;

public sealed partial class ResourceManager
{
    /// <summary>Copies a built-in template and hands over its component, still asleep.</summary>
    public void Instantiate<T>(string resourcePath, Action<T?> action, bool useRecycleManager) where T : class =>
        DoAction(LoadAsset<SceneObject>(resourcePath, isResourceLoad: true), action, useRecycleManager);

    /// <summary>As <see cref="Instantiate"/>, for a template that is loaded already; without one the action gets none.</summary>
    public void DoAction<T>(SceneObject? resourceObject, Action<T?> action, bool useRecycleManager) where T : class
    {
        if (resourceObject == null)
        {
            action(null);
            return;
        }
        var copy = useRecycleManager ? Global.RecycleManager.GetInstance(resourceObject, null, activate: true)!.Owner : resourceObject.Copy();
        copy.SetActive(false);
        action(copy.GetComponent<T>());
    }
}
