/*
 * Holds pending calls in a list sorted by due game time, which the frame loop empties from the
 * front through Run. Game time stands still at a time scale of 0, and so do the calls.
 */
namespace Engine;

/// <summary>Methods to be called by name after scaled seconds, the earliest first.</summary>
internal sealed class DelayedCalls
{
    /// <summary>No call comes in the frame that asked for it.</summary>
    private const float Least = Clock.TickSeconds / 10;

    private readonly List<(Component Component, string Method, double Due)> _calls = [];

    public void Add(Component component, string method, float seconds)
    {
        // Asked for with 0 seconds at game time 10, a call is due at about 10.0017, beyond the
        // 0.0001 that Clock.Reached forgives.
        var due = Clock.GameTime + Math.Max(seconds, Least);
        // Searching from the back and passing only later entries keeps calls with equal times in
        // the order they were added.
        var place = _calls.Count;
        while (place > 0 && _calls[place - 1].Due > due) place--;
        _calls.Insert(place, (component, method, due));
    }

    public void Cancel(Component component, string method) => Remove(component, method);

    public void CancelAll(Component component) => Remove(component, null);

    public void Run()
    {
        while (_calls.Count > 0 && Clock.Reached(Clock.GameTime, _calls[0].Due))
        {
            var (component, method, _) = _calls[0];
            // Removed before it runs, since the method may itself add or cancel calls and shift
            // the list.
            _calls.RemoveAt(0);
            if (!component) continue;
            try
            {
                if (!component.CallByName(method, null)) Log.Error($"{component} has no method {method} to call later.");
            }
            catch (Exception error)
            {
                Log.Exception(error, component);
            }
        }
    }

    /// <param name="method">Null for all of them.</param>
    private void Remove(Component component, string? method)
    {
        // Backwards, so that a removal shifts only entries already checked.
        for (var i = _calls.Count - 1; i >= 0; i--)
            if (ReferenceEquals(_calls[i].Component, component) && (method is null || _calls[i].Method == method)) _calls.RemoveAt(i);
    }
}
