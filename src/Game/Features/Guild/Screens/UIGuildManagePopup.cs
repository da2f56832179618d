/*
 * Edits the guild's emblem, public notice and join type, and sends on saving only what differs.
 * InitializeWidget fills the controls from the guild's present values. The emblem popup hands its
 * choice back through OnSave_Emblem, which changes just the picture and _emblemId. OnClick_Save
 * checks the notice before it starts Save, which sends the requests one after another and then
 * closes the popup.
 */
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>What the master says of the guild to others: its emblem, its notice, and whom it takes.</summary>
public sealed partial class UIGuildManagePopup : UIPopup
{
    [Authored] private UI_DyeImage _emblemImage = null!;
    [Authored] private Button _emblemChangeBtn = null!;
    [Authored] private TextGraphic _guildNameText = null!;
    [Authored] private InputField _publicnoticeText = null!;
    [Authored] private Toggle _jointypeautoToggle = null!;
    [Authored] private Toggle _jointypemanuallToggle = null!;
    [Authored] private Button _saveBtn = null!;
    [Authored] private Button _cancelBtn = null!;
    [Authored] private Button _quitBtn = null!;

    /// <summary>
    /// The emblem chosen here but not yet sent; Save compares it with the guild's guild_mark.
    /// </summary>
    private int _emblemId;

    public Action? OnCloseEvent { get; set; }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        if (GuildManager.Tables?.info is not { } guild) return;
        OnSave_Emblem(guild.guild_mark);
        _guildNameText.Text = Markup.Plain(guild.guild_name);
        // A missing notice becomes an empty text, and Save compares in the same way, so an
        // untouched field sends nothing.
        _publicnoticeText.Text = guild.guild_public_notice ?? "";
        (guild.guild_join_type == eGuildJoinType.Auto ? _jointypeautoToggle : _jointypemanuallToggle).SetForced(true);
        _emblemChangeBtn.OnClick.Set(OnClick_ChangeEmblem);
        _saveBtn.OnClick.Set(OnClick_Save);
        _cancelBtn.OnClick.Set(OnBackButton);
        _quitBtn.OnClick.Set(OnQuitButton);
        _publicnoticeText.CheckWhenWritten(text => GuildFacts.CheckNotice(text));
    }

    public void OnClick_ChangeEmblem()
    {
        if (Global.UIManager.OpenUI<UIGuildEmblemPopup>(false) is { } popup) popup.OnSaveEvent = OnSave_Emblem;
    }

    public void OnSave_Emblem(int newEmblemId)
    {
        _emblemId = newEmblemId;
        GuildManager.SetGuildEmblem(_emblemImage, newEmblemId);
    }

    public void OnClick_Save()
    {
        // A notice that fails the check leaves the popup open with all choices kept. The click
        // does not wait for the requests.
        if (GuildFacts.CheckNotice(_publicnoticeText.Text)) Save().LeaveRunning();
    }

    public void OnBackButton() => OnClose(false);

    public void OnQuitButton() => GuildLeaving.Ask();

    protected override void OnDisabled()
    {
        base.OnDisabled();
        OnCloseEvent?.Invoke();
    }

    /// <summary>Sends what has changed. A request that fails keeps nobody waiting.</summary>
    private async Task Save()
    {
        // The guild may have been lost since the popup was filled; then there is nothing to
        // compare with.
        if (GuildManager.Tables?.info is not { } guild) return;
        var (notice, joinType) = (_publicnoticeText.Text, _jointypeautoToggle.IsOn ? eGuildJoinType.Auto : eGuildJoinType.Manual);
        // Each request waits for the one before it. If only the notice was edited, the emblem and
        // join type steps are skipped and one request goes out.
        if (_emblemId != guild.guild_mark) await GuildManager.GuildInfoEmblemUpdateCoroutine(_emblemId, null);
        if (notice != (guild.guild_public_notice ?? "")) await GuildManager.GuildInfoPublicNoticeUpdateCoroutine(notice, null);
        if (joinType != guild.guild_join_type) await GuildManager.GuildInfoJoinTypeUpdateCoroutine(joinType, null);
        // The player may have closed the popup while the requests were running.
        if (this) OnClose(false);
    }
}
