namespace Game;

/// <summary>The values that <see cref="NetworkDevice"/> is tuned with.</summary>
public sealed partial class NetworkManagerSetting : ManagerSetting
{
    /// <summary>Milliseconds between two flushes of what is sent.</summary>
    public int SendBatchingTime { get; set; } = 20;

    public TimeSpan Timeout { get; set; } = TimeSpan.FromSeconds(600);

    /// <summary>How long a request is repeated before it counts as failed.</summary>
    public TimeSpan RepeatTimeout { get; set; } = TimeSpan.FromSeconds(60);

    public TimeSpan InvocationTimeout { get; set; } = TimeSpan.FromSeconds(10);

    /// <summary>The password of a wallet may leave this machine, although its connection can be read on the way.</summary>
    public bool SendsWalletPasswords { get; set; }

    public bool IsReadMainThreadWorking { get; set; } = true;
}
