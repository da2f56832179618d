using System.Numerics;

namespace Game;

/// <summary>A world object with something to see that is loaded for it.</summary>
public partial class QXAVObject : QXObject
{
    private const int NoTicket = -1;

    protected readonly List<Renderer> _renderers = new(32);
    protected SceneObject? _resourceObject;
    protected int _resourceLoadTicket = NoTicket;

    /// <summary>Hears when the object is shown or hidden.</summary>
    public Action<bool>? ChangeEnableDisplayCallback { get; set; }

    /// <summary>Loads beside the frames; whoever calls passes on to <see cref="OnAsyncLoadCompleted"/>.</summary>
    public virtual void LoadResourceAsync(string path, Action<AsyncOperation?, bool> action) =>
        _resourceLoadTicket = Global.ResourceManager.LoadAssetAsync(path, action, isResourceLoad: false);

    /// <summary>Makes a copy of what was loaded, unless the object itself has ended meanwhile.</summary>
    public virtual void OnAsyncLoadCompleted(AsyncOperation? obj, bool success)
    {
        _resourceLoadTicket = NoTicket;
        if (this && obj?.Result is SceneObject template) _resourceObject = template.Copy(Vector3.Zero, Quaternion.Identity);
    }

    /// <summary>Loads at once. What is missing leaves what was loaded before.</summary>
    public SceneObject? LoadResource(string path)
    {
        if (Global.AssetBundleManager.LoadAssetByKey<SceneObject>(path).Live() is { } template)
            _resourceObject = template.Copy(Vector3.Zero, Quaternion.Identity);
        return _resourceObject;
    }

    /// <summary>Finds what <see cref="EnableDisplay"/> switches.</summary>
    public virtual void ObjectLoaded()
    {
        _renderers.Clear();
        Owner.GetComponentsInChildren(_renderers, includeInactive: !Owner.Active);
    }

    public void EnableDisplay(bool bEnable)
    {
        foreach (var renderer in _renderers)
            if (renderer) renderer.Enabled = bEnable;
        ChangeEnableDisplayCallback?.Invoke(bEnable);
    }

    public override void Destroy()
    {
        base.Destroy();
        if (_resourceLoadTicket != NoTicket) Global.ResourceManager.CancelTicket(_resourceLoadTicket);
    }
}
