namespace Game;

public sealed partial class NetworkDevice
{
    private static DateTime _ServerStartTime, _ServerTime;
    private static float _LocalStartTime;
    private static long _ServerTimeUpdateFrameCount;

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
}
