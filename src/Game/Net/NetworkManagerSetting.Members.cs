namespace Game;

public sealed partial class NetworkManagerSetting
{
    /// <summary>How long a request is repeated before it counts as failed.</summary>
    public TimeSpan RepeatTimeout { get; set; } = TimeSpan.FromSeconds(60);
}
