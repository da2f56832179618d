namespace Service;

/// <summary>What is about to happen in a channel: blows that were begun, and the like.</summary>
internal sealed class Timetable
{
    private readonly PriorityQueue<Action, DateTime> _plans = new();

    public void Add(DateTime when, Action what) => _plans.Enqueue(what, when);

    /// <summary>Does whatever is due.</summary>
    public void Step(DateTime now)
    {
        while (_plans.TryPeek(out _, out var when) && when <= now) _plans.Dequeue()();
    }
}
