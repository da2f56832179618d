using Chat;

namespace Game;

/// <summary>The invite chat of offline play.</summary>
public class LocalInviteChatPrx(ChannelUid channelUid, IClientCallbackDisp_? callback) : LocalChatPrx(channelUid, callback);
