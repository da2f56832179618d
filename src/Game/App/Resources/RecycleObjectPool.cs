namespace Game;

/// <summary>The idle copies of one template.</summary>
public sealed class RecycleObjectPool
{
    /// <summary>How many copies were made.</summary>
    public int Instantiated;

    /// <summary>How often one was asked for.</summary>
    public int Required;

    /// <summary>The idle ones; who waits longest is taken first.</summary>
    public readonly Queue<RecycleObject> recycleObjects = [];

    /// <summary>The idle ones sleep below this object; it is gone once the pool is forgotten.</summary>
    public readonly SceneObject recycleObjectDepository;

    public readonly SceneObject assetObject;

    /// <summary>The template's own component; none when copies are given theirs.</summary>
    public readonly RecycleObject? recycleObject;

    public RecycleObjectPool(SceneObject assetObject, Transform parent)
    {
        recycleObjectDepository = new SceneObject(assetObject.Name, parent);
        recycleObjectDepository.SetActive(false);
        this.assetObject = assetObject;
        recycleObject = assetObject.GetComponent<RecycleObject>();
    }

    internal bool HasRoom => recycleObjectDepository && recycleObjects.Count <= RecycleManager.MaxPerRecycleObjectCount;

    /// <summary>An idle copy that nobody destroyed meanwhile.</summary>
    internal RecycleObject? TakeIdle()
    {
        while (recycleObjects.TryDequeue(out var first))
            if (first) return first;
        return null;
    }

    /// <summary>Drops a copy that was destroyed; the others keep their order.</summary>
    internal void Forget(RecycleObject gone)
    {
        for (var left = recycleObjects.Count; left > 0; left--)
            if (recycleObjects.Dequeue() is var idle && !ReferenceEquals(idle, gone)) recycleObjects.Enqueue(idle);
    }
}
