namespace Game;

public sealed partial class ChatManager
{
    /// <summary>Takes the chat rights of the player's VIP level.</summary>
    public void SetVIPInfo() => Unbuilt.Tell();

    /// <summary>Reads what the character said and heard before.</summary>
    public void LoadChatContainer() => Unbuilt.Tell();

    public void GetPublicChannelList(Action? onEnd) => Unbuilt.Tell();

    /// <param name="channelUID">0 for any.</param>
    public void JoinPublicChannel(ChannelUid channelUID) => Unbuilt.Tell();

    public void GetInviteChannelList(Action? onEnd) => Unbuilt.Tell();

    /// <inheritdoc cref="JoinPublicChannel"/>
    public void JoinInviteChannel(ChannelUid channelUID) => Unbuilt.Tell();

    public void InitDice() => Unbuilt.Tell();

    public void FinalizePublicChannelSession() => Unbuilt.Tell();

    public void FinalizeInviteChannelSession() => Unbuilt.Tell();

    public void FinalizeGuildChannelSession() => Unbuilt.Tell();

    public void UpdatePublicChannelPingTime() => Unbuilt.Tell();

    public void UpdateInviteChannelPingTime() => Unbuilt.Tell();
}
