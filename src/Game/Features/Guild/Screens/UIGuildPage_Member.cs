using DB;
using Engine.Text;
using Engine.UI;
using TBL.GuildTable;
using UIExtension;

namespace Game;

/// <summary>The player's own guild: what it is, who is in it, other guilds, and its elites.</summary>
public sealed partial class UIGuildPage_Member : UIComponent
{
    private const int RentHall = 53100280, RentQuestion = 5000000, Rented = 5000010, NotFromHere = 4400050;

    [Authored] private UI_DyeImage _guildEmblem = null!;
    [Authored] private TextGraphic _guildName = null!;
    [Authored] private TextGraphic _guildLevel = null!;
    [Authored] private Image _guildExp = null!;
    [Authored] private TextGraphic _guildExpText = null!;
    [Authored] private TextGraphic _guildMasterName = null!;
    [Authored] private TextGraphic _guildMemberCount = null!;
    [Authored] private TextGraphic _guildAvgBattlePower = null!;
    [Authored] private Button _btnGuildExp = null!;
    [Authored] private GuildExpToolTip _guildExpToolTip = null!;
    [Authored] private Button _gotoAgitEnterBtn = null!;
    [Authored] private Button _gotoAgitExitBtn = null!;
    [Authored] private Button _agitBuyBtn = null!;
    [Authored] private TextGraphic _agitBuyBtnText = null!;

    /// <summary>Information, members, other guilds, elites.</summary>
    [Authored] private QXToggle[] _tabs = [];
    [Authored] private SceneObject[] _contents = [];

    private UIGuildPage? _guildPage;
    private Color _defaultCostColor = Color.White;

    private enum Tab { Info, Members, Search, Elites }

    private static DB.game.guild.GuildTables Guild => GuildManager.Tables!;

    /// <summary>What the next grade of the guildhall takes.</summary>
    private static AgitGrade? NextHall => AgitGrade.Map_.GetValueOrDefault((short)(Guild.info.guild_agit_grade + 1));

    private static bool IsInTerritory => Global.GameManager.IngameSetting.WorldType == eWorldType.Guild;

    public void Init(UIGuildPage guildPage)
    {
        _guildPage = guildPage;
        ShowHeader();
        CloseMenu();
        CloseToolTips();
        for (var i = 0; i < _tabs.Length; i++)
        {
            var tab = (Tab)i;
            _tabs[i].OnValueChanged.Set(isOn =>
            {
                if (isOn) Open(tab);
            });
        }
        ListenToDots(true);
        Choose(Tab.Info);
        RankManager.RecvMyGuildTotalRanking(eTotalGuildRankingType.Point, () =>
        {
            if (this) ShowRank();
        });
    }

    /// <summary>Others lead the guild, too, and come and go while the page is open.</summary>
    public void Follow()
    {
        ShowHeader();
        if (_tabs[(int)Tab.Members].IsOn) FollowMembers();
        else if (_tabs[(int)Tab.Info].IsOn && !IsWriting) OnGuildInfoTab();
    }

    public void ShowGuildMemberList() => Choose(Tab.Members);

    public void ShowJoinInviteList()
    {
        Choose(Tab.Members);
        _guildmember_join_invite_tab.SetForced(true);
    }

    /// <summary>False when none was open.</summary>
    public bool CloseToolTips()
    {
        var wasOpen = _guildExpToolTip.IsOpen || _objEliteToolTip.ActiveSelf;
        _guildExpToolTip.Close();
        _objEliteToolTip.SetActive(false);
        return wasOpen;
    }

    public void SetAgitBuyCostValue()
    {
        if (NextHall is { } hall) _agitBuyBtnText.Text = GuildFacts.Priced(RentHall, "\n", hall.RequireCostType, hall.RequireCostValue, _defaultCostColor);
    }

    public void OnClick_GotoAgit()
    {
        if (Global.GameManager.IngameSetting.TblGameMode is { UsableAgit: false }) Global.UIManager.OpenMsgPopup(NotFromHere);
        else if (OwnPlayer.Current is { Battle.IsDeathState: false } && ZoneTravel.CheckLeaving()) GuildManager.RequestJoinGuildAgit();
    }

    public void OnClick_ExitAgit() => Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();

    public void OnClick_BuyAgit()
    {
        if (NextHall is { } hall && !RecordHost.Player.CheckPlayerGoods(hall.RequireCostType, hall.RequireCostValue)) ShopUtility.ShowBuyCostPopup(hall.RequireCostType);
        else Global.UIManager.OpenMsgPopup(RentQuestion, null, () => GuildManager.GuildAgitBuy(isDone =>
        {
            if (!isDone) return;
            Global.UIManager.OpenMsgPopup(Rented);
            if (this && _tabs[(int)Tab.Info].IsOn) OnGuildInfoTab();
        }));
    }

    protected override void OnCreated() => _defaultCostColor = _agitBuyBtnText.Color;

    /// <summary>Also who comes back from the shop sees who wants to join.</summary>
    protected override void OnEnabled() => ListenToDots(true);

    protected override void OnDisabled() => ListenToDots(false);

    /// <summary>The guild beside the tabs.</summary>
    private void ShowHeader()
    {
        var info = Guild.info;
        GuildManager.SetGuildEmblem(_guildEmblem, info.guild_mark);
        _guildName.Text = Markup.Plain(info.guild_name);
        _guildLevel.Text = GuildFacts.GradeOf(info.guild_grade);
        if (GuildFacts.GradeRow(info.guild_point) is { } grade)
        {
            var (earned, needed) = (info.guild_point - grade.GuildPointMin, grade.GuildPointMax - grade.GuildPointMin + 1);
            _guildExp.FillAmount = (float)earned / needed;
            _guildExpText.Text = $"{GuildFacts.Write(earned)} / {GuildFacts.Write(needed)}";
        }
        _guildMasterName.Text = GuildFacts.MasterOf(Guild);
        _guildMemberCount.Text = GuildFacts.CountOf(Guild.guild_member_list.Count, info.guild_agit_grade);
        _guildAvgBattlePower.Text = GuildFacts.PowerOf(Guild);
        _btnGuildExp.OnClick.Set(OnClick_GuildExp);
        ShowTerritory();
    }

    private void ShowTerritory()
    {
        _gotoAgitEnterBtn.Offer(GuildManager.HasAgit() && !IsInTerritory, OnClick_GotoAgit);
        _gotoAgitExitBtn.Offer(GuildManager.HasAgit() && IsInTerritory, OnClick_ExitAgit);
        _agitBuyBtn.Offer(!GuildManager.HasAgit() && GuildManager.IsGuildMaster(), OnClick_BuyAgit);
        SetAgitBuyCostValue();
    }

    private void OnClick_GuildExp()
    {
        if (_guildExpToolTip.IsOpen)
        {
            _guildExpToolTip.Close();
            return;
        }
        _guildExpToolTip.Open();
        foreach (var line in GuildActivitiesToolTip.Array_)
        {
            if (!line.isShowToolTip || !GuildActivities.Map_.TryGetValue(line.ActivitiesType, out var activity)) continue;
            _guildExpToolTip.AddTextContent($"{TextExtension.GetMessageText(line.ActivitiesTypeDesc)} / {TextExtension.GetMessageText(line.OneDayLimitCountDesc, activity.OneDayLimitCount)}"
                + $" / {TextExtension.GetMessageText(line.EarnPointDesc, activity.GuildPoint)}");
        }
    }

    private void Choose(Tab tab) => _tabs[(int)tab].SetForced(true);

    private void Open(Tab tab)
    {
        CloseToolTips();
        for (var i = 0; i < _contents.Length; i++) _contents[i].SetActive(i == (int)tab);
        switch (tab)
        {
            case Tab.Info: OnGuildInfoTab(); break;
            case Tab.Members: OnGuildMemberTab(); break;
            case Tab.Search: OnGuildSearchTab(); break;
            case Tab.Elites: OnEliteTab(); break;
        }
    }
}
