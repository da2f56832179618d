/*
 * Hosts the guild pages and moves the player between them. Without a guild the scene opens on the
 * new guild page; with one it opens on the member page. Founding goes from the emblem page to the
 * form, and the chosen emblem and newOpen are handed along. Guild and goods events are heard from
 * opening to closing, and OnGuildInfoChange changes the page when it no longer fits whether the
 * player has a guild.
 */
using DB;
using Engine.UI;

namespace Game;

/// <summary>Guilds: founds one, finds one, or shows the player's own. One of its five pages is shown at a time.</summary>
public sealed partial class UIGuildPage : UIScene
{
    private const int JoinInviteTab = 1, WaitingTab = 2, MembersTab = 3;

    [Authored] private UIGuildPage_NewGuild _newGuildPage = null!;
    [Authored] private UIGuildPage_Emblem _emblemPage = null!;
    [Authored] private UIGuildPage_Create _createPage = null!;
    [Authored] private UIGuildPage_Join _joinPage = null!;
    [Authored] private UIGuildPage_Member _memberPage = null!;

    /// <summary>The roots of the five pages.</summary>
    [Authored] private SceneObject[] _pageList = [];

    /// <summary>The player's own lampstone, beside its sign.</summary>
    [Authored] private TextGraphic _txtPlayerGoodsValue = null!;
    [Authored] private SceneObject _playerGoods = null!;

    public void OnOpen_NewGuild()
    {
        Show(_newGuildPage);
        _newGuildPage.Init(this);
    }

    public void OnOpen_Member()
    {
        Show(_memberPage);
        _memberPage.Init(this);
    }

    public void OnOpen_JoinGuild()
    {
        Show(_joinPage);
        _joinPage.Init(this);
    }

    /// <summary>
    /// The emblem page passes newOpen on to the form. Stepping back from the form comes here with
    /// false, so the emblem stays chosen and going forward again keeps what was written.
    /// </summary>
    public void OnOpen_GuildEmblem(bool newOpen)
    {
        Show(_emblemPage);
        _emblemPage.Init(this, newOpen);
    }

    public void OnOpen_GuildCreate(bool newOpen, int guildEmblemId)
    {
        Show(_createPage);
        _createPage.Init(this, newOpen, guildEmblemId);
    }

    public void RefreshPlayerGoods()
    {
        // Null when the player is no member of a guild; then the sign is hidden and the value
        // written as 0.
        var member = GuildManager.GetGuildMemberInfo(RecordHost.Player.character_uid);
        _playerGoods.SetActive(member is not null);
        _txtPlayerGoodsValue.Text = GuildFacts.Write(member?.character_mineral ?? 0);
    }

    /// <summary>Who has come into a guild, or lost it, meanwhile finds the page that fits.</summary>
    public void OnGuildInfoChange(object[] args)
    {
        RefreshPlayerGoods();
        // Stands before the checks below, because they only hold back a change of page; the member
        // page is to follow in any case.
        if (IsShown(_memberPage) && GuildManager.HasGuild()) _memberPage.Follow();
        // Who asked himself follows the answer.
        if (OpenState != EUIOpenState.Opened || args is [eGuildUpdateType.None, ..]) return;
        // Equal means that the page fits. Without a guild on the join page, false == false only
        // refreshes its list; with a guild on that page, true == false falls through to
        // OnOpen_Member.
        if (GuildManager.HasGuild() == IsShown(_memberPage))
        {
            if (IsShown(_joinPage)) _joinPage.OnRefresh();
            else if (IsShown(_newGuildPage)) _newGuildPage.Init(this);
        }
        else if (GuildManager.HasGuild()) OnOpen_Member();
        else OnOpen_NewGuild();
    }

    public void RefreshGuildCreateCostValue(object[] args)
    {
        // Only these two pages show a price that depends on the player's goods.
        if (IsShown(_createPage)) _createPage.SetCreatCostValue();
        else if (IsShown(_memberPage)) _memberPage.SetAgitBuyCostValue();
    }

    public override void SetTab(int index)
    {
        base.SetTab(index);
        // The waiting list needs a player without a guild, the other two tabs need one with a
        // guild. A tab that does not fit leaves the page as it is.
        if (index == WaitingTab && !GuildManager.HasGuild())
        {
            OnOpen_JoinGuild();
            _joinPage.ShowWaitList();
        }
        else if (index is MembersTab or JoinInviteTab && GuildManager.HasGuild())
        {
            OnOpen_Member();
            if (index == MembersTab) _memberPage.ShowGuildMemberList();
            else _memberPage.ShowJoinInviteList();
        }
    }

    /// <summary>One step back: what is open on a page, the page before, the screen.</summary>
    public void OnBackButton(bool androidBackButton)
    {
        // The order goes from the innermost step outwards. On the member page the scene closes
        // only when CloseToolTips returns false.
        if (IsShown(_emblemPage) || IsShown(_joinPage)) OnOpen_NewGuild();
        else if (IsShown(_createPage)) OnOpen_GuildEmblem(false);
        else if (!IsShown(_memberPage) || !_memberPage.CloseToolTips()) Global.UIManager.CloseScene(androidBackButton, true);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        // The header's back button counts as no Android back button, hence false.
        Header?.SetSceneBackEvent(() => OnBackButton(false));
        if (GuildManager.HasGuild()) OnOpen_Member();
        else OnOpen_NewGuild();
        RefreshPlayerGoods();
        Listen(true);
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        Listen(false);
    }

    /// <summary>
    /// Show keeps the state of the pages in the active flags of their roots; no field remembers the
    /// current page.
    /// </summary>
    private static bool IsShown(UIComponent page) => page.Owner.ActiveSelf;

    /// <summary>
    /// Registers and takes back through the same lines, so that both lists of events stay alike.
    /// </summary>
    private void Listen(bool on)
    {
        var bus = Global.EventTriggerManager;
        bus.Hear(on, QXEventTriggerType.GuildInfoChange, OnGuildInfoChange);
        bus.Hear(on, QXEventTriggerType.UpdateGoods, RefreshGuildCreateCostValue);
    }

    private void Show(UIComponent shown)
    {
        // A page whose root is not in _pageList would be neither shown nor hidden here, so each
        // new page must be entered there too.
        foreach (var page in _pageList) page.SetActive(page == shown.Owner);
    }
}
