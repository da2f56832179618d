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

    /// <summary>Lines were taken away; gets whose, or 0 for everybody's.</summary>
    public event Action<long>? OnRefreshEvent;

    public List<ChatMessage> AllChatMessageList => MessagesOf(eChatType.All);

    /// <summary>The newest line of what somebody said.</summary>
    public ChatMessage? MiniChatMessage
    {
        get => Memory.MiniChatMessage;
        set => Memory.MiniChatMessage = value;
    }

    public List<ChatMessage> MessagesOf(eChatType type) => Memory.Messages[(int)type];

    /// <summary>A line that a server passed on.</summary>
    /// <param name="normalText">False for a link that somebody sent.</param>
    public void OnChannelChat(
        eChatType chatType, CharacterUid character_uid, string player_name, eCharacterClassType class_type, short character_level, string msg, bool normalText)
    {
        if (!Enum.IsDefined(chatType)) return;
        var (text, link) = Read(ChatText.Clean(msg), normalText);
        Take(new ChatMessage
        {
            chatType = chatType,
            character_uid = character_uid,
            character_name = player_name,
            class_type = class_type,
            message = text,
            hyperlink = link,
            receiveTime = NetworkDevice.Now,
        });
    }

    /// <summary>News of the game. Names of players in it must be made plain.</summary>
    public void AddSystemLine(string text)
    {
        if (text.Length > 0) Take(new ChatMessage { chatType = eChatType.System, message = text, receiveTime = NetworkDevice.Now, IsMarkup = true });
    }

    /// <summary>A notice of the client itself, in a channel.</summary>
    public void AddChannelMessage(string msg, eChatType chatType, bool isCastSystem)
    {
        if (RecordHost.Player.character_uid != 0) AddOwn(msg, chatType, 0, isCastSystem ? TextExtension.GetText(SystemName) : RecordHost.Player.name, isMarkup: true);
    }

    /// <summary>A line that the player wrote himself: servers do not send it back.</summary>
    public void AddSelfChatMessage(string msg, eChatType eChatType, bool normalText)
    {
        if (msg.Length == 0) return;
        var (text, link) = Read(msg, normalText);
        AddOwn(text, eChatType, RecordHost.Player.character_uid, RecordHost.Player.name, link: link);
    }

    /// <summary>Tells the player what went wrong.</summary>
    public void AddSystemErrorMessage(string msg)
    {
        if (RecordHost.Player.character_uid != 0)
            AddOwn($"<color=danger>{Engine.Text.Markup.Plain(msg)}</color>", eChatType.System, RecordHost.Player.character_uid, RecordHost.Player.name, isMarkup: true, isRead: false);
    }

    /// <summary>Stores a line that is no whisper; false when its speaker is blocked.</summary>
    public bool AddChatMessage(ChatMessage chatMessage)
    {
        if (IsBanned(chatMessage.character_uid)) return false;
        var type = chatMessage.chatType;
        if (type is eChatType.Whisper or eChatType.ItemConvert or eChatType.GuardianGradeUp) return true;
        // What somebody says in a public channel is for everybody, a notice there only for who looks at it.
        if (!chatMessage.IsChannelNotice) SetLimitAddChatMessage(AllChatMessageList, chatMessage);
        if (type != eChatType.All) SetLimitAddChatMessage(MessagesOf(type), chatMessage);
        return true;
    }

    public void SetLimitAddChatMessage(List<ChatMessage> targetMessageList, ChatMessage addMessage)
    {
        if (targetMessageList.Count >= MaxChatCount) targetMessageList.RemoveAt(0);
        targetMessageList.Add(addMessage);
    }

    /// <summary>How many lines nobody has read.</summary>
    /// <param name="playerUID">For whispers: of one partner, or 0 for all.</param>
    public int GetNotReadingCount(eChatType countType, CharacterUid playerUID) => countType switch
    {
        eChatType.ItemConvert or eChatType.GuardianGradeUp => 0,
        eChatType.Whisper when playerUID == 0 => Whispers.Sum(static conversation => NotReadingMessage(conversation.Messages.chatMessages)),
        eChatType.Whisper => FindWhisperChatMessageList(playerUID) is { } whispers ? NotReadingMessage(whispers.chatMessages) : 0,
        _ => NotReadingMessage(MessagesOf(countType)),
    };

    /// <summary>Forgets what was said in the channels; whispers stay.</summary>
    public void ClearChatMessage()
    {
        foreach (var messages in Memory.Messages) messages.Clear();
        (MiniChatMessage, SelectedWhisperUser) = (null, null);
        OnChatRemoveAll(0);
    }

    public void OnChatRemoveAll(long uid) => OnRefreshEvent?.Invoke(uid);

    private static int NotReadingMessage(List<ChatMessage> messageList) => messageList.Count(static message => !message.IsRead);

    private void Take(ChatMessage message)
    {
        if (AddChatMessage(message)) Tell(message);
    }

    private void AddOwn(string text, eChatType type, ulong uid, string name, ChatHyperlink? link = null, bool isMarkup = false, bool isRead = true)
    {
        var message = new ChatMessage
        {
            chatType = type,
            character_uid = uid,
            character_name = name,
            class_type = uid == 0 ? eCharacterClassType.None : RecordHost.Player.class_type,
            message = text,
            hyperlink = link,
            receiveTime = NetworkDevice.Now,
            IsMarkup = isMarkup,
            IsRead = isRead,
        };
        AddChatMessage(message);
        Tell(message);
    }

    /// <summary>A listener that fails does not keep the others from their line.</summary>
    private void Tell(ChatMessage message)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(OnChannelChatEvent))
        {
            try
            {
                listener(message);
            }
            catch (Exception error)
            {
                Log.Exception(error, "Showing a line of chat");
            }
        }
    }
}
