namespace Engine;

/// <summary>
/// Handlers in the order they were added, those that a template authored first. Handlers may add and remove others while they run.
/// </summary>
public abstract class CallbackList<T> where T : Delegate
{
    private T[] _authored = [];
    private T[] _added = [];

    /// <summary>How many handlers came with the template.</summary>
    public int AuthoredCount => _authored.Length;

    private protected ReadOnlySpan<T> Authored => _authored;

    private protected ReadOnlySpan<T> Added => _added;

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

    public void AddAuthored(T handler) => _authored = [.. _authored, handler];
}
