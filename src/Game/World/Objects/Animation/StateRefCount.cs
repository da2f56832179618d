namespace Game;

/// <summary>
/// Counts how many playing animations hold each state of a character, and tells when a state begins and ends. Counts may go below 0:
/// an animator can leave what it never entered.
/// </summary>
public sealed partial class StateRefCount
{
    private readonly Dictionary<CMState, RefCount> refCounter = [];

    public StateRefCount()
    {
        foreach (var state in Enum.GetValues<CMState>()) refCounter.Add(state, new RefCount());
    }

    public delegate void OnRefCountChange(RefCount refCount, bool isEnter);

    public delegate void OnRefCountEvent(RefCount refCount);

    /// <summary>Sets every count to 0 and tells nobody.</summary>
    public void ResetRefCount()
    {
        foreach (var count in refCounter.Values) count.Counter = 0;
    }

    public RefCount GetCount(CMState state)
    {
        if (!refCounter.TryGetValue(state, out var count)) refCounter.Add(state, count = new RefCount());
        return count;
    }

    public bool IsState(CMState state) => GetCount(state).IsOverZero;

    public void EnterState(CMState state, string argument)
    {
        var count = GetCount(state);
        count.argument = argument;
        if (!count.IsOverZero) count.onStateChange?.Invoke(count, true);
        count.Counter++;
        count.onInput?.Invoke(count);
    }

    public void ExitState(CMState state)
    {
        var count = GetCount(state);
        count.Counter--;
        if (!count.IsOverZero) count.onStateChange?.Invoke(count, false);
        count.onInput?.Invoke(count);
    }

    /// <summary>Who hears when a state begins and ends, in place of who heard it before.</summary>
    public void OnChange(CMState state, OnRefCountChange changeEvent) => GetCount(state).onStateChange = changeEvent;

    /// <summary>Who hears every entering and leaving, in place of who heard it before.</summary>
    public void OnInput(CMState state, OnRefCountEvent inputEvent) => GetCount(state).onInput = inputEvent;
}
