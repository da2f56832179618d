using DB.game.chat;

namespace Service;

internal sealed partial class LobbySession
{
    private const int KeptWhispers = 50;

    public override void PublicChatListAsync(Delegate_PublicChatListAsync__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, ChatRooms.List());

    public override void InviteChatListAsync(Delegate_InviteChatListAsync__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, ChatRooms.List());

    public override void JoinPublicChatAsync(ChannelUid preferChannelUid, Delegate_JoinPublicChatAsync__out__ return_action__, Current current__)
    {
        var session = new ChatSession(player, eChatType.Public, ChatRooms.Choose(preferChannelUid));
        return_action__(eSERVER_ERROR.SUCCESS, session.Channel, session.Proxy);
    }

    public override void JoinInviteChatAsync(ChannelUid preferChannelUid, Delegate_JoinInviteChatAsync__out__ return_action__, Current current__)
    {
        var session = new ChatSession(player, eChatType.Invite, ChatRooms.Choose(preferChannelUid));
        return_action__(eSERVER_ERROR.SUCCESS, session.Channel, session.Proxy);
    }

    /// <summary>Speaks to everybody else who is online.</summary>
    public override void ChatToServer(string msg, Delegate_ChatToServer__out__ return_action__, Current current__)
    {
        var (text, speaker) = (ChatRooms.Trim(msg), player.Character.Tables);
        foreach (var listener in Service.Online.Values.Where(listener => listener != player && text.Length > 0))
            listener.Lobby.OnChatFromServer(eChatType.Server, speaker.character_uid, speaker.name, speaker.class_type, speaker.character.level, text);
        return_action__(eSERVER_ERROR.SUCCESS, new t_chat_use_count { character_uid = speaker.character_uid, chat_type = eChatType.Server }.Sent());
    }

    /// <summary>Who is not in play finds the whisper when he comes back.</summary>
    public override void Whisper(CharacterUid opposite_uid, string msg, Delegate_Whisper__out__ return_action__, Current current__) =>
        player.Do(deed =>
        {
            var text = ChatRooms.Trim(msg);
            Need(text.Length > 0, eSERVER_ERROR.FAILURE_IGNORE);
            var listener = Need(Service.Accounts.FindCharacter(opposite_uid));
            if (Service.FindPlayer(opposite_uid) == null) Leave(deed.Of(listener).Whispers.list, text, deed.Now);
            else deed.Tell(opposite_uid, lobby => lobby.OnWhisper(player.Character.Uid, player.Character.Name, text));
        }, return_action__.Invoke);

    public override void FindCharacterThumbnail(string name, Delegate_FindCharacterThumbnail__out__ return_action__, Current current__)
    {
        if (Service.Accounts.FindCharacter(name.Trim()) is { } found) return_action__(eSERVER_ERROR.SUCCESS, found.Uid, found.Tables.class_type, 0, "", 0);
        else return_action__(eSERVER_ERROR.GAME_ROOM_NOT_EXIST, 0, eCharacterClassType.None, 0, "", 0);
    }

    private void Leave(List<t_whisper> whispers, string text, DateTime now)
    {
        if (whispers.Count >= KeptWhispers) whispers.RemoveAt(0);
        whispers.Add(new t_whisper
        {
            sender_uid = player.Character.Uid,
            sender_name = player.Character.Name,
            message = text,
            send_date = now,
            pos = whispers.Count == 0 ? 0 : whispers[^1].pos + 1,
        });
    }
}
