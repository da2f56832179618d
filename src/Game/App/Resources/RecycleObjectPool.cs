namespace Game;

/// <summary>The idle copies of one template.</summary>
public sealed class RecycleObjectPool
{
    /// <summary>How many copies were made.</summary>
    public int Instantiated;

    /// <summary>How often one was asked for.</summary>
    public int Required;

    /// <summary>The idle ones; who waits longest is taken first.</summary>
    public readonly List<RecycleObject> recycleObjects = [];

    public readonly SceneObject assetObject;

    /// <summary>The template's own component; none when copies are given theirs.</summary>
    public readonly RecycleObject? recycleObject;

    public RecycleObjectPool(SceneObject assetObject)
    {
        this.assetObject = assetObject;
        recycleObject = assetObject.GetComponent<RecycleObject>();
    }

    internal bool HasRoom => recycleObjects.Count <= RecycleManager.MaxPerRecycleObjectCount;

    /// <summary>An idle copy that nobody destroyed meanwhile.</summary>
    internal RecycleObject? TakeIdle()
    {
        while (recycleObjects.Count > 0)
        {
            var first = recycleObjects[0];
            recycleObjects.RemoveAt(0);
            if (first) return first;
        }
        return null;
    }
}
