namespace Game;

/// <summary>Counts the buffs of each kind that keep a character from acting, and tells when the first begins and the last ends.</summary>
public sealed partial class CrowdControlStateRef
{
    private readonly Dictionary<eActiveBuffType, RefCount> _counts = [];

    public delegate void OnStateChange(RefCount refCount, bool isEnter, Commander? caster);

    public RefCount GetCount(eActiveBuffType type)
    {
        if (!_counts.TryGetValue(type, out var count)) _counts.Add(type, count = new RefCount());
        return count;
    }

    public bool IsState(eActiveBuffType type) => GetCount(type).Counter > 0;

    public void EnterCrowdControlState(eActiveBuffType type, Commander? caster)
    {
        var count = GetCount(type);
        if (count.Counter == 0) count.onStateChange?.Invoke(count, true, caster);
        count.Counter++;
    }

    /// <summary>An end that no beginning belongs to is told too.</summary>
    public void ExitCrowdControlState(eActiveBuffType type, Commander? caster)
    {
        var count = GetCount(type);
        count.Counter = Math.Max(0, count.Counter - 1);
        if (count.Counter == 0) count.onStateChange?.Invoke(count, false, caster);
    }

    /// <summary>Who hears of a kind, in place of who heard of it before.</summary>
    public void OnChange(eActiveBuffType type, OnStateChange callback) => GetCount(type).onStateChange = callback;

    /// <summary>Sets every count to 0 and tells nobody.</summary>
    public void ResetRefCount()
    {
        foreach (var count in _counts.Values) count.Counter = 0;
    }
}
