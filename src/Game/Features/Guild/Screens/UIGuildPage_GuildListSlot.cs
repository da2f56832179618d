/*
 * Draws one guild as a row of a list, with buttons to join, ask, withdraw or answer an invitation.
 * SetGuildInfo fills the row and makes a GuildApplication for that guild. The buttons are bound
 * once, in OnCreated, and reach the application through its field, so a row that is filled again
 * acts on the guild it shows now. The caller's onRefresh goes to the application and to the popup
 * opened from the row.
 */
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>A guild that one can join, with the buttons that fit what is between it and the player.</summary>
public sealed partial class UIGuildPage_GuildListSlot : UIComponent
{
    [Authored] private UI_DyeImage _emblemImage = null!;
    [Authored] private TextGraphic _guildNameText = null!;
    [Authored] private TextGraphic _guildLevelText = null!;
    [Authored] private TextGraphic _guildMasterNameText = null!;
    [Authored] private TextGraphic _guildAvgBattlePowerText = null!;
    [Authored] private TextGraphic _guildMemberCountText = null!;
    [Authored] private Button _guildInfoBtn = null!;

    /// <summary>Joins a guild that takes everybody.</summary>
    [Authored] private Button _guildOpenJoinBtn = null!;

    /// <summary>Asks a guild that chooses.</summary>
    [Authored] private Button _guildCloseJoinBtn = null!;
    [Authored] private Button _guildJoinCancelBtn = null!;
    [Authored] private Button _guildInviteAcceptBtn = null!;
    [Authored] private Button _guildInviteDenyBtn = null!;
    [Authored] private SceneObject _invitedStatus = null!;
    [Authored] private SceneObject _requestJoinStatus = null!;

    private GuildUid _guildUid;
    /// <summary>
    /// Null until the row is first filled; until then a click on the joining buttons does nothing.
    /// </summary>
    private GuildApplication? _application;
    private Action? _onRefresh;

    public void SetGuildInfo(
        GuildUid guildUid, int guildEmblem, string guildName, int guildLevel, short guildAgitGrade, string guildMasterName, int guildAvgBattlePower, int guildMemberCount,
        eGuildJoinType joinType, Action? onRefresh)
    {
        (_guildUid, _onRefresh, _application) = (guildUid, onRefresh, new GuildApplication(guildUid, guildName, onRefresh));
        GuildManager.SetGuildEmblem(_emblemImage, guildEmblem);
        _guildNameText.Text = Markup.Plain(guildName);
        _guildMasterNameText.Text = Markup.Plain(guildMasterName ?? "");
        _guildLevelText.Text = GuildFacts.GradeOf(guildLevel);
        _guildAvgBattlePowerText.Text = GuildFacts.Write(guildAvgBattlePower);
        _guildMemberCountText.Text = GuildFacts.CountOf(guildMemberCount, guildAgitGrade);
        var isInvited = GuildManager.IsInvitedGuild(guildUid);
        // An invitation goes before a request. If the guild stands in both lists, isInvited is
        // true and both isAsked and isStrange are false, so the player sees accept and deny but no
        // cancel button.
        var isAsked = !isInvited && GuildManager.IsWaitRequestAcceptGuild(guildUid);
        var isStrange = !isInvited && !isAsked;
        // Both join buttons call Join; the join type only picks the one shown. A type other than
        // Auto and Manual shows neither.
        _guildOpenJoinBtn.Show(isStrange && joinType == eGuildJoinType.Auto);
        _guildCloseJoinBtn.Show(isStrange && joinType == eGuildJoinType.Manual);
        _guildJoinCancelBtn.Show(isAsked);
        // The status marks follow the same flags as their buttons and must change together with
        // them, or a row filled again would keep the mark of the guild before.
        _requestJoinStatus.SetActive(isAsked);
        _guildInviteAcceptBtn.Show(isInvited);
        _guildInviteDenyBtn.Show(isInvited);
        _invitedStatus.SetActive(isInvited);
    }

    /// <summary>
    /// The row holds only some facts about the guild, so the whole guild is asked for by its uid.
    /// If that fails, nothing opens.
    /// </summary>
    public void OnClick_GuildInfo() => GuildManager.SearchGuildByGuildUID(_guildUid, (isDone, found) =>
    {
        if (isDone) UIGuildPage_Join.ShowFound(found, _onRefresh);
    });

    protected override void OnCreated()
    {
        _guildInfoBtn.OnClick.Set(OnClick_GuildInfo);
        // The field is read at the click, not at the binding. OnClick.Set with a method of the
        // application itself would tie the button to one guild.
        _guildOpenJoinBtn.OnClick.Set(() => _application?.Join());
        _guildCloseJoinBtn.OnClick.Set(() => _application?.Join());
        _guildJoinCancelBtn.OnClick.Set(() => _application?.Withdraw());
        _guildInviteAcceptBtn.OnClick.Set(() => _application?.Accept());
        _guildInviteDenyBtn.OnClick.Set(() => _application?.Decline());
    }
}
