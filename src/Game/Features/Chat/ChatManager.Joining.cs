using System.Globalization;
using Chat;
using OutGame;
using ZozivuVIR;

namespace Game;

public sealed partial class ChatManager
{
    private static readonly TimeSpan s_joinDelay = TimeSpan.FromSeconds(1);

    private static async Task List<TReply>(
        ChatSession session, Func<GameServerPrx, ValueTask<TReply>> request, Func<TReply, List<Chat.Channel>> take, Action? onEnd)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is not { } lobby) return;
        try
        {
            var reply = await request(lobby);
            if (reply.ret__ != eSERVER_ERROR.SUCCESS)
            {
                OnSendErrorMsg(reply.ret__);
                return;
            }
            session.Channels = take(reply);
            onEnd?.Invoke();
        }
        catch (Exception error)
        {
            Log.Exception(error, $"The list of {session.Kind} channels");
        }
    }

    /// <summary>Asks the lobby for a channel and moves there; the one before is left only then.</summary>
    private async Task Join<TReply>(
        ChatSession session, Func<GameServerPrx, ValueTask<TReply>> request, Func<TReply, (ulong Uid, IServerPrx Channel)> take, bool isChosen)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        var turn = ++session.Turn;
        await Task.Delay(s_joinDelay);
        if (turn != session.Turn) return;
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is not { } lobby)
        {
            Main.Instance.Live()?.ExceptionTransitionScene(1002, true);
            return;
        }
        try
        {
            var reply = await request(lobby);
            if (reply.ret__ != eSERVER_ERROR.SUCCESS)
            {
                Global.UIManager.OpenMsgPopup(reply.ret__ == eSERVER_ERROR.ROOM_IS_FULL ? RoomIsFull : RoomCannotBeEntered);
                OnChannelChatFailEvent?.Invoke();
                return;
            }
            var (uid, channel) = take(reply);
            var server = new ChatServer(this, session.Kind);
            server.Init(Global.NetworkDevice.Communicator!, Global.NetworkDevice.Adapter!);
            var connected = await server.Connect(channel, Global.Instance.LocalServer);
            if (turn != session.Turn) server.Leave();
            else if (connected == null) OnSendErrorMsg(eSERVER_ERROR.FAILURE);
            else Enter(session, server, uid, isChosen);
        }
        catch (Exception error)
        {
            Log.Exception(error, $"Joining a {session.Kind} channel");
        }
    }

    private void Enter(ChatSession session, ChatServer server, ulong uid, bool isChosen)
    {
        session.Server?.Leave();
        (session.Server, session.Uid, session.PingTime) = (server, uid, NetworkDevice.Now);
        if (isChosen) AddChannelMessage(Fill(Global.DataManager.GetMessageFromID(session.JoinedMessage), uid), session.Kind, isCastSystem: false);
        if (session.Kind != eChatType.Guild) AddSelfChatMessage(Fill(Global.DataManager.GetTextFromID(Entered), session.Kind.ToTranslation()), session.Kind, normalText: true);
    }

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
        Leave(session);
        join(this);
    }

    /// <summary>Tells the player why a server refused.</summary>
    private static void OnSendErrorMsg(eSERVER_ERROR error) => Global.UIManager.OpenMsgPopup((int)error);

    private static string Fill(string text, object value) => string.Format(CultureInfo.InvariantCulture, text, value);
}
