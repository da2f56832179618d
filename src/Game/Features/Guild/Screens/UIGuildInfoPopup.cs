/*
 * Fills a popup with the public facts of a guild and offers the buttons that fit how the player
 * stands to it. SetGuild keeps the tables and draws them, and SetFunctionOff takes the joining
 * buttons away. ShowChoices works these buttons out from GuildManager, and runs again at each
 * GuildInfoChange heard between opening and closing. The joining buttons act through Application,
 * whose callback closes the popup.
 */
using DB.game.guild;
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>A guild as strangers see it.</summary>
public sealed partial class UIGuildInfoPopup : UIPopup
{
    [Authored] private UI_DyeImage _emblem = null!;
    [Authored] private TextGraphic _guildNameText = null!;
    [Authored] private TextGraphic _guildLevel = null!;
    [Authored] private TextGraphic _guildMasterName = null!;
    [Authored] private TextGraphic _guildMemberCount = null!;
    [Authored] private TextGraphic _guildAvgBattlePower = null!;
    [Authored] private TextGraphic _guildNotice = null!;
    [Authored] private Button _guildMemberInfoBtn = null!;
    [Authored] private Button _openjoinBtn = null!;
    [Authored] private Button _closejoinBtn = null!;
    [Authored] private Button _inviteacceptBtn = null!;
    [Authored] private Button _inviteDenyBtn = null!;
    [Authored] private Button _joinCancelBtn = null!;
    [Authored] private Button _confirmBtn = null!;

    /// <summary>
    /// Null until SetGuild has run. ShowChoices and the member list check for that, but Application
    /// needs it set.
    /// </summary>
    private GuildTables? _guildTable;
    /// <summary>
    /// A field of its own, so that SetFunctionOff works before SetGuild as well as after it: both
    /// end in ShowChoices, which reads it.
    /// </summary>
    private bool _isOnlyShown;

    /// <summary>Runs once when the popup closes.</summary>
    public Action? OnCloseEvent { get; set; }

    /// <summary>
    /// Made anew at each use, so it names the guild shown at that moment. The callback first checks
    /// that the popup still lives, as it may run later.
    /// </summary>
    private GuildApplication Application => new(_guildTable!.info.guild_uid, _guildTable.info.guild_name, () =>
    {
        if (this) OnTapClose();
    });

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _openjoinBtn.OnClick.Set(OnClick_JoinGuild);
        _closejoinBtn.OnClick.Set(OnClick_JoinGuild);
        _inviteDenyBtn.OnClick.Set(OnClick_InviteDeny);
        _inviteacceptBtn.OnClick.Set(OnClick_InviteAccept);
        _joinCancelBtn.OnClick.Set(OnClick_CancelJoinGuild);
        _confirmBtn.OnClick.Set(OnTapClose);
        _guildMemberInfoBtn.OnClick.Set(OnClick_GuildMemberInfo);
    }

    public void SetGuild(GuildTables guildTable)
    {
        _guildTable = guildTable;
        var info = guildTable.info;
        GuildManager.SetGuildEmblem(_emblem, info.guild_mark);
        _guildNameText.Text = Markup.Plain(info.guild_name);
        _guildLevel.Text = GuildFacts.GradeOf(info.guild_grade);
        _guildMasterName.Text = GuildFacts.MasterOf(guildTable);
        _guildMemberCount.Text = GuildFacts.CountOf(info.guild_member_count, info.guild_agit_grade);
        // PowerOf is asked only when there is at least one member; a missing or empty list leaves
        // the text blank.
        _guildAvgBattlePower.Text = guildTable.guild_member_list is { Count: > 0 } ? GuildFacts.PowerOf(guildTable) : "";
        _guildNotice.Text = Markup.Plain(info.guild_public_notice ?? "");
        ShowChoices();
    }

    /// <summary>Only shows the guild.</summary>
    public void SetFunctionOff()
    {
        _isOnlyShown = true;
        ShowChoices();
    }

    public void OnClick_GuildMemberInfo()
    {
        if (_guildTable is not null) Global.UIManager.OpenUI<UIGuildMemberListPopup>(false)?.SetGuildMemberListInfo(_guildTable);
    }

    public void OnClick_JoinGuild() => Application.Join();

    public void OnClick_CancelJoinGuild() => Application.Withdraw();

    public void OnClick_InviteAccept() => Application.Accept();

    public void OnClick_InviteDeny() => Application.Decline();

    public void OnTapClose() => OnClose(false);

    public void OnBackButton() => OnTapClose();

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.GuildInfoChange, OnGuildInfoChange);
    }

    protected override void OnCloseComplete()
    {
        // Takes back what OnOpenComplete registered; event and handler must stay the same in both
        // places, or the closed popup would go on hearing.
        Global.EventTriggerManager.Hear(false, QXEventTriggerType.GuildInfoChange, OnGuildInfoChange);
        base.OnCloseComplete();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        var told = OnCloseEvent;
        // Cleared before the call, so a handler that disables the popup again, or a later
        // disabling, does not run it twice.
        OnCloseEvent = null;
        told?.Invoke();
    }

    /// <summary>The guild may answer while the player looks at it.</summary>
    private void OnGuildInfoChange(object[] args) => ShowChoices();

    private void ShowChoices()
    {
        if (_guildTable is not { info: var info }) return;
        // A player who has a guild gets none of the five buttons, just as when the guild is only
        // shown.
        var isFree = !_isOnlyShown && !GuildManager.HasGuild();
        var isInvited = isFree && GuildManager.IsInvitedGuild(info.guild_uid);
        // An invitation goes before a request. If the guild is in both lists, isInvited is true
        // while isAsked and mayJoin are false, so only accept and deny are shown.
        var isAsked = isFree && !isInvited && GuildManager.IsWaitRequestAcceptGuild(info.guild_uid);
        var mayJoin = isFree && !isInvited && !isAsked;
        _inviteacceptBtn.Show(isInvited);
        _inviteDenyBtn.Show(isInvited);
        _joinCancelBtn.Show(isAsked);
        // Both join buttons have the same handler; the guild's join type only decides which of
        // them is seen.
        _openjoinBtn.Show(mayJoin && info.guild_join_type == eGuildJoinType.Auto);
        _closejoinBtn.Show(mayJoin && info.guild_join_type == eGuildJoinType.Manual);
    }
}
