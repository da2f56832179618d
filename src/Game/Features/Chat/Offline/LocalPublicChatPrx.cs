using Chat;

namespace Game;

/// <summary>The public chat of offline play.</summary>
public class LocalPublicChatPrx(ChannelUid channelUid, IClientCallbackDisp_? callback) : LocalChatPrx(channelUid, callback);
