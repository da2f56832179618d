using System.Diagnostics;

namespace ZozivuVIR;

/// <summary>
/// What a peer may ask for. It comes back steadily up to a store for busy moments; who has spent it all waits until some is back.
/// </summary>
internal sealed class Allowance(int perSecond, int atOnce)
{
    private double _left = atOnce;
    private long _last = Stopwatch.GetTimestamp();

    /// <summary>How long until there is something to spend again.</summary>
    public TimeSpan Wait
    {
        get
        {
            Refill();
            return _left > 0 ? TimeSpan.Zero : TimeSpan.FromSeconds((1 - _left) / perSecond);
        }
    }

    /// <summary>False when nothing is left. What costs more than is left is granted, and waited for afterwards.</summary>
    public bool Spend(double cost)
    {
        Refill();
        if (_left <= 0) return false;
        _left -= cost;
        return true;
    }

    private void Refill()
    {
        var now = Stopwatch.GetTimestamp();
        _left = Math.Min(atOnce, _left + Stopwatch.GetElapsedTime(_last, now).TotalSeconds * perSecond);
        _last = now;
    }
}
