using System.Numerics;
using DB;

namespace Game;

/// <summary>The chat at the left edge: what was said in each kind of channel, and a field to write in. One plays on beside it.</summary>
public sealed partial class UIChattingWidget : UIPopup
{
    /// <summary>The field takes the keys only in the next frame: the key that opened the chat was not meant for it.</summary>
    private bool _isAboutToWrite;

    private static ChatManager Chat => Global.ChatManager;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        linkLoopListView.Init(0, OnChatByIndex);
        Chat.OnChannelChatEvent += AddChattingMessage;
        Chat.OnChannelChatFailEvent += linkChannelLoading.Close;
        Chat.OnRefreshEvent += ForgetLines;
        Global.EventTriggerManager.AddListener(OnGuildInfoChange, QXEventTriggerType.GuildInfoChange);
        BindWriting();
        BindSheets();
        Chat.ClearEmptyWhisperMessageList();
        BindTabs();
    }

    public override void OnUpdate(float deltaTime)
    {
        Owner.SetActive(!Global.UIManager.IsCoveredAtLeft(this));
        if (!Owner.ActiveSelf) return;
        RefreshLines();
        RefreshInputPlaceHolder();
        if (!_isAboutToWrite) return;
        _isAboutToWrite = false;
        linkInputField.Activate();
        linkInputField.MoveCaretToEnd();
    }

    /// <summary>Begins to write, in a channel that listens.</summary>
    public void BeginToWrite()
    {
        if (!MayWrite(_selectedChatType)) SelectTab(MayWrite(eChatType.Local) ? eChatType.Local : MayWrite(eChatType.Party) ? eChatType.Party : eChatType.Public);
        _isAboutToWrite = true;
    }

    /// <summary>Opens the conversation with somebody, to write to him; with none, the list of all.</summary>
    public void OpenWhisperUser(ChatUser? chatUser)
    {
        _isAboutToWrite = chatUser != null;
        Chat.SelectedWhisperUser = chatUser;
        SelectTab(eChatType.Whisper);
    }

    public void OpenDeletePopup(ChatUser deleteChatUser, Vector3 position)
    {
        AllPopupClose();
        linkRoomDelete.Open(deleteChatUser, position);
    }

    /// <summary>Tells of a player, unless it is the own one.</summary>
    public void OpenInfomation(ChatUser obj, Vector3 position)
    {
        if (obj.playerClass == eCharacterClassType.None || obj.playerUID == 0 || obj.playerUID == RecordHost.Player.character_uid) return;
        AllPopupClose();
        linkUserInformation.OpenUserInfo(obj, position);
    }

    public void RefreshSelectedChattingArea() => _isStale = true;

    /// <summary>Waits for the other channel.</summary>
    public void ChannelChangeLoading() => linkChannelLoading.Open();

    /// <summary>Closes what lies over the lines; without anything there, the chat.</summary>
    public void OnEvent_BackButton()
    {
        if (Array.Find(Sheets, static sheet => sheet.IsOpen) is { } sheet)
        {
            sheet.Close();
            return;
        }
        linkInputField.Text = "";
        OnClose(false);
    }

    /// <summary>A fall, a film or another screen closes the window in the middle of a line.</summary>
    protected override void OnCloseComplete()
    {
        Chat.UnfinishedLine = linkInputField.Text;
        base.OnCloseComplete();
        CountUnread();
    }

    protected override void OnDestroyed()
    {
        Chat.OnChannelChatEvent -= AddChattingMessage;
        Chat.OnChannelChatFailEvent -= linkChannelLoading.Close;
        Chat.OnRefreshEvent -= ForgetLines;
        Global.EventTriggerManager?.DetachListener(OnGuildInfoChange, QXEventTriggerType.GuildInfoChange);
    }

    /// <summary>The page beside the chat tells how much nobody has read: a world's, or that of a party's room.</summary>
    private static void CountUnread()
    {
        Global.UIManager.FindChildHUD<UIMiniChattingHUD>(eHUDName.Chat)?.RefreshNotRead();
        Global.UIManager.GetCurScene()?.Owner.GetComponentInChildren<UIMiniChatting>()?.RefreshNotRead();
    }
}
