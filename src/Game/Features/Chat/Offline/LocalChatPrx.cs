/*
 * Answers chatting, registering and leaving with SUCCESS in tasks that are already complete, so
 * that ChatServer can register and leave offline just as it does on a real channel.
 */
using Chat;

namespace Game;

/// <summary>A chat channel of offline play: takes every line, and nobody hears it.</summary>
public abstract class LocalChatPrx(ChannelUid channelUid, IClientCallbackDisp_? callback) : IServerPrx
{
    public IClientCallbackDisp_? Callback { get; set; } = callback;

    public ChannelUid ChannelUid { get; } = channelUid;

    public override ValueTask<TwowayResponseObject_Chat__> Chat(string msg) => new(new TwowayResponseObject_Chat__ { ret__ = eSERVER_ERROR.SUCCESS });

    /// <summary>
    /// The proxy is ignored, since ChatServer has already set Callback on this object before it
    /// registers.
    /// </summary>
    public override ValueTask<TwowayResponseObject_RegistClientCallbackAsync__> RegistClientCallbackAsync(IClientCallbackPrx room_client_callback) =>
        new(new TwowayResponseObject_RegistClientCallbackAsync__ { ret__ = eSERVER_ERROR.SUCCESS });

    public override ValueTask<TwowayResponseObject_LeaveAsync__> LeaveAsync() => new(new TwowayResponseObject_LeaveAsync__ { ret__ = eSERVER_ERROR.SUCCESS });
}
