/*
 * Shows a member's present rank and asks whether to give the new one. SetData fills the texts and
 * binds the buttons; the appoint button leads to OnChangeAuthority, which compares the number of
 * deputies with the limit before it sends the change through GuildManager. The caller's onResult
 * runs only after a change that succeeded, while the popup closes after either answer.
 */
using DB.game.guild;
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Asks before a member gets another rank.</summary>
public sealed partial class UIGuildAppointPopup : UIPopup
{
    private const int LevelAndName = 700600, DeputyNow = 5000130, MemberAgain = 5000140;

    [Authored] private Button _btnExit = null!;
    [Authored] private TextGraphic _title = null!;
    [Authored] private TextGraphic _description = null!;
    [Authored] private Image _characterIcon = null!;
    [Authored] private TextGraphic _curAuthority = null!;
    [Authored] private TextGraphic _userLevelName = null!;
    [Authored] private Button _btnAppoint = null!;
    [Authored] private Button _btnCancel = null!;

    private Action? _onResult;

    public void SetData(t_guild_member memberInfo, eGuildMemberAuthority newAuthority, Action? onResult)
    {
        _onResult = onResult;
        var (uid, authority) = (memberInfo.character_uid, memberInfo.guild_authority);
        // Only two steps down or up from SubMaster have texts of their own; None to SubMaster, for
        // one, takes the last pair.
        var (title, description) = (authority, newAuthority) switch
        {
            (eGuildMemberAuthority.SubMaster, eGuildMemberAuthority.Master) => (53000070, 53000071),
            (eGuildMemberAuthority.SubMaster, eGuildMemberAuthority.None) => (53000067, 53000069),
            _ => (53000066, 53000068),
        };
        (_title.Text, _description.Text) = (TextExtension.GetText(title), TextExtension.GetText(description));
        _btnAppoint.OnClick.Set(() => OnChangeAuthority(uid, authority, newAuthority));
        _btnCancel.OnClick.Set(Close);
        _btnExit.OnClick.Set(Close);
        _curAuthority.Text = UIGuildPage_GuildMemberListSlot.NameOf(authority);
        _characterIcon.ShowSprite(Global.GameManager.IngameSetting.GetClassMarkSprite(memberInfo.class_type, isBig: true));
        _userLevelName.Text = TextExtension.GetText(LevelAndName, memberInfo.level, Markup.Plain(memberInfo.character_name));
    }

    private void OnChangeAuthority(CharacterUid memberUid, eGuildMemberAuthority authority, eGuildMemberAuthority newAuthority)
    {
        // Without guild tables the points count as 0, and without a grade row the limit is 0. With
        // no deputies yet, 0 >= 0 then already refuses the appointment.
        var most = GuildFacts.GradeRow(GuildManager.Tables?.info.guild_point ?? 0)?.SubMasterMax ?? 0;
        if (newAuthority == eGuildMemberAuthority.SubMaster && GuildManager.GetGuildMemberCount(eGuildMemberAuthority.SubMaster) >= most)
        {
            Global.UIManager.OpenMsgPopup((int)eSERVER_ERROR.GUILD_MEMBER_CHANGE_AUTHORITY_FAILURE_2_9);
            Close();
            return;
        }
        GuildManager.ChangeAuthority(memberUid, newAuthority, isDone =>
        {
            if (isDone)
            {
                // Who has handed the guild over sees it in the list.
                if (newAuthority != eGuildMemberAuthority.Master) Global.UIManager.OpenMsgPopup(newAuthority == eGuildMemberAuthority.SubMaster ? DeputyNow : MemberAgain);
                // Runs before the popup closes, and also when the popup is already gone, so the
                // caller must check that it still lives itself.
                _onResult?.Invoke();
            }
            // The answer may come after the popup was destroyed.
            if (this) Close();
        });
    }

    private void Close() => OnClose(false);
}
