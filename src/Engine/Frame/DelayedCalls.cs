namespace Engine;

/// <summary>Methods to be called by name after scaled seconds, the earliest first.</summary>
internal sealed class DelayedCalls
{
    /// <summary>No call comes in the frame that asked for it.</summary>
    private const float Least = Clock.TickSeconds / 10;

    private readonly List<(Component Component, string Method, double Due)> _calls = [];

    public void Add(Component component, string method, float seconds)
    {
        var due = Clock.GameTime + Math.Max(seconds, Least);
        var place = _calls.Count;
        while (place > 0 && _calls[place - 1].Due > due) place--;
        _calls.Insert(place, (component, method, due));
    }

    public void Cancel(Component component, string method) =>
        _calls.RemoveAll(call => ReferenceEquals(call.Component, component) && call.Method == method);

    public void CancelAll(Component component)
    {
        if (_calls.Count > 0) _calls.RemoveAll(call => ReferenceEquals(call.Component, component));
    }

    public void Run()
    {
        while (_calls.Count > 0 && Clock.Reached(Clock.GameTime, _calls[0].Due))
        {
            var (component, method, _) = _calls[0];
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
}
