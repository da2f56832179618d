namespace Game;

/// <summary>Watches the connection to a party's room.</summary>
public sealed class PartyCallback(BaseServer? manager) : ChannelCallback(manager);
