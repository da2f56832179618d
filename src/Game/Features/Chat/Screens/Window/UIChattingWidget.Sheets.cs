using Engine.UI;
using UIExtension;

namespace Game;

// What the chat lays over its lines.
public sealed partial class UIChattingWidget
{
    private const int ChangeChannel = 61100010;

    [Authored] private UIFilterSetting linkFilterSetting = null!;
    [Authored] private UIBannedListPopup linkBannedList = null!;
    [Authored] private UIChatRoomDeletePopup linkRoomDelete = null!;
    [Authored] private UIChannelChange linkChannelChangePopup = null!;
    [Authored] private UIChatRoomMakingPopup linkRoomMaking = null!;
    [Authored] private UIChannelLoading linkChannelLoading = null!;
    [Authored] private UIEmoticonPopup linkEmoticonPopup = null!;
    [Authored] private UIUserInformationPopup linkUserInformation = null!;
    [Authored] private UIMacroPopup linkMacroPopup = null!;
    [Authored] private Button linkEmoticonPopUpButton = null!;
    [Authored] private Button linkMacroPopupButton = null!;
    [Authored] private Button linkChatOptionButton = null!;

    /// <summary>In the order in which the back key closes them.</summary>
    private ChatSheet[] Sheets =>
    [
        linkFilterSetting, linkBannedList, linkRoomDelete, linkChannelChangePopup, linkRoomMaking, linkChannelLoading, linkEmoticonPopup, linkUserInformation, linkMacroPopup,
    ];

    private void BindSheets()
    {
        Toggle(linkEmoticonPopUpButton, linkEmoticonPopup, () => linkEmoticonPopup.OpenEmoticonPopup(SendMsg));
        Toggle(linkMacroPopupButton, linkMacroPopup, () => linkMacroPopup.OpenMacroPopup(SendMsg));
        Toggle(linkChatOptionButton, linkFilterSetting, () => linkFilterSetting.OpenFilterSetting(Chat.GetChatOption(), OnAllChatToggle, OpenBlockList));
        Toggle(linkChatRoomMakingButton, linkRoomMaking, linkRoomMaking.Open);
        Toggle(linkChannelChange, linkChannelChangePopup, ListChannels);
    }

    /// <summary>A button that opens a sheet alone, and closes it again.</summary>
    private void Toggle(Button button, ChatSheet sheet, Action open) => button.OnClick.Set(() =>
    {
        Host.Current.Pointer.SettleClick();
        var wasOpen = sheet.IsOpen;
        AllPopupClose();
        if (!wasOpen) open();
    });

    private void AllPopupClose()
    {
        foreach (var sheet in Sheets) sheet.Close();
    }

    private void OnAllChatToggle(bool[] options)
    {
        Chat.SetChatOption(options);
        RefreshSelectedChattingArea();
    }

    private void OpenBlockList() => linkBannedList.OpenBlockList(Chat.BannedUserList, Chat.UserBanned);

    private void ListChannels()
    {
        if (_selectedChatType == eChatType.Public)
            Chat.GetPublicChannelList(() => Open(ChangeChannel, Chat.joinPublicChannelUID, Chat.publicChannelList, Chat.JoinPublicChannel));
        else Chat.GetInviteChannelList(() => Open(InviteChannel, Chat.joinInviteChannelUID, Chat.inviteChannelList, Chat.JoinInviteChannel));

        void Open(int title, ulong here, List<Chat.Channel> channels, Action<ulong> join)
        {
            if (this != null) linkChannelChangePopup.Open(TextExtension.GetText(title), here, channels, join);
        }
    }
}
