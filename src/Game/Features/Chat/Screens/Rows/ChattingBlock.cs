/*
 * Fills one row of the chat from a ChatMessage, in the full window or, with isMinichat, in the
 * small view. SetChattingBlock stores the message and its two callbacks, then ShowHead, ShowText
 * and Align draw it. The buttons are wired once in OnCreated, and their handlers read the stored
 * message at the press, so a row can be filled again without new wiring.
 */
using System.Globalization;
using DB;
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>One line of chat: where and by whom it was said, when, and what. The player's own lines stand at the right.</summary>
public sealed partial class ChattingBlock : UIComponent
{
    private const string VoiceTag = "<voice>";

    /// <summary>By kind of channel.</summary>
    private static readonly Color[] s_chatColors =
    [
        Rgb(218, 212, 212), Rgb(233, 116, 169), Rgb(218, 212, 212), Rgb(54, 207, 131), Rgb(57, 161, 234), Rgb(232, 110, 43), Rgb(144, 71, 234), Rgb(231, 216, 101),
        Rgb(255, 255, 255),
    ];

    private static readonly Color s_invitationColor = Rgb(45, 150, 224), s_textColor = Rgb(255, 187, 191);

    [Authored] private HorizontalLayout linkChatTop = null!;

    /// <summary>Tells of the speaker.</summary>
    [Authored] private Button? linkChatTopButton;

    /// <summary>Opens the chat, where the line stands elsewhere.</summary>
    [Authored] private Button? linkOpenChatButton;
    [Authored] private Image _channelMark = null!;
    [Authored] private TextGraphic linkChannelName = null!;
    [Authored] private TextGraphic linkUserName = null!;
    [Authored] private TextGraphic linkChatTime = null!;
    [Authored] private RichText linkChatText = null!;
    [Authored] private Button? linkHyperlink;
    [Authored] private Button? translateBtn;
    [Authored] private TextGraphic linkChannelNoticeText = null!;

    /// <summary>Shows the newest line in little room.</summary>
    [Authored] private bool isMinichat;

    private ChatMessage? _chatMessage;
    private Action<ChatUser, System.Numerics.Vector3>? _openInfomation;
    private Action? _onTranslated;

    /// <summary>
    /// The kind's number is the index into the nine colours. A number outside 0 to 8 yields the
    /// default, which fails the test for alpha, so a kind numbered 9 would be shown in white.
    /// </summary>
    public static Color ChatColor(eChatType type) => s_chatColors.ElementAtOrDefault((int)type) is { A: > 0 } color ? color : Color.White;

    /// <param name="openInfo">Tells of the speaker, beside his name.</param>
    public void SetChattingBlock(ChatMessage? chat, Action<ChatUser, System.Numerics.Vector3>? openInfo, Action? onTranslated)
    {
        (_chatMessage, _openInfomation, _onTranslated) = (chat, openInfo, onTranslated);
        // The fields above are set for null as well, so the handlers of a hidden row find no
        // message from its former use.
        this.Show(chat != null);
        if (chat == null) return;
        var isOwn = chat.character_uid == RecordHost.Player.character_uid;
        ShowHead(chat);
        ShowText(chat);
        // The small view keeps the alignment it was authored with, even for the player's own
        // lines.
        if (!isMinichat) Align(isOwn);
        translateBtn.Show(!isOwn && Global.ChatManager.CanTranslate(chat));
    }

    /// <summary>
    /// Some layouts lack some of these buttons, so each is tested before it is wired.
    /// </summary>
    protected override void OnCreated()
    {
        if (linkChatTopButton) linkChatTopButton.OnClick.Set(OpenInfomation);
        if (linkOpenChatButton) linkOpenChatButton.OnClick.Set(OpenChatting);
        if (linkHyperlink) linkHyperlink.OnClick.Set(OnClick_Hyperlink);
        if (translateBtn) translateBtn.OnClick.Set(TranslateChatMessage);
    }

    private static Color Rgb(byte red, byte green, byte blue) => Color.FromBytes(red, green, blue);

    private static void OpenChatting() => Global.UIManager.GetOrOpenWidget<UIChattingWidget>();

    private void ShowHead(ChatMessage chat)
    {
        // A channel notice uses neither head nor text: both are hidden, and linkChannelNoticeText
        // shows the message in their place.
        var (color, isNotice) = (ChatColor(chat.chatType), chat.IsChannelNotice);
        linkChatTop.Show(!isNotice);
        _channelMark.Color = linkUserName.Color = color;
        linkChannelName.Text = chat.chatType.ToTranslation();
        linkUserName.Text = Markup.Plain(chat.character_name);
        // "t" gives the time alone, "g" the date and the time. A line from yesterday thus shows
        // its date in the full chat, but just its time in the small view.
        linkChatTime.Text = chat.receiveTime.ToString(isMinichat || chat.receiveTime.Date == NetworkDevice.Now.Date ? "t" : "g", CultureInfo.CurrentCulture);
        if (linkChatTopButton) linkChatTopButton.Interactable = _openInfomation != null;
        linkChannelNoticeText.Show(isNotice);
        linkChannelNoticeText.Text = isNotice ? ChatText.Show(chat) : "";
    }

    private void ShowText(ChatMessage chat)
    {
        // Both are needed: a line in the invite channel without a hyperlink has nothing to press
        // and keeps the usual colour without underline.
        var isInvitation = chat is { chatType: eChatType.Invite, hyperlink: not null };
        // Notices are shown by ShowHead, and a message with the voice tag has no text to read, so
        // the text field is hidden for both.
        linkChatText.Show(!chat.IsChannelNotice && !chat.message.Contains(VoiceTag));
        linkChatText.Text = ChatText.Show(chat);
        linkChatText.Color = isInvitation ? s_invitationColor : s_textColor;
        linkChatText.Underline = isInvitation;
    }

    private void Align(bool isRight)
    {
        linkChatTop.Alignment = isRight ? Alignment.MiddleRight : Alignment.MiddleLeft;
        linkChatText.Alignment = isRight ? Alignment.UpperRight : Alignment.UpperLeft;
    }

    private void OpenInfomation()
    {
        if (_chatMessage is not { } chat) return;
        // The speaker is put together from the message itself, and the name's position lets the
        // receiver open its view beside it.
        _openInfomation?.Invoke(new ChatUser { playerUID = chat.character_uid, playerClass = chat.class_type, playerName = chat.character_name }, linkUserName.Transform.Position);
    }

    private void OnClick_Hyperlink()
    {
        // The player's own invitation does nothing when pressed, and neither does a line without a
        // hyperlink.
        if (_chatMessage is { } chat && chat.character_uid != RecordHost.Player.character_uid) chat.hyperlink?.OnClick();
    }

    private void TranslateChatMessage()
    {
        // A message that is already translated is not sent again. The button then stays disabled
        // until the answer comes, so a second press cannot start another request for it.
        if (_chatMessage is not { isTranslate: false } chat || translateBtn == null) return;
        translateBtn.Interactable = false;
        Global.ChatManager.TranslateChatMessage(chat, isDone =>
        {
            // The row may have been destroyed while the translation was under way, and its button
            // must not be touched then.
            if (this == null) return;
            translateBtn.Interactable = true;
            // The owner is told after a success alone; a failure just gives the button back.
            if (isDone) _onTranslated?.Invoke();
        });
    }
}
