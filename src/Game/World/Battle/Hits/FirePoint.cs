namespace Game;

/// <summary>A place of a body from which missiles leave. It keeps the template of what it fires.</summary>
public sealed partial class FirePoint : Component
{
    /// <summary>The fire at the muzzle, below this object.</summary>
    [Waiting("The shot brings its own fire.")]
    public FxRoot? fireEffect;

    private SceneObject? _bulletResource;
    private bool _hasStartedLoadBulletResources;

    public SceneObject? GetBulletResource() => _bulletResource.Live();

    /// <summary>A missile at this place; none without a template.</summary>
    public RecycleObject? GetBulletInstance() =>
        Global.RecycleManager.GetInstance(GetBulletResource(), Transform.Position, Transform.WorldRotation, null, activate: true);

    /// <summary>Only the first call counts, whatever came of it.</summary>
    public void LoadBulletResource(string path)
    {
        if (_hasStartedLoadBulletResources) return;
        _hasStartedLoadBulletResources = true;
        if (path.Length == 0)
        {
            Log.Error($"There is no Bullet PathData. {Name} ");
            return;
        }
        _bulletResource = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(path);
        if (_bulletResource == null) return;
        _bulletResource.EnsureComponent<RecycleObject>();
        Global.RecycleManager.Preload(_bulletResource);
    }
}
