using Chat;

namespace Game;

/// <summary>The guild chat of offline play.</summary>
public class LocalGuildChatPrx(ChannelUid channelUid, IClientCallbackDisp_? callback) : LocalChatPrx(channelUid, callback);
