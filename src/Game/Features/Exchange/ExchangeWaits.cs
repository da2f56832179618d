using Engine;

namespace Game;

/// <summary>How long one waits before a refused request is made again. Coming back to the office does not shorten it.</summary>
internal sealed class ExchangeWaits
{
    private readonly Dictionary<ExchangeStep, double> _ends = [];

    public void Begin(ExchangeStep step, int seconds) => _ends[step] = Clock.RealTime + seconds;

    public void End(ExchangeStep step) => _ends.Remove(step);

    /// <summary>In whole seconds; 0 when it may be tried.</summary>
    public int Left(ExchangeStep step) => _ends.TryGetValue(step, out var end) ? Math.Max(0, (int)(end - Clock.RealTime)) : 0;
}
