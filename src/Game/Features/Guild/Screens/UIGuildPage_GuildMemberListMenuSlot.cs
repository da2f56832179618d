/*
 * Offers what the player's rank allows with one member. SetMemberInfo compares the two ranks and
 * offers each button together with its handler. Changes of rank go through Appoint to
 * UIGuildAppointPopup, the other actions to GuildManager, FriendManager or the profile. After a
 * change of rank or a friend request that succeeded, Follow tells the list and draws the menu
 * anew; after a removal the menu is closed instead.
 */
using DB;
using Engine.UI;

namespace Game;

/// <summary>What the player may do with a member; it stands below the member's row.</summary>
public sealed partial class UIGuildPage_GuildMemberListMenuSlot : UIComponent
{
    private const int RemoveQuestion = 5000270, Removed = 5000120;

    [Authored] private Button _membermenu_profile_btn = null!;
    [Authored] private Button _membermenu_master_btn = null!;
    [Authored] private Button _membermenu_submaster_btn = null!;
    [Authored] private Button _membermenu_normalmember_btn = null!;
    [Authored] private Button _membermenu_addfriend_btn = null!;
    [Authored] private Button _membermenu_kickout_btn = null!;
    [Authored] private Button _membermenu_close_btn = null!;

    private Action? _onChangeMemberInfo, _onClose;

    public CharacterUid CharacterUID { get; private set; }

    public string CharacterName { get; private set; } = "";

    /// <summary>
    /// Leaves out the player himself, friends, and anybody with whom a friend request is waiting on
    /// either side.
    /// </summary>
    private bool CanBeFriend => CharacterUID != RecordHost.Player.character_uid
        && !FriendManager.IsFriend(CharacterUID) && !FriendManager.IsFriendRequestWait(CharacterUID) && !FriendManager.IsFriendAcceptWait(CharacterUID);

    public void SetMemberInfo(CharacterUid uid, string characterName, Action? onChangeMemberInfo, Action? onClose)
    {
        (CharacterUID, CharacterName, _onChangeMemberInfo, _onClose) = (uid, characterName, onChangeMemberInfo, onClose);
        // Both ranks are read from GuildManager at each call, so calling this again with the same
        // values is enough to bring the buttons up to date.
        var (mine, theirs) = (GuildManager.GetAuthority(), GuildManager.GetAuthority(uid));
        var isLed = mine == eGuildMemberAuthority.Master && theirs != eGuildMemberAuthority.Master;
        _membermenu_profile_btn.Offer(true, OnClick_Profile);
        // Mastership can be handed only to a deputy. Master against SubMaster offers this button
        // and the one for a normal member; master against None offers only the deputy button of
        // the three.
        _membermenu_master_btn.Offer(isLed && theirs == eGuildMemberAuthority.SubMaster, OnClick_Master);
        _membermenu_submaster_btn.Offer(isLed && theirs == eGuildMemberAuthority.None, OnClick_SubMaster);
        _membermenu_normalmember_btn.Offer(isLed && theirs == eGuildMemberAuthority.SubMaster, OnClick_NormalMember);
        _membermenu_addfriend_btn.Offer(CanBeFriend, OnClick_AddFriend);
        // A master may remove anybody but a master, through isLed. A deputy may remove only plain
        // members: SubMaster against None is true, SubMaster against SubMaster false.
        _membermenu_kickout_btn.Offer(isLed || mine == eGuildMemberAuthority.SubMaster && theirs == eGuildMemberAuthority.None, OnClick_KickOut);
        _membermenu_close_btn.Offer(true, OnClick_Close);
    }

    public void Refresh()
    {
        // Uses the stored values again; only ranks and friendship are looked up anew.
        if (this) SetMemberInfo(CharacterUID, CharacterName, _onChangeMemberInfo, _onClose);
    }

    public void OnClick_Profile() => OtherCharacterProfileManager.ShowOtherCharacterProfile(CharacterUID, this);

    public void OnClick_Master() => Appoint(eGuildMemberAuthority.Master);

    public void OnClick_SubMaster() => Appoint(eGuildMemberAuthority.SubMaster);

    public void OnClick_NormalMember() => Appoint(eGuildMemberAuthority.None);

    public void OnClick_AddFriend() => FriendManager.RequestFriend(CharacterName, isDone =>
    {
        if (isDone) Follow();
    });

    /// <summary>
    /// Nothing is sent until the player confirms the question.
    /// </summary>
    public void OnClick_KickOut() => Global.UIManager.OpenMsgPopup(RemoveQuestion, null, () => GuildManager.KickOutGuildMember(CharacterUID, isDone =>
    {
        if (!isDone) return;
        Global.UIManager.OpenMsgPopup(Removed);
        // The message needs no menu, but the callbacks belong to the list around it, which may be
        // gone by now.
        if (this == null) return;
        _onClose?.Invoke();
        _onChangeMemberInfo?.Invoke();
    }));

    public void OnClick_Close() => _onClose?.Invoke();

    private void Appoint(eGuildMemberAuthority newAuthority)
    {
        // The member is looked up at the click, since the menu may have been drawn earlier.
        // Somebody who has left or has become master meanwhile opens no popup.
        if (GuildManager.GetGuildMemberInfo(CharacterUID) is { guild_authority: not eGuildMemberAuthority.Master } member)
            Global.UIManager.OpenUI<UIGuildAppointPopup>(false)?.SetData(member, newAuthority, Follow);
    }

    private void Follow()
    {
        if (this == null) return;
        _onChangeMemberInfo?.Invoke();
        // Refresh checks once more that the menu lives, as the callback just before may have
        // destroyed it.
        Refresh();
    }
}
