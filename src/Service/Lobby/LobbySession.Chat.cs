/*
 * Carries what players say outside the field: in public rooms, to everybody online, or to one
 * other character. Joining makes a ChatSession and hands out its proxy, while the other two call
 * the listeners' lobbies directly. Their text goes through ChatRooms.Trim first, and if nothing is
 * left nobody is called, though the speaker still gets his answer.
 */
using DB.game.chat;

namespace Service;

internal sealed partial class LobbySession
{
    public override void PublicChatListAsync(Delegate_PublicChatListAsync__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, ChatRooms.List());

    public override void InviteChatListAsync(Delegate_InviteChatListAsync__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, []);

    public override void JoinPublicChatAsync(ChannelUid preferChannelUid, Delegate_JoinPublicChatAsync__out__ return_action__, Current current__)
    {
        // The answer names the channel of the session, as Choose decides on the room and the uid
        // sent is only a preference.
        var session = new ChatSession(player, ChatRooms.Choose(preferChannelUid));
        return_action__(eSERVER_ERROR.SUCCESS, session.Channel, session.Proxy);
    }

    /// <summary>Speaks to everybody who is online.</summary>
    public override void ChatToServer(string msg, Delegate_ChatToServer__out__ return_action__, Current current__)
    {
        var (text, speaker) = (ChatRooms.Trim(msg), player.Character.Tables);
        // The speaker is not left out, so he hears himself when he is online.
        foreach (var listener in Service.Online.Values.Where(_ => text.Length > 0))
            listener.Lobby.OnChatFromServer(eChatType.Server, speaker.character_uid, speaker.name, speaker.class_type, speaker.character.level, text);
        // This count is made for the answer, with only its owner and type filled in; nothing is
        // stored.
        return_action__(eSERVER_ERROR.SUCCESS, new t_chat_use_count { character_uid = speaker.character_uid, chat_type = eChatType.Server }.Sent());
    }

    public override void Whisper(CharacterUid opposite_uid, string msg, Delegate_Whisper__out__ return_action__, Current current__)
    {
        // Whether the listener was found decides the code, not whether there was text: an empty
        // whisper to somebody who is there succeeds without a call.
        var (text, listener) = (ChatRooms.Trim(msg), Service.FindPlayer(opposite_uid));
        if (text.Length > 0) listener?.Lobby.OnWhisper(player.Character.Uid, player.Character.Name, text);
        return_action__(listener != null ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.FAILURE);
    }
}
