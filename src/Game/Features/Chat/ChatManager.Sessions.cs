using Chat;
using OutGame;

namespace Game;

// The chat channels that the client is in: one for talk, one for invitations, one of the guild.
public sealed partial class ChatManager
{
    private const int RoomIsFull = 2000450, RoomCannotBeEntered = 2000460, Entered = 130050;

    /// <summary>So long must a channel be silent before it is joined anew.</summary>
    private static readonly TimeSpan s_silenceLimit = TimeSpan.FromSeconds(99999);

    private readonly ChatSession _public = new(eChatType.Public, 1600000007);
    private readonly ChatSession _invite = new(eChatType.Invite, 1600000020);
    private readonly ChatSession _guild = new(eChatType.Guild, 0);

    /// <summary>The lobby has refused a channel.</summary>
    public event Action? OnChannelChatFailEvent;

    public List<Chat.Channel> publicChannelList => _public.Channels;

    public List<Chat.Channel> inviteChannelList => _invite.Channels;

    public ulong joinPublicChannelUID => _public.Uid;

    public ulong joinInviteChannelUID => _invite.Uid;

    public void GetPublicChannelList(Action? onEnd) => List(_public, static lobby => lobby.PublicChatListAsync(), static reply => reply.outChannelList, onEnd).LeaveRunning();

    public void GetInviteChannelList(Action? onEnd) => List(_invite, static lobby => lobby.InviteChatListAsync(), static reply => reply.outChannelList, onEnd).LeaveRunning();

    /// <param name="channelUID">0 lets the lobby choose.</param>
    public void JoinPublicChannel(ulong channelUID) => OnJoinPublicChannel(channelUID).LeaveRunning();

    /// <inheritdoc cref="JoinPublicChannel"/>
    public void JoinInviteChannel(ulong channelUID) => OnJoinInviteChannel(channelUID).LeaveRunning();

    public Task OnJoinPublicChannel(ChannelUid channelUID) =>
        _public.Joining = Join(_public, lobby => lobby.JoinPublicChatAsync(channelUID), static reply => (reply.outChannelUid, reply.outChannelPrx), channelUID != 0);

    public Task OnJoinInviteChannel(ChannelUid channelUID) =>
        _invite.Joining = Join(_invite, lobby => lobby.JoinInviteChatAsync(channelUID), static reply => (reply.outChannelUid, reply.outChannelPrx), channelUID != 0);

    public Task OnJoinGuildChannel() => _guild.Joining = Join(_guild, static lobby => lobby.JoinGuildChatAsync(), static reply => (0, reply.outChannelPrx), false);

    public void JoinGuildChannel()
    {
        if (GuildManager.HasGuild()) OnJoinGuildChannel().LeaveRunning();
    }

    /// <summary>Leaves the channel; false when the client is in none.</summary>
    public bool FinalizePublicChannelSession() => Leave(_public);

    public bool FinalizeInviteChannelSession() => Leave(_invite);

    public bool FinalizeGuildChannelSession() => Leave(_guild);

    public void UpdatePublicChannelPingTime() => _public.PingTime = NetworkDevice.Now;

    public void UpdateInviteChannelPingTime() => _invite.PingTime = NetworkDevice.Now;
}
