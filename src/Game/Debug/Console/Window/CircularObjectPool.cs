/*
 * Keeps a fixed set of copies of a template, so that lists need not create and destroy objects.
 * The constructor parks all copies, inactive, under a parent of its own; GetObject lends one, and
 * the borrower moves it to its own place. Pool and Clear bring objects back, and Dispose destroys
 * them together with the parent.
 */
namespace RTC;

/// <summary>So many objects and no more: when all are in use, the one that was taken first is taken again.</summary>
public sealed class CircularObjectPool : IDisposable
{
    private readonly PoolableGameObject[] _pool;
    private readonly SceneObject _parent = new("CircularObjectPool");
    private int _pointer;

    public CircularObjectPool(int capacity, PoolableGameObject template)
    {
        _pool = new PoolableGameObject[capacity];
        for (var i = 0; i < capacity; i++) Pool(_pool[i] = template.Copy(_parent.Transform));
    }

    public T GetObject<T>() where T : PoolableGameObject
    {
        if (Array.Find(_pool, item => item.CanBePooled) is T free)
        {
            free.OnReset();
            return free;
        }
        // With three objects in use, this gives 0, 1, 2 and 0 again. The object arrives as its
        // last user left it, so the caller must set it up anew.
        var reused = _pool[_pointer %= _pool.Length];
        _pointer++;
        return (T)reused;
    }

    public void Pool(PoolableGameObject item)
    {
        item.OnPool();
        item.Transform.SetParent(_parent.Transform, false);
    }

    public void Clear()
    {
        foreach (var item in _pool) Pool(item);
        // Free objects are handed out from the front of the array, so the next round of reuse must
        // start there too.
        _pointer = 0;
    }

    public void Dispose()
    {
        // Borrowed objects hang under other parents and would outlive this one; those already gone
        // are skipped.
        foreach (var item in _pool)
            if (item.Live() is { } living) EngineObject.Destroy(living.Owner);
        EngineObject.Destroy(_parent);
    }
}
