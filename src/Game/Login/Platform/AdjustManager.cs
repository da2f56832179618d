namespace Game;

/// <summary>
/// Tells a phone's store which steps players take who came from there. A desktop has no such service: the developer log hears the names.
/// </summary>
public sealed class AdjustManager : GlobalManager<AdjustManagerSetting>
{
    public void SendTrackEvent(string token) => Log.Info($"Event {token}");

    public void SendTrackRevenue(string token, double amount, string currency) => Log.Info($"Event {token}");

    public static void SetTestOptions(Dictionary<string, string> options) { }
}
