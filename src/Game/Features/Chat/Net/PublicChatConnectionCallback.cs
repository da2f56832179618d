using ZozivuVIR;

namespace Game;

/// <summary>Watches the connection to the public chat; its loss ends only that.</summary>
public class PublicChatConnectionCallback(ChatManager manager) : IConnectionCallback
{
    private readonly ChatManager _manager = manager;

    public virtual void Closed() => _manager.FinalizePublicChannelSession();

    public virtual void Heartbeat() => _manager.UpdatePublicChannelPingTime();
}
