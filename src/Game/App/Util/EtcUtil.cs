namespace Game;

public static class EtcUtil
{
    private const int HoursOfLight = 3;

    /// <summary>The game's day and its night take turns every three hours of the servers' clock, from midnight on.</summary>
    public static (DateTime NextChange, bool IsDayTime) GameIsDayTime()
    {
        var now = NetworkDevice.Now;
        var turn = now.Hour / HoursOfLight;
        return (now.Date.AddHours((turn + 1) * HoursOfLight), turn % 2 == 0);
    }
}
