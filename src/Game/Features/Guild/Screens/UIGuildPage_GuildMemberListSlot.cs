/*
 * Draws one row for a member, for somebody who asks to join, or for somebody invited.
 * SetMemberInfo writes rank and time online, while SetRequestJoinInfo and SetInviteInfo go through
 * ShowApplicant, which blanks both. All three end in ShowRequest, which sets marks and buttons.
 * Rows come from a pool, so each path must set every text, callback and button again, or something
 * of the person before would remain. Accepting, denying and cancelling report back through
 * _onRefresh.
 */
using DB;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A member of a guild, or somebody who is to become one.</summary>
public sealed partial class UIGuildPage_GuildMemberListSlot : UIComponent
{
    private const int Master = 53000018, SubMaster = 53000064, Member = 53000065, Online = 53100370, Days = 52000002, Hours = 52000003, Minutes = 52000004;

    [Authored] private PlayerRow _player = null!;
    [Authored] private TextGraphic _isOnline = null!;
    [Authored] private Button _memberBtn = null!;
    [Authored] private SceneObject _join_status = null!;
    [Authored] private SceneObject _invite_status = null!;
    [Authored] private Button _invitecancel_btn = null!;
    [Authored] private Button _requestaccept_btn = null!;
    [Authored] private Button _requestdeny_btn = null!;
    [Authored] private Button _info_btn = null!;
    [Authored] private TextGraphic _memberName = null!;

    /// <summary>
    /// Members may have this listener and applicants may have _onRefresh; each Set method clears
    /// the other one.
    /// </summary>
    private Action<UIGuildPage_GuildMemberListSlot>? _onClickListener;
    private Action? _onRefresh;

    /// <summary>
    /// Uid and name are read from the player row, so they tell of whoever was shown last.
    /// </summary>
    public CharacterUid CharacterUid => _player.Player.Uid;

    public string CharacterName => _player.Player.Name;

    public eGuildMemberAuthority CharacterAuthority { get; private set; }

    /// <summary>
    /// Any rank other than Master and SubMaster gets the name of a plain member.
    /// UIGuildAppointPopup takes its text from here too.
    /// </summary>
    public static string NameOf(eGuildMemberAuthority authority) => TextExtension.GetText(authority switch
    {
        eGuildMemberAuthority.Master => Master,
        eGuildMemberAuthority.SubMaster => SubMaster,
        _ => Member,
    });

    public void SetMemberInfo(
        CharacterUid uid, eGuildMemberAuthority authority, eCharacterClassType classType, string memberName, int memberLevel, int battlePower, bool isOnline,
        DateTime lastOnLineTime, Action<UIGuildPage_GuildMemberListSlot>? onClick)
    {
        (_onClickListener, _onRefresh) = (onClick, null);
        Show(uid, authority, classType, memberName, memberLevel, battlePower, isOnline);
        _player.ShowNote(NameOf(authority));
        // The player's own row stands out by its colour.
        _memberName.Color = uid == RecordHost.Player.character_uid ? Palette.Good : Palette.Text;
        // The last time online matters only for those who are away; it is measured against
        // NetworkDevice.Now.
        _isOnline.Text = isOnline ? TextExtension.GetText(Online) : Ago(NetworkDevice.Now - lastOnLineTime);
        _info_btn.Offer(true, OnClick_MemberInfo);
        // A null status matches neither mark, so both marks and the three request buttons
        // disappear.
        ShowRequest(null, null);
    }

    public void SetRequestJoinInfo(CharacterUid uid, eCharacterClassType classType, string memberName, int memberLevel, int battlePower, Action? onRefresh)
    {
        ShowApplicant(uid, classType, memberName, memberLevel, battlePower, onRefresh);
        // Everybody sees the mark of the request, but only an officer is offered accept and deny.
        ShowRequest(_join_status, GuildManager.IsOfficer());
    }

    public void SetInviteInfo(CharacterUid uid, eCharacterClassType classType, string memberName, int memberLevel, int battlePower, Action? onRefresh)
    {
        ShowApplicant(uid, classType, memberName, memberLevel, battlePower, onRefresh);
        ShowRequest(_invite_status, GuildManager.IsOfficer());
    }

    public void OnClick_MemberSlot() => _onClickListener?.Invoke(this);

    public void OnClick_MemberInfo() => OtherCharacterProfileManager.ShowOtherCharacterProfile(CharacterUid, this);

    /// <summary>
    /// The result is not looked at: the list is refreshed after a failure as well, and so it is
    /// with denying and cancelling below.
    /// </summary>
    public void OnClick_RequestAccept() => GuildManager.GuildJoinApproval(CharacterUid, _ => _onRefresh?.Invoke());

    public void OnClick_RequestDeny() => GuildManager.GuildJoinReject(CharacterUid, _ => _onRefresh?.Invoke());

    public void OnClick_InviteCancel() => GuildManager.GuildInviteCancel(CharacterUid, _ => _onRefresh?.Invoke());

    /// <summary>
    /// Takes the largest unit that reaches 1 and drops the rest: 1 day and 5 hours gives 1 day, 3
    /// hours and 50 minutes gives 3 hours. Below an hour the least is 1, so 20 seconds gives 1
    /// minute, and so does a time that lies ahead of Now.
    /// </summary>
    private static string Ago(TimeSpan away) =>
        away.Days >= 1 ? TextExtension.GetText(Days, away.Days)
        : away.Hours >= 1 ? TextExtension.GetText(Hours, away.Hours)
        : TextExtension.GetText(Minutes, Math.Max(1, away.Minutes));

    private void ShowApplicant(CharacterUid uid, eCharacterClassType classType, string memberName, int memberLevel, int battlePower, Action? onRefresh)
    {
        (_onClickListener, _onRefresh) = (null, onRefresh);
        // Nobody here has a rank yet, and no online state is given, so None and false are passed
        // and the online text is blanked below.
        Show(uid, eGuildMemberAuthority.None, classType, memberName, memberLevel, battlePower, false);
        _player.ShowNote("");
        _memberName.Color = Palette.Text;
        _isOnline.Text = "";
        // SetMemberInfo offers this button again when the row later serves a member.
        _info_btn.Show(false);
    }

    private void Show(CharacterUid uid, eGuildMemberAuthority authority, eCharacterClassType classType, string memberName, int memberLevel, int battlePower, bool isOnline)
    {
        CharacterAuthority = authority;
        _player.Show(new PlayerFacts(uid, memberName, classType, memberLevel) { BattlePower = battlePower, IsOnline = isOnline });
        _memberBtn.OnClick.Set(OnClick_MemberSlot);
    }

    /// <param name="status">The mark of a request or an invitation; none for members.</param>
    private void ShowRequest(SceneObject? status, bool? mayDecide)
    {
        // The status is compared with the two marks themselves, so the caller must pass one of
        // these fields or null. With _join_status and mayDecide true, the join mark, accept and
        // deny are on and cancel is off; with false only the mark stays.
        _join_status.SetActive(status == _join_status);
        _invite_status.SetActive(status == _invite_status);
        // A mayDecide of null counts as no, which is why it is compared with true.
        _requestaccept_btn.Offer(status == _join_status && mayDecide == true, OnClick_RequestAccept);
        _requestdeny_btn.Offer(status == _join_status && mayDecide == true, OnClick_RequestDeny);
        _invitecancel_btn.Offer(status == _invite_status && mayDecide == true, OnClick_InviteCancel);
    }
}
