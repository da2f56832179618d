using DB;

namespace Game;

// Conversations with single players, and whom the player does not want to hear.
public sealed partial class ChatManager
{
    /// <summary>Whoever whispers first after so many others makes room by the oldest conversation.</summary>
    private const int MostPartners = 200;

    public List<ChatUser> BannedUserList => Container.BannedUserList;

    /// <summary>The partner whose conversation is open.</summary>
    public ChatUser? SelectedWhisperUser
    {
        get => Memory.SelectedWhisperUser;
        set => Memory.SelectedWhisperUser = value;
    }

    /// <summary>In the order in which the conversations began.</summary>
    public List<(ChatUser Partner, ChatMessageList Messages)> Whispers => Container.WhisperChatMessageList;

    /// <summary>Takes a whisper; the lobby tells who a stranger is.</summary>
    public void OnNetWhisper(CharacterUid character_uid, string name, string msg, DateTime sendTime) => TakeWhisper(character_uid, name, msg, sendTime).LeaveRunning();

    public ChatMessageList? FindWhisperChatMessageList(CharacterUid playerUID) => FindConversation(playerUID).Messages;

    public ChatUser? FindWhisperChatUser(CharacterUid playerUID) => FindConversation(playerUID).Partner;

    /// <summary>Somebody with whom the player has whispered.</summary>
    public ChatUser? FindWhisperChatUserByName(string playerName) =>
        Whispers.Find(conversation => string.Equals(conversation.Partner.playerName, playerName, StringComparison.InvariantCulture)).Partner;

    /// <summary>Whether anything was said to, or by, somebody.</summary>
    public bool IsWhisperChatMessageList(ChatUser chatUser) => FindWhisperChatMessageList(chatUser.playerUID) is { chatMessages.Count: > 0 };

    /// <summary>The conversation with somebody, which begins when there is none.</summary>
    public ChatMessageList AddChatMessageWhisper(ChatUser chatUser)
    {
        if (FindWhisperChatMessageList(chatUser.playerUID) is { } known) return known;
        if (Whispers.Count >= MostPartners) Whispers.Remove(Whispers.MinBy(static conversation => conversation.Messages.LastTime));
        var messages = new ChatMessageList();
        Whispers.Add((chatUser, messages));
        return messages;
    }

    public void AddChatUser(ChatUser? addChatUser)
    {
        if (addChatUser != null) AddChatMessageWhisper(addChatUser);
    }

    /// <summary>Forgets the conversation with somebody.</summary>
    public void DeleteWhisperChatUser(ChatUser chatUser) => Whispers.RemoveAll(conversation => conversation.Partner.playerUID == chatUser.playerUID);

    /// <summary>Forgets those with whom nothing was said.</summary>
    public void ClearEmptyWhisperMessageList()
    {
        if (Whispers.RemoveAll(static conversation => conversation.Messages.chatMessages.Count == 0) > 0) SaveChatContainer();
    }

    public bool IsBanned(CharacterUid playerUID) => BannedUserList.Exists(user => user.playerUID == playerUID);

    /// <summary>Hears somebody no more, or again. What was said before stays.</summary>
    public void UserBanned(ChatUser chatUser, bool IsBanned)
    {
        BannedUserList.RemoveAll(user => user.playerUID == chatUser.playerUID);
        if (IsBanned) BannedUserList.Add(chatUser);
        SaveChatContainer();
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

    private (ChatUser Partner, ChatMessageList Messages) FindConversation(CharacterUid uid) => Whispers.Find(conversation => conversation.Partner.playerUID == uid);

    private async Task TakeWhisper(CharacterUid uid, string name, string msg, DateTime sendTime)
    {
        var text = ChatText.Clean(msg);
        if (text.Length == 0 || IsBanned(uid)) return;
        if (FindWhisperChatUser(uid) == null)
        {
            var owner = RecordHost.Player.character_uid;
            await FindPlayer(name, user => AddChatUser(user?.playerUID == uid ? user : null));
            // Another character has nothing to do with it.
            if (owner != RecordHost.Player.character_uid) return;
        }
        // Also who cannot be found any more has said it.
        var partner = FindWhisperChatUser(uid) ?? new ChatUser { playerUID = uid };
        // It may be another one than last time.
        partner.playerName = name;
        AddWhisper(partner, new ChatMessage
        {
            chatType = eChatType.Whisper,
            character_uid = uid,
            character_name = name,
            class_type = partner.playerClass,
            message = text,
            receiveTime = sendTime,
        });
    }

    /// <summary>What the player himself whispered.</summary>
    private void AddSelfChatWhisper(ChatUser partner, string msg)
    {
        if (msg.Length == 0) return;
        AddWhisper(partner, new ChatMessage
        {
            chatType = eChatType.Whisper,
            character_uid = RecordHost.Player.character_uid,
            character_name = RecordHost.Player.name,
            class_type = RecordHost.Player.class_type,
            message = msg,
            receiveTime = NetworkDevice.Now,
            IsRead = true,
        });
    }

    private void AddWhisper(ChatUser partner, ChatMessage message)
    {
        SetLimitAddChatMessage(AddChatMessageWhisper(partner).chatMessages, message);
        SetLimitAddChatMessage(AllChatMessageList, message);
        Tell(message);
        SaveChatContainer();
    }
}
