using ZozivuVIR;

namespace Game;

/// <summary>Watches the connection to the guild's chat; its loss ends only that.</summary>
public class GuildChatConnectionCallback(ChatManager manager) : IConnectionCallback
{
    private readonly ChatManager _manager = manager;

    public virtual void Closed() => _manager.FinalizeGuildChannelSession();

    /// <summary>Whoever keeps the guild's chat alive keeps the public one, too.</summary>
    public virtual void Heartbeat() => _manager.UpdatePublicChannelPingTime();
}
