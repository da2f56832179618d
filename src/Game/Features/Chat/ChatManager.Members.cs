namespace Game;

public sealed partial class ChatManager
{
    /// <summary>Takes the chat rights of the player's VIP level.</summary>
    public void SetVIPInfo() => Unbuilt.Tell();

    public void FinalizePublicChannelSession() => Unbuilt.Tell();

    public void FinalizeInviteChannelSession() => Unbuilt.Tell();

    public void FinalizeGuildChannelSession() => Unbuilt.Tell();

    public void UpdatePublicChannelPingTime() => Unbuilt.Tell();

    public void UpdateInviteChannelPingTime() => Unbuilt.Tell();
}
