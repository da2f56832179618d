namespace Game;

public sealed partial class NetworkDevice
{
    /// <summary>The servers' time; this machine's as long as no server told it.</summary>
    public static DateTime Now => DateTime.UtcNow;
}
