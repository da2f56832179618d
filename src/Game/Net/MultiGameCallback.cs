namespace Game;

/// <summary>Watches the connection to the field.</summary>
public sealed class MultiGameCallback(BaseServer? manager) : ChannelCallback(manager);
