namespace Game;

/// <summary>The values that <see cref="AdjustManager"/> is tuned with.</summary>
public sealed partial class AdjustManagerSetting : ManagerSetting
{
    private const int InfoLevel = 3;

    /// <summary>The service starts only where this is off.</summary>
    public bool startManually = true;

    /// <summary>The program's account with the service; empty for none.</summary>
    public string appToken = "";
    public string environment = "";
    public int logLevel = InfoLevel;
    public bool eventBuffering;
    public bool sendInBackground;
    public bool needsCost;
    public bool coppaCompliant;
    public bool launchDeferredDeeplink = true;
    public string defaultTracker = "";
    public string urlStrategy = "Default";
    public float startDelay;
}
