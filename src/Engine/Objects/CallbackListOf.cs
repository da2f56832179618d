namespace Engine;

/// <summary>
/// Handlers in the order they were added, those that a template authored first. Handlers may add and remove others while they run.
/// </summary>
public abstract class CallbackList<T> : CallbackList where T : Delegate
{
    private T[] _added = [];

    private protected ReadOnlySpan<T> Added => _added;

    /// <summary>Nobody would hear of it.</summary>
    public bool IsEmpty => AuthoredCount == 0 && _added.Length == 0;

    public void Add(T handler) => _added = [.. _added, handler];

    public void Remove(T handler)
    {
        var at = Array.LastIndexOf(_added, handler);
        if (at >= 0) _added = [.. _added[..at], .. _added[(at + 1)..]];
    }

    /// <summary>Drops what code added; authored handlers stay.</summary>
    public void RemoveAll() => _added = [];

    /// <summary>Makes this the only handler beside the authored ones.</summary>
    public void Set(T handler) => _added = [handler];
}
