using DB;
using UIExtension;

namespace Game;

// What was said, by kind of channel and all together.
public sealed partial class ChatManager
{
    /// <summary>A list that is longer forgets its oldest line.</summary>
    public const int MaxChatCount = 300;

    private const int SystemName = 61000008;

    /// <summary>A line has been added.</summary>
    public event Action<ChatMessage>? OnChannelChatEvent;

    public List<ChatMessage> AllChatMessageList => MessagesOf(eChatType.All);

    public List<ChatMessage> MessagesOf(eChatType type) => Memory.Messages[(int)type];

    /// <summary>A line that a server passed on.</summary>
    /// <param name="normalText">False for a link that somebody sent.</param>
    public void OnChannelChat(
        eChatType chatType, CharacterUid character_uid, string player_name, eCharacterClassType class_type, short character_level, string msg, bool normalText)
    {
        var message = new ChatMessage
        {
            chatType = chatType,
            character_uid = character_uid,
            character_name = player_name,
            class_type = class_type,
            message = msg,
            receiveTime = NetworkDevice.Now,
        };
        if (AddChatMessage(message)) Tell(message);
    }

    public void AddSystemLine(string text) => OnChannelChat(eChatType.System, 0, "", eCharacterClassType.None, 0, text, normalText: true);

    /// <summary>A notice of the client itself, in a channel.</summary>
    public void AddChannelMessage(string msg, eChatType chatType, bool isCastSystem) =>
        AddOwn(msg, chatType, 0, isCastSystem ? TextExtension.GetText(SystemName) : RecordHost.Player.name);

    /// <summary>A line that the player wrote himself: servers do not send it back.</summary>
    public void AddSelfChatMessage(string msg, eChatType eChatType, bool normalText)
    {
        if (msg.Length > 0) AddOwn(msg, eChatType, RecordHost.Player.character_uid, RecordHost.Player.name);
    }

    /// <summary>Stores a line that is no whisper; false when its speaker is blocked.</summary>
    public bool AddChatMessage(ChatMessage chatMessage)
    {
        if (BannedUserList.Exists(user => user.playerUID == chatMessage.character_uid)) return false;
        var type = chatMessage.chatType;
        if (type is eChatType.Whisper or eChatType.ItemConvert or eChatType.GuardianGradeUp) return true;
        // What somebody says in a public channel is for everybody, a notice there only for who looks at it.
        if (type is not (eChatType.Public or eChatType.Invite) || chatMessage.character_uid != 0) SetLimitAddChatMessage(AllChatMessageList, chatMessage);
        if (type == eChatType.Invite) MessagesOf(type).Add(chatMessage);
        else if (type != eChatType.All) SetLimitAddChatMessage(MessagesOf(type), chatMessage);
        return true;
    }

    public void SetLimitAddChatMessage(List<ChatMessage> targetMessageList, ChatMessage addMessage)
    {
        if (targetMessageList.Count >= MaxChatCount) targetMessageList.RemoveAt(0);
        targetMessageList.Add(addMessage);
    }

    /// <summary>Forgets what was said in the channels; whispers stay.</summary>
    public void ClearChatMessage()
    {
        foreach (var messages in Memory.Messages) messages.Clear();
    }

    private void AddOwn(string text, eChatType type, ulong uid, string name)
    {
        var message = new ChatMessage
        {
            chatType = type,
            character_uid = uid,
            character_name = name,
            class_type = uid == 0 ? eCharacterClassType.None : RecordHost.Player.class_type,
            message = text,
            receiveTime = NetworkDevice.Now,
            IsRead = true,
        };
        AddChatMessage(message);
        Tell(message);
    }

    /// <summary>A listener that fails does not keep the others from their line.</summary>
    private void Tell(ChatMessage message)
    {
        try
        {
            OnChannelChatEvent?.Invoke(message);
        }
        catch (Exception error)
        {
            Log.Exception(error, "Showing a line of chat");
        }
    }
}
