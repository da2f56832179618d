/*
 * Moves a chat session from one channel server to another. Join asks the lobby for a channel,
 * connects to it, and only then lets Enter leave the old server and store the new one. Each join
 * takes a number from session.Turn and compares it again after waiting, so a newer join or a Leave
 * makes the older one give up. CheckPing uses Leave and a fresh join to replace a connection that
 * has gone silent.
 */
using Chat;
using OutGame;
using UIExtension;
using ZozivuVIR;

namespace Game;

public sealed partial class ChatManager
{
    private static readonly TimeSpan s_joinDelay = TimeSpan.FromSeconds(1);

    private static Task List<TReply>(
        ChatSession session, Func<GameServerPrx, ValueTask<TReply>> request, Func<TReply, List<Chat.Channel>> take, Action? onEnd)
        where TReply : Reply<TReply, eSERVER_ERROR>, new() =>
        Requests.AskLobby(request, reply =>
        {
            session.Channels = take(reply);
            onEnd?.Invoke();
        }, quiet: true);

    /// <summary>Asks the lobby for a channel and moves there; the one before is left only then.</summary>
    private async Task Join<TReply>(
        ChatSession session, Func<GameServerPrx, ValueTask<TReply>> request, Func<TReply, (ulong Uid, IServerPrx Channel)> take, bool isChosen)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        // Taken before the first await, so of several quick calls only the last still holds the
        // current number after the delay, and only that one asks the lobby.
        var turn = ++session.Turn;
        await Task.Delay(s_joinDelay);
        if (IsOvertaken(session, turn)) return;
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is null)
        {
            Main.Instance.Live()?.ExceptionTransitionScene(1002, true);
            return;
        }
        // Null means refused, failed or overtaken. AskForChannel has dealt with telling the
        // player, so nothing more is shown here.
        if (await AskForChannel(session, turn, request, take) is not var (uid, channel)) return;
        var server = new ChatServer(this, session.Kind);
        server.Init(Global.NetworkDevice.Communicator!, Global.NetworkDevice.Adapter!);
        var connected = await server.Connect(channel, Global.Instance.LocalServer);
        // The session may have moved on while connecting. The new server is not yet stored in the
        // session, so it has to be left here or nobody would leave it.
        if (IsOvertaken(session, turn))
        {
            server.Leave();
        }
        else if (connected == null)
        {
            Global.UIManager.OpenMsgPopup((int)eSERVER_ERROR.FAILURE);
            OnChannelChatFailEvent?.Invoke();
        }
        else
        {
            Enter(session, server, uid, isChosen);
        }
    }

    /// <summary>A guild's channel may open a moment after the guild itself, so the lobby is asked again for a while.</summary>
    private async Task<(ulong Uid, IServerPrx Channel)?> AskForChannel<TReply>(
        ChatSession session, int turn, Func<GameServerPrx, ValueTask<TReply>> request, Func<TReply, (ulong Uid, IServerPrx Channel)> take)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        (ulong, IServerPrx)? joined = null;
        if (session.Kind != eChatType.Guild)
        {
            // Other kinds ask once. A refusal opens a message by its code, and both refusal and
            // failure raise OnChannelChatFailEvent.
            await Requests.AskLobby(request, reply => joined = take(reply), quiet: true, refused: reply => TellRefusal(reply.ret__), onFailure: () => OnChannelChatFailEvent?.Invoke());
            return joined;
        }
        var end = Clock.RealTime + Global.NetworkDevice.Setting.RepeatTimeout.TotalSeconds;
        while (!IsOvertaken(session, turn) && Clock.RealTime < end)
        {
            // A refusal shows nothing here, since the next round may succeed; the popup comes only
            // when the time has run out.
            if (await Requests.AskLobby(request, reply => joined = take(reply), quiet: true, refused: static _ => true)) return joined;
            await Task.Delay(s_joinDelay);
        }
        if (!IsOvertaken(session, turn)) Global.UIManager.OpenMsgPopup((int)eSERVER_ERROR.FAILURE);
        return null;
    }

    /// <summary>Another join has begun, or the channel was left; that of a guild also with the guild.</summary>
    private static bool IsOvertaken(ChatSession session, int turn) => turn != session.Turn || session.Kind == eChatType.Guild && !GuildManager.HasGuild();

    private bool TellRefusal(eSERVER_ERROR code)
    {
        Global.UIManager.OpenMsgPopup(code == eSERVER_ERROR.ROOM_IS_FULL ? RoomIsFull : RoomCannotBeEntered);
        OnChannelChatFailEvent?.Invoke();
        return true;
    }

    /// <summary>
    /// Calls Leave of the old server, not of the session: that would raise Turn and clear the
    /// messages, which are kept on a move between channels.
    /// </summary>
    private void Enter(ChatSession session, ChatServer server, ulong uid, bool isChosen)
    {
        session.Server?.Leave();
        (session.Server, session.Uid, session.PingTime) = (server, uid, NetworkDevice.Now);
        if (isChosen) AddChannelMessage(TextExtension.GetMessageText(session.JoinedMessage, uid), session.Kind, isCastSystem: false);
        if (session.Kind != eChatType.Guild) AddSelfChatMessage(TextExtension.GetText(Entered, session.Kind.ToTranslation()), session.Kind, normalText: true);
    }

    /// <summary>
    /// Turn rises even without a server, so a join still under way is called off. Clearing takes
    /// the lines of all channels, not just this one. True only when there was a server to leave.
    /// </summary>
    private bool Leave(ChatSession session)
    {
        session.Turn++;
        if (session.Server == null) return false;
        session.Server.Leave();
        session.Server = null;
        ClearChatMessage();
        return true;
    }

    /// <summary>Joins anew what has been silent for too long.</summary>
    private void CheckPing(ChatSession session, Action<ChatManager> join)
    {
        if (!Global.IsInGame || session.Server == null || NetworkDevice.Now - session.PingTime < s_silenceLimit) return;
        // Has to come before the join, whose number it would otherwise make stale. With Server
        // null, later checks do nothing until a join succeeds.
        Leave(session);
        join(this);
    }
}
