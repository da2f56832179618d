/*
 * Holds a manager's setting and hangs its root object under the global scene object; subclasses
 * override the empty update hooks they need.
 */
namespace Game;

/// <summary>A manager's setting and the scene object under which it keeps its own.</summary>
public abstract class ManagerBase<T> where T : ManagerSetting
{
    protected T? _Setting;
    protected SceneObject? _RootObject;

    /// <summary>
    /// Null until `_Setting` is assigned, although the type does not show it.
    /// </summary>
    public T Setting => _Setting!;

    public SceneObject? RootObject => _RootObject;

    public virtual void OnUpdate(float deltaTime) { }

    public virtual void OnLateUpdate(float deltaTime) { }

    public virtual void OnFixedUpdate(float deltaTime) { }

    public void CreateRootObject(string name)
    {
        _RootObject = new SceneObject(name);
        _RootObject.Transform.SetParent(Global.SceneObject.Transform);
    }

    public void DestroyRootObject()
    {
        EngineObject.Destroy(_RootObject);
        // Otherwise `RootObject` would still hand out the destroyed object.
        _RootObject = null;
    }
}
