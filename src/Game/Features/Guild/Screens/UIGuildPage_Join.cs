using DB.game.guild;
using Engine.UI;
using MultiGame;
using UIExtension;

namespace Game;

/// <summary>Guilds to choose from, and those that wait for an answer: of them, or of the player.</summary>
public sealed partial class UIGuildPage_Join : UIComponent
{
    private const int Waiting = 53100130, RefreshIn = 53100500, RefreshNow = 53100490, NotFound = 5000160, TooLong = 5400200;

    [Authored] private InputField _searchText = null!;
    [Authored] private Button _searchBtn = null!;
    [Authored] private Button _refreshBtn = null!;
    [Authored] private TextGraphic _refreshBtnMessage = null!;
    [Authored] private SceneObject _recommendObject = null!;
    [Authored] private ScrollView _recommendListScrollRect = null!;
    [Authored] private Rect _recommendGuildList = null!;
    [Authored] private SceneObject _recommendListEmpty = null!;
    [Authored] private Button _showWaitBtn = null!;
    [Authored] private TextGraphic _showWaitBtnText = null!;
    [Authored] private SceneObject _showWaitDot = null!;
    [Authored] private SceneObject _waitGuildObject = null!;
    [Authored] private ScrollView _waitGuildListScrollRect = null!;
    [Authored] private Rect _waitGuildList = null!;
    [Authored] private SceneObject _waitGuildListEmpty = null!;
    [Authored] private Button _showRecommendBtn = null!;

    private UIGuildPage? _guildPage;
    private int _toldSeconds;

    /// <summary>Seconds until other guilds can be suggested.</summary>
    private static int SecondsLeft
    {
        get
        {
            var period = eConstValue.GUILD_RECOMMEND_LIST_UPDATE_TIME.GetConstFloatValue();
            var age = (NetworkDevice.Now - GuildManager.LastUpdateRecommendTime).TotalSeconds;
            return GuildManager.RecommendGuildInfos is not null && age <= period ? (int)(period - age) : -1;
        }
    }

    public void Init(UIGuildPage guildPage)
    {
        _guildPage = guildPage;
        OnRecommendList(false);
    }

    /// <param name="updateFromServer">Asks for other guilds, if it is time for that.</param>
    public void OnRecommendList(bool updateFromServer)
    {
        _searchText.Text = "";
        ShowRecommended(updateFromServer);
    }

    private void ShowRecommended(bool updateFromServer)
    {
        _recommendObject.SetActive(true);
        _waitGuildObject.SetActive(false);
        _recommendListEmpty.SetActive(false);
        _searchText.OnSubmit.Set(_ => OnSearch_Recommend());
        _searchBtn.OnClick.Set(OnSearch_Recommend);
        _refreshBtn.OnClick.Set(() => OnRecommendList(true));
        _showWaitBtn.OnClick.Set(OnWaitList);
        var invitations = GuildManager.InvitedList?.Count ?? 0;
        _showWaitDot.SetActive(invitations > 0);
        _showWaitBtnText.Text = TextExtension.GetText(Waiting, invitations + (GuildManager.WaitRequestAcceptList?.Count ?? 0));
        if (GuildManager.RecommendGuildInfos is { } known && (!updateFromServer || SecondsLeft >= 0)) UpdateRecommendGuildList(known);
        else GuildManager.UpdateRecommendGuildList((_, guilds) =>
        {
            if (this) UpdateRecommendGuildList(guilds ?? []);
        });
    }

    public void UpdateRecommendGuildList(List<RecommendGuildInfo> recommendInfos)
    {
        using (var rows = new PooledRows<UIGuildPage_GuildListSlot>(_recommendGuildList))
        {
            // Who has been asked, or has invited the player, waits on the other list.
            foreach (var guild in recommendInfos)
                if (!GuildManager.IsInvitedGuild(guild.guild_uid) && !GuildManager.IsWaitRequestAcceptGuild(guild.guild_uid))
                    rows.Next().SetGuildInfo(guild.guild_uid, guild.guild_mark, guild.guild_name, guild.guild_grade, guild.guild_agit_grade, guild.guild_master_character_name,
                        guild.guild_member_avg_battle_power, guild.guild_member_count, guild.guild_join_type, OnRefresh);
            _recommendListEmpty.SetActive(rows.Count == 0);
        }
        _recommendListScrollRect.VerticalPosition = 1;
    }

    public void OnSearch_Recommend()
    {
        var name = _searchText.Text.Trim();
        if (name.Length == 0) return;
        if (name.Length > GuildManager.GuildNameMaxLength) Global.UIManager.OpenMsgPopup(TooLong);
        else GuildManager.SearchGuildByName(name, (isDone, found) =>
        {
            if (isDone) ShowFound(found, OnRefresh);
        });
    }

    public void OnWaitList()
    {
        _waitGuildObject.SetActive(true);
        _recommendObject.SetActive(false);
        _showRecommendBtn.OnClick.Set(() => OnRecommendList(false));
        UpdateWaitList("");
    }

    public void ShowWaitList() => OnWaitList();

    /// <param name="searchText">Shows the guild of this name alone.</param>
    public void UpdateWaitList(string searchText)
    {
        using (var rows = new PooledRows<UIGuildPage_GuildListSlot>(_waitGuildList))
        {
            foreach (var guild in GuildManager.WaitRequestAcceptList ?? [])
                if (IsMeant(guild.guild_name))
                    rows.Next().SetGuildInfo(guild.guild_uid, guild.guild_mark, guild.guild_name, guild.guild_grade, guild.guild_agit_grade, guild.guild_master_character_name,
                        guild.guild_member_avg_battle_power, guild.guild_member_count, eGuildJoinType.Manual, OnRefresh);
            foreach (var guild in GuildManager.InvitedList ?? [])
                if (IsMeant(guild.guild_name))
                    rows.Next().SetGuildInfo(guild.guild_uid, guild.guild_mark, guild.guild_name, guild.guild_grade, guild.guild_agit_grade, guild.guild_master_character_name,
                        guild.guild_member_avg_battle_power, guild.guild_member_count, eGuildJoinType.Manual, OnRefresh);
            _waitGuildListEmpty.SetActive(rows.Count == 0);
        }
        _waitGuildListScrollRect.VerticalPosition = 1;

        bool IsMeant(string name) => searchText.Length == 0 || name == searchText;
    }

    public void OnSearch_WaitList()
    {
        if (_searchText.Text.Trim() is { Length: > 0 } name) UpdateWaitList(name);
    }

    /// <summary>Follows what a request or somebody else has changed. The player may be writing a name meanwhile.</summary>
    public void OnRefresh()
    {
        if (this == null || !Owner.ActiveSelf) return;
        if (GuildManager.HasGuild())
        {
            _guildPage!.OnOpen_Member();
            return;
        }
        // What he reads stays where it is.
        var isChoosing = _recommendObject.ActiveSelf;
        var list = isChoosing ? _recommendListScrollRect : _waitGuildListScrollRect;
        var place = list.VerticalPosition;
        if (isChoosing) ShowRecommended(false);
        else OnWaitList();
        list.VerticalPosition = place;
    }

    /// <summary>Shows a guild that was looked for, or says that there is none.</summary>
    public static void ShowFound(GuildTables? found, Action? onClosed)
    {
        if (found is null || found.info.guild_uid == 0)
        {
            Global.UIManager.OpenMsgPopup(NotFound);
            return;
        }
        GuildManager.SortGuildMemberByAuthority(found.guild_member_list);
        if (Global.UIManager.OpenUI<UIGuildInfoPopup>(false) is not { } popup) return;
        popup.SetGuild(found);
        popup.OnCloseEvent = onClosed;
    }

    protected override void OnFrame()
    {
        if (!_refreshBtn.Owner.Active) return;
        var left = SecondsLeft;
        if (left == _toldSeconds) return;
        _toldSeconds = left;
        _refreshBtn.Interactable = left < 0;
        _refreshBtnMessage.Text = left < 0 ? TextExtension.GetText(RefreshNow) : TextExtension.GetText(RefreshIn, $"{left / 60:D2}", $"{left % 60:D2}");
    }

    protected override void OnEnabled() => _toldSeconds = int.MinValue;
}
