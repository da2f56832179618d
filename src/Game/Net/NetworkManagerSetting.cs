namespace Game;

/// <summary>The values that <see cref="NetworkDevice"/> is tuned with.</summary>
public sealed partial class NetworkManagerSetting : ManagerSetting;
