/*
 * Shows one whisper partner with the latest message, its time and a mark for unread ones.
 * SetWhisper fills the row, and while it is enabled it also listens to the manager's
 * OnChannelChatEvent, so that a new whisper from this partner redraws it through Tell. Deleting
 * and selecting are left to the chat window.
 */
using System.Globalization;
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Somebody with whom the player whispers, and what was said.</summary>
public sealed partial class UIWhisperList : UIComponent
{
    [Authored] private TextGraphic linkTime = null!;
    [Authored] private TextGraphic linkUsername = null!;
    [Authored] private TextGraphic linkText = null!;
    [Authored] private Button linkDelete = null!;
    [Authored] private Button linkSelectWhisper = null!;
    [Authored] private Image linkClassMark = null!;
    [Authored] private SceneObject linkNewImg = null!;
    /// <summary>
    /// Starts as an empty user, so that an event or a press before SetWhisper does not meet null.
    /// </summary>
    private ChatUser _whisperUser = new();

    /// <summary>
    /// Looked up at each use; when there is no window, a press on either button does nothing.
    /// </summary>
    private static UIChattingWidget? Window => Global.UIManager.GetUI<UIChattingWidget>();

    public void SetWhisper(ChatUser chatUser, ChatMessage? chatMessage)
    {
        // Must come before Tell, which reads the name and the unread count of this user.
        _whisperUser = chatUser;
        linkClassMark.ShowSprite(Global.GameManager.IngameSetting.GetClassMarkSprite(chatUser.playerClass, isBig: false));
        Tell(chatMessage);
    }

    protected override void OnCreated()
    {
        linkDelete.OnClick.Set(OnDelete);
        linkSelectWhisper.OnClick.Set(OnSelect);
    }

    /// <summary>
    /// Paired with OnDisabled: without the removal there, the manager would go on calling a row
    /// that is switched off, and enabling it again would add the handler twice.
    /// </summary>
    protected override void OnEnabled() => Global.ChatManager.OnChannelChatEvent += WhisperCheck;

    protected override void OnDisabled() => Global.ChatManager.OnChannelChatEvent -= WhisperCheck;

    private void WhisperCheck(ChatMessage message)
    {
        // The event brings lines of other channels and partners too, and those must not replace
        // the text of this row.
        if (message.chatType == eChatType.Whisper && message.character_uid == _whisperUser.playerUID) Tell(message);
    }

    private void Tell(ChatMessage? message)
    {
        linkUsername.Text = Markup.Plain(_whisperUser.playerName);
        linkText.Text = message == null ? "" : ChatText.Show(message);
        linkTime.Text = message?.receiveTime.ToString("t", CultureInfo.CurrentCulture) ?? "";
        // The count comes from the manager and is not kept here, so the mark is brought up to date
        // whenever Tell runs.
        linkNewImg.Show(Global.ChatManager.GetNotReadingCount(eChatType.Whisper, _whisperUser.playerUID) > 0);
    }

    private void OnDelete() => Window?.OpenDeletePopup(_whisperUser, linkDelete.Transform.Position);

    private void OnSelect() => Window?.OpenWhisperUser(_whisperUser);
}
