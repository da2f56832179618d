using System.Numerics;

namespace Game;

/// <summary>
/// Hands out copies of templates that are used again and again, and takes them back. Templates of one name share a pool; who knows
/// only the name finds the pool by its text hash. The pools last for one level.
/// </summary>
public sealed partial class RecycleManager : GlobalManager<RecycleManagerSetting>
{
    /// <summary>A pool with more idle copies than this destroys what comes back.</summary>
    public static int MaxPerRecycleObjectCount = 300;

    private static readonly Vector3 s_farAway = new(0, -10000, 0);
    private readonly Dictionary<int, RecycleObjectPool> _recycleObjectPoolMap = [];

    /// <summary>The pool that was asked for last: a blow that hits a crowd asks for the same one again and again.</summary>
    private RecycleObjectPool? _latestPool;
    private int _latestKey;

    protected override string MissingSettingText => "RecycleManagerSetting is null.";

    public IReadOnlyDictionary<int, RecycleObjectPool> RecycleObjectPoolMap => _recycleObjectPoolMap;

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        CreateRootObject("RecycleManager");
    }

    public override void OnAppEnd() => DestroyRootObject();

    public override void OnLevelStart() => ClearRecycleObjectPools();

    /// <summary>Whatever has a lifetime goes back now, however long it still had.</summary>
    public override void OnLevelEnd()
    {
        Global.DestroyRecycleObjectImmediately = true;
        foreach (var recycleObject in Scenes.FindComponents<RecycleObject>()) recycleObject.AddAge(1_000_000);
        ClearRecycleObjectPools();
        Global.DestroyRecycleObjectImmediately = false;
    }

    /// <summary>A copy at the world's origin; none without a template.</summary>
    public RecycleObject? GetInstance(SceneObject? resourceObject, Transform? parent, bool activate) =>
        GetInstance(resourceObject, Vector3.Zero, Quaternion.Identity, parent, activate);

    /// <summary>The component of a copy at the world's origin.</summary>
    public T? GetInstance<T>(SceneObject? resourceObject, Transform? parent, bool activate) where T : class =>
        GetInstance(resourceObject, parent, activate) is { } instance ? instance.GetComponent<T>() : null;

    /// <summary>A copy at a place of the world, below a parent or as a root object of the scene.</summary>
    public RecycleObject? GetInstance(SceneObject? resourceObject, in Vector3 position, in Quaternion rotation, Transform? parent, bool activate)
    {
        if (resourceObject == null) return null;
        var pool = GetRecycleObjectPool(resourceObject, out var isFirstAllocation);
        if (isFirstAllocation && pool.recycleObject) Fill(pool, pool.recycleObject.FirstAllocationCount);
        return GetInstance(pool, position, rotation, parent, activate);
    }

    /// <summary>A copy of what a table names, by its file's name or by its whole path. What nobody has used yet is loaded first.</summary>
    public RecycleObject? GetInstance(string name, in Vector3 position, in Quaternion rotation, Transform? parent, bool activate) =>
        _recycleObjectPoolMap.TryGetValue(TextHash.Of(Path.GetFileName(name.AsSpan())), out var pool)
            ? GetInstance(pool, position, rotation, parent, activate)
            : GetInstance(Global.AssetBundleManager.LoadAssetByKey<SceneObject>(name), position, rotation, parent, activate);

    /// <summary>A copy from the pool of a name's text hash; none when no template of that name was used before.</summary>
    public RecycleObject? GetInstance(int resourceObjectHash, in Vector3 position, in Quaternion rotation, Transform? parent, bool activate) =>
        _recycleObjectPoolMap.TryGetValue(resourceObjectHash, out var pool) ? GetInstance(pool, position, rotation, parent, activate) : null;

    public RecycleObject GetInstance(RecycleObjectPool recycleObjectPool, in Vector3 position, in Quaternion rotation, Transform? parent, bool activate)
    {
        recycleObjectPool.Required++;
        var instance = recycleObjectPool.TakeIdle() ?? Make(recycleObjectPool);
        instance.BeginUse();
        var copy = instance.Owner;
        if (parent) copy.Transform.SetParent(parent, keepWorld: false);
        else copy.JoinActiveScene();
        copy.Transform.SetPositionAndRotation(position, rotation);
        copy.SetActive(activate);
        instance.OnInitializeCallback?.Invoke();
        return instance;
    }

    /// <summary>Makes the first copies of a template that has no pool yet.</summary>
    public void Preload(SceneObject? resourceObject)
    {
        if (resourceObject == null) return;
        var pool = GetRecycleObjectPool(resourceObject, out var isFirstAllocation);
        if (isFirstAllocation) Fill(pool, pool.recycleObject ? pool.recycleObject.FirstAllocationCount : 1);
    }

    public void AllocateInstances(SceneObject? resourceObject, int numberOfNewInstances)
    {
        if (resourceObject) Fill(GetRecycleObjectPool(resourceObject, out _), numberOfNewInstances);
    }

    public RecycleObjectPool GetRecycleObjectPool(SceneObject resourceObject, out bool isFirstAllocation)
    {
        isFirstAllocation = false;
        return _latestPool is not null && resourceObject.NameHash == _latestKey ? _latestPool : FindPool(resourceObject, out isFirstAllocation);
    }

    /// <summary>Destroys all idle copies and forgets the pools; what is in use stays with its owners.</summary>
    public void ClearRecycleObjectPools()
    {
        foreach (var pool in _recycleObjectPoolMap.Values) pool.recycleObjects.Clear();
        _recycleObjectPoolMap.Clear();
        _latestPool = null;
        foreach (var kept in RootObject!.Transform.Children) EngineObject.Destroy(kept.Owner);
    }

    private RecycleObjectPool FindPool(SceneObject resourceObject, out bool isFirstAllocation)
    {
        _latestKey = resourceObject.NameHash;
        isFirstAllocation = !_recycleObjectPoolMap.TryGetValue(_latestKey, out _latestPool);
        if (_latestPool is null) _recycleObjectPoolMap.Add(_latestKey, _latestPool = new RecycleObjectPool(resourceObject, RootObject!.Transform));
        return _latestPool;
    }

    /// <summary>Makes as many copies as the template asks for, and gives one.</summary>
    private RecycleObject Make(RecycleObjectPool pool)
    {
        if (pool.recycleObject == null || pool.recycleObject.AllocationGranularity < 2) return Copy(pool);
        Fill(pool, pool.recycleObject.AllocationGranularity);
        return pool.TakeIdle()!;
    }

    private void Fill(RecycleObjectPool pool, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var instance = Copy(pool);
            if (instance.GetComponent<Commander>() is not null && instance.GetComponent<CharacterMotor>() is { } motor) ParkCharacter(instance, motor);
            else instance.Owner.SetActive(false);
            pool.recycleObjects.Enqueue(instance);
        }
    }

    private RecycleObject Copy(RecycleObjectPool pool)
    {
        pool.Instantiated++;
        // Below a sleeping object, so that none plays before its first use.
        var instance = pool.assetObject.Copy(pool.recycleObjectDepository.Transform).EnsureComponent<RecycleObject>();
        instance.ParentRecycleObjectPool = pool;
        // All may be idle at once, for the first time long after the last was made.
        pool.recycleObjects.EnsureCapacity(pool.Instantiated);
        pool.recycleObjectDepository.Transform.Children.Reserve(pool.Instantiated);
        return instance;
    }

    /// <summary>Characters stay awake, so that they are complete when they are needed, but out of everybody's way.</summary>
    private void ParkCharacter(RecycleObject instance, CharacterMotor motor)
    {
        motor.Enabled = false;
        instance.Transform.SetParent(RootObject!.Transform, keepWorld: false);
        instance.Transform.Position = s_farAway;
    }
}
