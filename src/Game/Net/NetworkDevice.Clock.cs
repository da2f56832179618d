using System.Net;

namespace Game;

public sealed partial class NetworkDevice
{
    /// <summary>Whatever is shorter is a clock that is set right.</summary>
    private static readonly TimeSpan s_shortestSleep = TimeSpan.FromSeconds(5);

    private static DateTime _ServerStartTime, _ServerTime;
    private static float _LocalStartTime;
    private static long _ServerTimeUpdateFrameCount;

    /// <summary>When the program began by the machine's clock, which seems later after each sleep.</summary>
    private DateTime _begun;

    /// <summary>The servers' time, the same for a whole frame. Until a server told it, the zero date and the time since the start.</summary>
    public static DateTime Now
    {
        get
        {
            if (_ServerTimeUpdateFrameCount == Clock.FrameNumber) return _ServerTime;
            _ServerTimeUpdateFrameCount = Clock.FrameNumber;
            var milliseconds = Math.Round((Clock.RealTime - _LocalStartTime) * 1000d);
            return _ServerTime = _ServerStartTime + TimeSpan.FromMilliseconds(milliseconds);
        }
    }

    public static void SetNow(DateTime now)
    {
        BaseServer._heartBeatTime = now;
        _ServerStartTime = _ServerTime = now;
        _LocalStartTime = Clock.RealTime;
        _ServerTimeUpdateFrameCount = Clock.FrameNumber;
    }

    public static void ResetDateTime()
    {
        _ServerStartTime = _ServerTime = default;
        _LocalStartTime = 0;
        _ServerTimeUpdateFrameCount = 0;
    }

    /// <summary>
    /// While the machine sleeps, the time since the start may stand still. A service beside the game goes by the machine's clock, and nothing parts
    /// the two. One elsewhere lets go of who sleeps, and tells the time when he comes back.
    /// </summary>
    internal void NoticeSleep(DateTime machineTime)
    {
        // Whoever is held up between the two clocks finds an earlier beginning, never a later one.
        var (before, begun) = (_begun, machineTime - TimeSpan.FromSeconds(Clock.RealTime));
        if (begun <= before) return;
        _begun = begun;
        if (before != default && begun - before > s_shortestSleep && !IsElsewhere()) SetNow(Now + (begun - before));
    }

    private bool IsElsewhere() => IPAddress.TryParse(GetMultiGameServerPrx().Value?.Endpoint.IP, out var address) && !IPAddress.IsLoopback(address);
}
