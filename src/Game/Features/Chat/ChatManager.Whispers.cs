namespace Game;

// Conversations with single players, and whom the player does not want to hear.
public sealed partial class ChatManager
{
    public List<ChatUser> BannedUserList => Memory.BannedUsers;

    /// <summary>Takes a whisper; the lobby tells who a stranger is.</summary>
    public void OnNetWhisper(CharacterUid character_uid, string name, string msg, DateTime sendTime) => TakeWhisper(character_uid, name, msg, sendTime).LeaveRunning();

    private async Task TakeWhisper(CharacterUid character_uid, string name, string msg, DateTime sendTime)
    {
        if (msg.Length == 0 || BannedUserList.Exists(user => user.playerUID == character_uid)) return;
        try
        {
            if (FindWhisperChatUser(character_uid) == null) await FindPlayer(name, user => AddChatUser(user));
            if (FindWhisperChatUser(character_uid) is not { } partner) return;
            var message = new ChatMessage
            {
                chatType = eChatType.Whisper,
                character_uid = character_uid,
                character_name = name,
                class_type = partner.playerClass,
                message = msg,
                receiveTime = sendTime,
            };
            SetLimitAddChatMessage(AddChatMessageWhisper(partner).chatMessages, message);
            SetLimitAddChatMessage(AllChatMessageList, message);
            Tell(message);
        }
        catch (Exception error)
        {
            Log.Exception(error, "A whisper");
        }
    }

    public ChatUser? FindWhisperChatUser(CharacterUid playerUID) =>
        Memory.Whispers.Find(conversation => conversation.Partner.playerUID == playerUID).Partner;

    /// <summary>The conversation with somebody, which begins when there is none.</summary>
    public ChatMessageList AddChatMessageWhisper(ChatUser chatUser)
    {
        if (Memory.Whispers.Find(conversation => conversation.Partner.playerUID == chatUser.playerUID).Messages is { } known) return known;
        var messages = new ChatMessageList();
        Memory.Whispers.Add((chatUser, messages));
        return messages;
    }

    public void AddChatUser(ChatUser? addChatUser)
    {
        if (addChatUser != null) AddChatMessageWhisper(addChatUser);
    }

    /// <summary>Asks the lobby for a character; hands over none when nobody has the name.</summary>
    public Task FindPlayer(string playerName, Action<ChatUser?>? onFind) => Requests.AskLobby(
        lobby => lobby.FindCharacterThumbnail(playerName),
        reply => onFind?.Invoke(new ChatUser
        {
            playerUID = reply.out_character_uid,
            playerName = playerName,
            playerClass = reply.out_class_type,
            guildName = reply.out_guild_name,
        }),
        quiet: true,
        refused: reply =>
        {
            if (reply.ret__ != eSERVER_ERROR.GAME_ROOM_NOT_EXIST) return false;
            onFind?.Invoke(null);
            return true;
        });
}
