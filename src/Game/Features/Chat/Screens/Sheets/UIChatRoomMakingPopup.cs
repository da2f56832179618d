/*
 * Takes a name and opens a whisper conversation with that player. OpenUser first asks the manager
 * for a known partner, and otherwise starts a search; both end in OnFindUser, at once or later. A
 * hit opens the conversation and closes the sheet, while a miss empties the field and asks again.
 */
using System.Collections;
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
        // Set at each opening, because a failed search leaves its own text here.
        linkPlaceHolder.Text = TextExtension.GetMessageText(NameOfPlayer);
        Show();
        linkUserName.Activate();
    }

    public override void Close()
    {
        // Emptied at closing, so that the next opening starts without the old name.
        linkUserName.Text = "";
        base.Close();
    }

    private void OpenUser()
    {
        var (chat, name) = (Global.ChatManager, linkUserName.Text.Trim());
        if (name.Length == 0)
        {
            StartRoutine(AskAgain());
            return;
        }
        // The search is not awaited, so the sheet may be closed or gone by the time OnFindUser is
        // called.
        if (chat.FindWhisperChatUserByName(name) is { } known) OnFindUser(known);
        else chat.FindPlayer(name, OnFindUser).LeaveRunning();
    }

    /// <summary>Return has closed the field only at the frame's end. The next letters are a name, and not keys of the world beside the chat.</summary>
    private IEnumerator AskAgain()
    {
        yield return null;
        // The sheet may have been closed during the frame that was waited for.
        if (IsOpen) linkUserName.Activate();
    }

    private void OnFindUser(ChatUser? chatUser)
    {
        if (this == null || !IsOpen) return;
        // No user, a user with number 0 and the player himself all count as not found, since
        // nobody can whisper to himself here.
        if (chatUser is { playerUID: not 0 } && chatUser.playerUID != DB.RecordHost.Player.character_uid)
        {
            Global.UIManager.GetUI<UIChattingWidget>()?.OpenWhisperUser(chatUser);
            Close();
            return;
        }
        // The placeholder shows in an empty field, so the name has to go for the answer to be
        // seen.
        linkUserName.Text = "";
        linkPlaceHolder.Text = TextExtension.GetText(NobodyHasIt);
        StartRoutine(AskAgain());
    }
}
