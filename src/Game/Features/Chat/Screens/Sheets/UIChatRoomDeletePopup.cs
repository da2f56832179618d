/*
 * Asks whether the whisper conversation with a user is to be deleted, at the position it is given.
 * Open keeps the user until one of the buttons is pressed; Cancel merely closes, while OK deletes
 * through the chat manager.
 */
using System.Numerics;
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Asks before a conversation is forgotten.</summary>
public sealed partial class UIChatRoomDeletePopup : ChatSheet
{
    private const int Question = 1600000010;

    [Authored] private TextGraphic linkUserName = null!;
    [Authored] private Button linkRoomDeleteOk = null!;
    [Authored] private Button linkRoomDeleteCancel = null!;
    [Authored] private UIPositionAnchor _place = null!;
    private ChatUser _deleteChatUser = new();

    public void Open(ChatUser chatUser, Vector3 position)
    {
        _deleteChatUser = chatUser;
        linkRoomDeleteOk.OnClick.Set(Delete);
        linkRoomDeleteCancel.OnClick.Set(Close);
        linkUserName.Text = TextExtension.GetMessageText(Question, Markup.Plain(chatUser.playerName));
        Show();
        _place.SetPosition(position);
    }

    private void Delete()
    {
        // The save follows the deletion, so that what is stored no longer holds this partner. The
        // window is then given null, so that it does not stay on the deleted conversation.
        Global.ChatManager.DeleteWhisperChatUser(_deleteChatUser);
        Global.ChatManager.SaveChatContainer();
        Global.UIManager.GetUI<UIChattingWidget>()?.OpenWhisperUser(null);
        Close();
    }
}
