/*
 * Takes a typed name, looks for it among the join requests and the invitations already there, and
 * only then sends an invitation through GuildManager. After a failure the popup stays open with
 * the name in it; success empties the field and closes. OnCloseEvent runs each time the popup is
 * disabled.
 */
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>Invites somebody into the guild by name.</summary>
public sealed partial class UIGuildInvitePopup : UIPopup
{
    private const int HasAsked = 5000560, Invited = 917000903;

    [Authored] private InputField _userNameInput = null!;
    [Authored] private Button _inviteBtn = null!;
    [Authored] private Button _exitBtn = null!;

    public Action? OnCloseEvent { get; set; }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _userNameInput.Text = "";
        _userNameInput.OnSubmit.Set(_ => OnClick_Invite());
        _inviteBtn.OnClick.Set(OnClick_Invite);
        _exitBtn.OnClick.Set(OnBackButton);
    }

    public void OnClick_Invite()
    {
        var name = _userNameInput.Text.Trim();
        if (name.Length == 0) return;
        // The name must match exactly, apart from the spaces trimmed above. A list that is null
        // counts as holding no match, so the invitation is sent.
        if (GuildManager.GuildJoinRequestList?.Exists(request => request.character_name == name) == true) Global.UIManager.OpenMsgPopup(HasAsked);
        else if (GuildManager.InviteList?.Exists(invited => invited.character_name == name) == true) Global.UIManager.OpenMsgPopup((int)eSERVER_ERROR.GUILD_INVITE_FAILURE_1_7);
        else GuildManager.GuildInviteByName(name, isDone =>
        {
            if (!isDone) return;
            Global.UIManager.OpenMsgPopup(Invited, null, null, Markup.Plain(name));
            // The message above needs no popup, but the field and the closing do, and the popup
            // may be gone by now.
            if (this == null) return;
            _userNameInput.Text = "";
            OnClose(false);
        });
    }

    public void OnBackButton() => OnClose(true);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _userNameInput.Activate();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        OnCloseEvent?.Invoke();
    }
}
