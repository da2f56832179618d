using Engine.UI;
using UIExtension;

namespace Game;

// Each kind of channel has a tab, with what belongs to it above the lines.
public sealed partial class UIChattingWidget
{
    private const int PublicChannel = 61100011, InviteChannel = 200510, ZoneChannel = 61100002;

    /// <summary>By tab.</summary>
    private static readonly eChatType[] s_kinds =
    [
        eChatType.All, eChatType.Local, eChatType.Public, eChatType.Server, eChatType.Party, eChatType.Guild, eChatType.Whisper, eChatType.Invite, eChatType.System,
    ];

    [Authored] private QXToggle[] linkTabs = [];
    [Authored] private SceneObject linkChannelTop = null!;
    [Authored] private TextGraphic linkChannelName = null!;
    [Authored] private TextGraphic regionNameText = null!;
    [Authored] private Button linkChannelChange = null!;
    [Authored] private SceneObject linkGuildNotice = null!;
    [Authored] private TextGraphic linkGuildNoticeText = null!;
    [Authored] private SceneObject linkWhisperRoomEntry = null!;
    [Authored] private TextGraphic linkWhisperUsername = null!;
    [Authored] private Button linkWhisperRoomExit = null!;
    [Authored] private Button linkChatRoomMakingButton = null!;
    private eChatType _selectedChatType = eChatType.Public;

    /// <summary>A party listens where it fights, and in its room.</summary>
    public static bool IsParty => Ingame.TblGameMode is { IsPartyChat: true } || Chat.IsPartyServer;

    public static int GetChatTypeToIndex(eChatType kind) => Array.IndexOf(s_kinds, kind);

    public static eChatType GetIndexToChatType(int index) => s_kinds[index];

    private void BindTabs()
    {
        for (var i = 0; i < linkTabs.Length; i++)
        {
            var index = i;
            linkTabs[i].OnValueChanged.Set(isOn =>
            {
                if (isOn) OpenChattingTab(index);
            });
        }
        linkWhisperRoomExit.OnClick.Set(ChatRoomExit);
        linkTabs[Chat.SelectedTab].SetForced(true);
    }

    private void SelectTab(eChatType kind) => linkTabs[GetChatTypeToIndex(kind)].SetForced(true);

    private void OpenChattingTab(int index)
    {
        _selectedChatType = GetIndexToChatType(index);
        Chat.SelectedTab = index;
        AllPopupClose();
        ShowHeader();
        ShowEntry();
        _isUseScroll = false;
        RefreshChattingArea();
        // What stands above and below has changed, and with it the room for the lines.
        _isStale = true;
    }

    /// <summary>The player has come into a guild or lost it, or its notice is another.</summary>
    private void OnGuildInfoChange(object[] args)
    {
        if (_selectedChatType != eChatType.Guild) return;
        ShowHeader();
        ShowEntry();
        _isStale = true;
    }

    private void ShowHeader()
    {
        var (kind, partner) = (_selectedChatType, Chat.SelectedWhisperUser);
        var hasChannels = kind is eChatType.Public or eChatType.Invite;
        var isInZone = kind == eChatType.Local && Ingame.World.IsZone;
        linkChannelTop.Show(hasChannels || isInZone);
        linkChannelChange.Show(hasChannels);
        regionNameText.Show(isInZone);
        if (isInZone) ChangeZoneChannelName();
        else ChangeChannelName(kind);
        linkGuildNoticeText.Text = Engine.Text.Markup.Plain(GuildManager.Tables?.info.guild_private_notice ?? "");
        linkGuildNotice.Show(kind == eChatType.Guild && GuildManager.HasGuild() && linkGuildNoticeText.Text.Length > 0);
        linkWhisperRoomEntry.Show(kind == eChatType.Whisper && partner != null);
        linkWhisperUsername.Text = Engine.Text.Markup.Plain(partner?.playerName ?? "");
        linkChatRoomMakingButton.Show(kind == eChatType.Whisper && partner == null);
    }

    private void ChangeChannelName(eChatType chatType)
    {
        if (chatType == eChatType.Public) linkChannelName.SetText(PublicChannel, Chat.joinPublicChannelUID);
        else if (chatType == eChatType.Invite) linkChannelName.Text = $"{TextExtension.GetText(InviteChannel)} {Chat.joinInviteChannelUID}";
    }

    private void ChangeZoneChannelName()
    {
        linkChannelName.SetText(ZoneChannel, Ingame.ChannelUid.Value);
        regionNameText.Text = Ingame.World.NameOf(Ingame.IngameID) ?? "";
    }

    /// <summary>Leaves the conversation; with whom nothing was said is forgotten.</summary>
    private void ChatRoomExit()
    {
        if (Chat.SelectedWhisperUser is { } partner && !Chat.IsWhisperChatMessageList(partner))
        {
            Chat.DeleteWhisperChatUser(partner);
            Chat.SaveChatContainer();
        }
        OpenWhisperUser(null);
    }
}
