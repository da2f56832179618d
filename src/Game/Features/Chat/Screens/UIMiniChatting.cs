using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The newest line of the chat, and how many whispers and lines of guild and party nobody has read.</summary>
public sealed partial class UIMiniChatting : Component
{
    private const int FirstWords = 1600000023, MostCounted = 99;

    [Authored] private ChattingBlock linkChatBlock = null!;
    [Authored] private Button linkWhisperButton = null!;
    [Authored] private Button linkGuildButton = null!;
    [Authored] private Button linkPartyButton = null!;
    [Authored] private TextGraphic linkWhisperNotRead = null!;
    [Authored] private TextGraphic linkGuildChatNotRead = null!;
    [Authored] private TextGraphic linkPartyNotRead = null!;

    /// <summary>Begins to write.</summary>
    [Authored] private Key _key;
    private bool _isStale, _wasWriting;

    private static ChatManager Chat => Global.ChatManager;

    /// <summary>A world's, or that of a party's room.</summary>
    private bool IsPageInFront => GetComponentInParent<UIBaseLobbyScene>().Live() is { } room ? Global.UIManager.IsRoomInFront(room) : Global.UIManager.IsWorldInFront;

    public void RefreshNotRead()
    {
        linkWhisperNotRead.Text = Count(eChatType.Whisper);
        linkGuildChatNotRead.Text = Count(eChatType.Guild);
        linkPartyNotRead.Text = Count(eChatType.Party);
    }

    protected override void OnStarted()
    {
        Open(linkWhisperButton, eChatType.Whisper);
        Open(linkGuildButton, eChatType.Guild);
        Open(linkPartyButton, eChatType.Party);
        Chat.OnChannelChatEvent += MinichatCheckMessage;
        Chat.OnChatMessageTranslated += ChatMessageTranslated;
        Refresh();
        if (Global.GameManager.IngameSetting.TblGameMode is { UsableChat: false }) Owner.SetActive(false);
    }

    protected override void OnDestroyed()
    {
        Chat.OnChannelChatEvent -= MinichatCheckMessage;
        Chat.OnChatMessageTranslated -= ChatMessageTranslated;
    }

    protected override void OnFrame()
    {
        if (_isStale) Refresh();
        // The key that sent a line does not begin the next one.
        var wasWriting = _wasWriting;
        _wasWriting = Input.Writing;
        if (_key != Key.None && !wasWriting && Input.WentDown(_key) && IsPageInFront)
            Global.UIManager.GetOrOpenWidget<UIChattingWidget>()?.BeginToWrite();
    }

    private static string Count(eChatType kind) => Chat.GetNotReadingCount(kind, 0) is var count && count > MostCounted ? $"{MostCounted}+" : $"{count}";

    private static void Open(Button button, eChatType kind) => button.OnClick.Set(() =>
    {
        if (Global.UIManager.GetUI<UIChattingWidget>() is { Owner.Active: true }) return;
        // One that is hidden behind the character begins anew.
        Global.UIManager.CloseUI<UIChattingWidget>(true);
        (Chat.SelectedWhisperUser, Chat.SelectedTab) = (null, UIChattingWidget.GetChatTypeToIndex(kind));
        Global.UIManager.OpenUI<UIChattingWidget>(false);
    });

    private void MinichatCheckMessage(ChatMessage chat)
    {
        if (chat.chatType == eChatType.System) return;
        Chat.MiniChatMessage = chat;
        _isStale = true;
    }

    private void ChatMessageTranslated(ChatMessage chat) => _isStale |= chat == Chat.MiniChatMessage;

    private void Refresh()
    {
        _isStale = false;
        linkChatBlock.SetChattingBlock(Chat.MiniChatMessage ?? new ChatMessage { chatType = eChatType.Public, message = TextExtension.GetMessageText(FirstWords) }, null, null);
        RefreshNotRead();
    }
}
