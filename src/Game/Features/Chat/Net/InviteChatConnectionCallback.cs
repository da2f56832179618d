using ZozivuVIR;

namespace Game;

/// <summary>Watches the connection to the chat of invitations; its loss ends only that.</summary>
public class InviteChatConnectionCallback(ChatManager manager) : IConnectionCallback
{
    private readonly ChatManager _manager = manager;

    public virtual void Closed() => _manager.FinalizeInviteChannelSession();

    public virtual void Heartbeat() => _manager.UpdateInviteChannelPingTime();
}
