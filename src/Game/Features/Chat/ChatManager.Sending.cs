/*
 * Sends the player's lines and shows them in his own chat once they are taken. Send picks the
 * route by kind: the field server, the party's room, the lobby, or one of the ChatSession channels
 * through SayIn, which joins first when there is no server yet. Replies end in Echo, which adds
 * the line and passes on a use count if the server gave one. Whispers take their own path, through
 * the lobby into a conversation. SetPartyServerPrx and ReleasePartyServerPrx belong together,
 * since the field they change also decides where party lines go.
 */
using Chat;
using DB.game.chat;
using UIExtension;
using WaitingRoomChannel;
using ZozivuVIR;

namespace Game;

// Each kind of line has a server of its own. None sends a player's own lines back, so what was taken is shown here.
public sealed partial class ChatManager
{
    /// <summary>
    /// Id of the text that ShowUnsent puts under a line that reached nobody.
    /// </summary>
    private const int NotSent = 918000001;

    private PartyServer? _partyServer;

    /// <summary>The player is in a party's room.</summary>
    public bool IsPartyServer => _partyServer != null;

    /// <summary>A channel hears the player only where there is one.</summary>
    public bool IsChatLocalArea => Global.NetworkDevice.GetMultiGameServerPrx().Value != null;

    public void SendChattingMessage(string msg, eChatType type) => Send(msg, type).LeaveRunning();

    /// <summary>
    /// Only somebody with a conversation in Whispers can be written to, so AddChatUser has to come
    /// first; for others nothing is sent.
    /// </summary>
    public void SendChattingMessageWhisper(string msg, CharacterUid playerUID)
    {
        if (FindWhisperChatUser(playerUID) is { } partner)
            Requests.AskLobby(lobby => lobby.Whisper(playerUID, msg), _ => AddSelfChatWhisper(partner, msg), quiet: true).LeaveRunning();
    }

    /// <summary>Hears what is said in the party's room.</summary>
    public void SetPartyServerPrx(PartyServer partyServer)
    {
        _partyServer = partyServer;
        if (partyServer.RequestCallBack is { } room) Pushes.Hear(true, ref room.OnChat_Callback__, OnChatParty);
    }

    public void ReleasePartyServerPrx(PartyServer partyServer)
    {
        // Cleared whichever server is given, so release the old room before setting the next. The
        // callback is taken off the argument, as the field is already null.
        _partyServer = null;
        if (partyServer.RequestCallBack is { } room) Pushes.Hear(false, ref room.OnChat_Callback__, OnChatParty);
    }

    private void OnChatParty(
        eChatType chatType, ChannelUid channel_id, CharacterUid character_uid, string name, eCharacterClassType classType, short character_level, string msg, Current _) =>
        OnChannelChat(chatType, character_uid, name, classType, character_level, msg, normalText: true);

    /// <summary>
    /// Kinds without a route, such as Whisper, end here without sending or showing anything.
    /// </summary>
    private Task Send(string msg, eChatType type) => type switch
    {
        eChatType.Local => SayInField(msg, type),
        eChatType.Party => IsPartyServer ? Requests.AskParty(room => room.Chat(msg), _ => Echo(msg, type), quiet: true) : SayInField(msg, type),
        eChatType.Server => Requests.AskLobby(lobby => lobby.ChatToServer(msg), reply => Echo(msg, type, reply.outChatUseCount), quiet: true),
        eChatType.Public => SayIn(_public, msg, () => OnJoinPublicChannel(0), channel => channel.Chat(msg), static reply => reply.outChatUseCount),
        eChatType.Guild => SayIn(_guild, msg, OnJoinGuildChannel, channel => channel.Chat(msg), static _ => null),
        eChatType.Invite => SayIn(_invite, msg, () => OnJoinInviteChannel(0), channel => channel.InviteLink(msg), static reply => reply.outChatUseCount),
        _ => Task.CompletedTask,
    };

    private Task SayInField(string msg, eChatType type)
    {
        // Party lines use this way too when there is no room; the flag tells the field server
        // which of the two kinds it gets.
        if (IsChatLocalArea) return Requests.Ask(field => field.ChatAsync(type == eChatType.Party, msg), _ => Echo(msg, type), quiet: true);
        ShowUnsent(msg, type);
        return Task.CompletedTask;
    }

    private async Task SayIn<TReply>(
        ChatSession session, string msg, Func<Task> join, Func<IServerPrx, ValueTask<TReply>> say, Func<TReply, t_chat_use_count?> countOf)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        if (!Global.NetworkDevice.IsInternetConnected(out _))
        {
            ShowUnsent(msg, session.Kind);
            return;
        }
        // Of two lines written quickly without a channel, the first starts the join and the second
        // waits for that same task instead of starting another, which would overtake it.
        if (session.Server == null) await (session.Joining.IsCompleted ? join() : session.Joining);
        // The server is read again because a join can end without one.
        if (session.Server is { Channel: { } channel }) await Requests.AskAt(channel, say, reply => Echo(msg, session.Kind, countOf(reply)), quiet: true);
    }

    private void Echo(string msg, eChatType type, t_chat_use_count? uses = null)
    {
        // An invitation's text is a link in JSON, not words, so it is not normal text.
        AddSelfChatMessage(msg, type, normalText: type != eChatType.Invite);
        if (uses == null) return;
        uses.chat_type = type;
        SetGradeData(uses);
    }

    /// <summary>The player sees his line, and that nobody else does.</summary>
    private void ShowUnsent(string msg, eChatType type)
    {
        Echo(msg, type);
        AddSystemErrorMessage(TextExtension.GetText(NotSent));
    }
}
