using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Asks with whom the player wants to whisper.</summary>
public sealed partial class UIChatRoomMakingPopup : ChatSheet
{
    private const int NameOfPlayer = 1600000008, NobodyHasIt = 918000002;

    [Authored] private InputField linkUserName = null!;
    [Authored] private TextGraphic linkPlaceHolder = null!;
    [Authored] private Button linkRoomMakeButtonOk = null!;
    [Authored] private Button linkRoomMakeButtonCancel = null!;

    public void Open()
    {
        linkRoomMakeButtonOk.OnClick.Set(OpenUser);
        linkRoomMakeButtonCancel.OnClick.Set(Close);
        linkUserName.OnSubmit.Set(_ => OpenUser());
        linkPlaceHolder.Text = TextExtension.GetMessageText(NameOfPlayer);
        Show();
        linkUserName.Activate();
    }

    public override void Close()
    {
        linkUserName.Text = "";
        base.Close();
    }

    private void OpenUser()
    {
        var (chat, name) = (Global.ChatManager, linkUserName.Text.Trim());
        if (name.Length == 0) return;
        if (chat.FindWhisperChatUserByName(name) is { } known) OnFindUser(known);
        else chat.FindPlayer(name, OnFindUser).LeaveRunning();
    }

    private void OnFindUser(ChatUser? chatUser)
    {
        if (this == null || !IsOpen) return;
        if (chatUser is { playerUID: not 0 } && chatUser.playerUID != DB.RecordHost.Player.character_uid)
        {
            Global.UIManager.GetUI<UIChattingWidget>()?.OpenWhisperUser(chatUser);
            Close();
            return;
        }
        linkUserName.Text = "";
        linkPlaceHolder.Text = TextExtension.GetText(NobodyHasIt);
        // The next letters are the same name once more, and not keys of the world beside the chat.
        linkUserName.Activate();
    }
}
