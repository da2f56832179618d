namespace Game;

/// <summary>The connections to lobby, field and party, and the server's clock.</summary>
public sealed partial class NetworkDevice : GlobalManager<NetworkManagerSetting>;
