using System.Numerics;
using DB.game.guild;
using Engine.UI;
using MultiGame;
using UIExtension;
using ZozivuVIR;

namespace Game;

// Who is in the guild, and who is to come.
public sealed partial class UIGuildPage_Member
{
    private const int MembersOnline = 53100360;

    [Authored] private QXToggle _guildmember_member_tab = null!;
    [Authored] private QXToggle _guildmember_join_invite_tab = null!;
    [Authored] private SceneObject _guildmember_memberlist_contents = null!;
    [Authored] private SceneObject _guildmember_joininvitelist_contents = null!;
    [Authored] private TextGraphic _guildmember_header_memberCount = null!;
    [Authored] private ScrollView _guildmember_list_scrollrect = null!;
    [Authored] private Rect _guildmember_list = null!;

    /// <summary>Stands below the row of whom it is about, else aside.</summary>
    [Authored] private UIGuildPage_GuildMemberListMenuSlot _guildmember_menu_slot = null!;
    [Authored] private ScrollView _joininvite_list_scrollrect = null!;
    [Authored] private Rect _joininvite_list = null!;
    [Authored] private Button _joininvite_invite_btn = null!;
    [Authored] private Button _joininvite_all_invite_cancel_btn = null!;
    [Authored] private Button _joininvite_all_join_accept_btn = null!;
    [Authored] private Button _joininvite_all_join_reject_btn = null!;
    [Authored] private SceneObject _joininvite_empty = null!;

    private static readonly GuildManager.GuildRedDotType[] s_dots = [GuildManager.GuildRedDotType._JOIN_REQUEST, GuildManager.GuildRedDotType._INVATE_REQUEST];

    private delegate ValueTask<TReply> Decision<TReply>(ServerPrx server, CharacterUid uid);

    private bool IsMenuOpen => _guildmember_menu_slot.Owner.ActiveSelf;

    public void OnGuildMemberTab()
    {
        _guildmember_member_tab.OnValueChanged.Set(isOn =>
        {
            if (isOn) OnClick_MemberList();
        });
        _guildmember_join_invite_tab.OnValueChanged.Set(isOn =>
        {
            if (isOn) OnClick_JoinInviteList();
        });
        _guildmember_member_tab.SetForced(true);
    }

    public void OnClick_MemberList()
    {
        _guildmember_memberlist_contents.SetActive(true);
        _guildmember_joininvitelist_contents.SetActive(false);
        CloseMenu();
        UpdateMemberList(true);
    }

    public void UpdateMemberList(bool initScroll)
    {
        // A new rank may have taken the member far away.
        if (ShowMembers() is >= 0 and var place) _guildmember_list_scrollrect.VerticalPosition = Math.Clamp(1 - (place + 1f) / _guildmember_list.ChildCount, 0, 1);
        else if (initScroll) _guildmember_list_scrollrect.VerticalPosition = 1;
    }

    /// <summary>Opens the menu below a row; a second press closes it.</summary>
    public void OnClick_MemberListSlot(UIGuildPage_GuildMemberListSlot slot)
    {
        Host.Current.Pointer.SettleClick();
        var isSame = IsMenuOpen && _guildmember_menu_slot.CharacterUID == slot.CharacterUid;
        CloseMenu();
        if (isSame) return;
        PlaceMenu(slot.Transform.SiblingIndex + 1);
        _guildmember_menu_slot.SetMemberInfo(slot.CharacterUid, slot.CharacterName, () => UpdateMemberList(false), CloseMenu);
        // Below the last row in sight nobody would see it.
        _guildmember_list_scrollrect.Reveal(_guildmember_menu_slot.Rect);
    }

    public void OnClick_JoinInviteList()
    {
        _guildmember_memberlist_contents.SetActive(false);
        _guildmember_joininvitelist_contents.SetActive(true);
        ShowTop();
        using (var rows = new PooledRows<UIGuildPage_GuildMemberListSlot>(_joininvite_list))
        {
            foreach (var one in GuildManager.GuildJoinRequestList ?? [])
                rows.Next().SetRequestJoinInfo(one.character_uid, one.class_type, one.character_name, one.level, one.battle_power, FollowMembers);
            foreach (var one in GuildManager.InviteList ?? [])
                rows.Next().SetInviteInfo(one.character_uid, one.class_type, one.character_name, one.level, one.battle_power, FollowMembers);
            _joininvite_empty.SetActive(rows.Count == 0);
        }
        _joininvite_list_scrollrect.VerticalPosition = 1;
        var isOfficer = GuildManager.IsOfficer();
        _joininvite_all_invite_cancel_btn.Offer(isOfficer, () => AllInviteCancel().LeaveRunning());
        _joininvite_all_join_accept_btn.Offer(isOfficer, () => AllJoinAccept().LeaveRunning());
        _joininvite_all_join_reject_btn.Offer(isOfficer, () => AllJoinReject().LeaveRunning());
    }

    public void OnClick_InvitePopup()
    {
        if (Global.UIManager.OpenUI<UIGuildInvitePopup>(false) is { } popup) popup.OnCloseEvent = () =>
        {
            if (this && Owner.Active && GuildManager.HasGuild()) FollowMembers();
        };
    }

    public Task AllInviteCancel() => Decide(GuildManager.InviteList, static (server, uid) => server.GuildInviteCancel(uid), static reply => reply.out_guild_tables);

    public Task AllJoinAccept() => Decide(GuildManager.GuildJoinRequestList, static (server, uid) => server.GuildJoinApproval(uid), static reply => reply.out_guild_tables);

    public Task AllJoinReject() => Decide(GuildManager.GuildJoinRequestList, static (server, uid) => server.GuildJoinReject(uid), static reply => reply.out_guild_tables);

    public void RefreshIndicate()
    {
        if (this) _tabs[(int)Tab.Members].SetNotify(s_dots.Any(GuildManager.IsRedDot));
    }

    /// <summary>Decides about one after the other. Who cannot be decided about does not keep the others waiting.</summary>
    private async Task Decide<TReply>(List<t_guild_member>? about, Decision<TReply> decision, Func<TReply, GuildTables> take) where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        foreach (var uid in about?.ConvertAll(static one => one.character_uid) ?? [])
        {
            await Requests.Ask(server => decision(server, uid), reply =>
            {
                GuildManager.UpdateGuildTables(take(reply), eGuildUpdateType.None);
                FollowMembers();
            }, quiet: true, refused: reply =>
            {
                Log.Error($"{typeof(TReply).Name} of {uid}: {reply.ret__}");
                return true;
            });
        }
    }

    /// <summary>Somebody has come, gone or changed: what the player reads, or is about to press, stays where it is.</summary>
    private void FollowMembers()
    {
        if (this == null) return;
        if (_guildmember_member_tab.IsOn)
        {
            var menuPlace = _guildmember_menu_slot.Rect.Position;
            if (ShowMembers() >= 0) KeepMenuAt(menuPlace);
            return;
        }
        var place = _joininvite_list_scrollrect.VerticalPosition;
        OnClick_JoinInviteList();
        _joininvite_list_scrollrect.VerticalPosition = place;
    }

    /// <summary>Whoever has come or gone above the open menu's member would push it from under the hand, or out of sight.</summary>
    private void KeepMenuAt(Vector3 place)
    {
        _guildmember_menu_slot.Refresh();
        Canvas.UpdateAll();
        var list = _guildmember_list_scrollrect;
        var way = list.Viewport.ToLocal(place) - list.Viewport.ToLocal(_guildmember_menu_slot.Rect.Position);
        list.Content.AnchoredPosition += new Vector2(0, way.Y);
    }

    /// <summary>Fills the list, and leaves an open menu below its member.</summary>
    /// <returns>The member's place; -1 without a menu.</returns>
    private int ShowMembers()
    {
        var (menuOf, members) = (IsMenuOpen ? _guildmember_menu_slot.CharacterUID : 0, Guild.guild_member_list);
        CloseMenu();
        ShowTop();
        using (var rows = new PooledRows<UIGuildPage_GuildMemberListSlot>(_guildmember_list))
            foreach (var member in members)
                rows.Next().SetMemberInfo(member.character_uid, member.guild_authority, member.class_type, member.character_name, member.level, member.battle_power, member.is_online,
                    member.last_online_date, OnClick_MemberListSlot);
        var place = members.FindIndex(member => menuOf != 0 && member.character_uid == menuOf);
        if (place >= 0) PlaceMenu(place + 1);
        return place;
    }

    /// <summary>Above both lists; the player may have become a deputy.</summary>
    private void ShowTop()
    {
        _guildmember_header_memberCount.Text = TextExtension.GetText(MembersOnline, Guild.guild_member_list.Count(static member => member.is_online), Guild.guild_member_list.Count);
        _joininvite_invite_btn.Offer(GuildManager.IsOfficer(), OnClick_InvitePopup);
    }

    private void PlaceMenu(int place)
    {
        var menu = _guildmember_menu_slot.Transform;
        menu.SetParent(_guildmember_list, false);
        menu.SiblingIndex = place;
        menu.Owner.SetActive(true);
    }

    private void CloseMenu()
    {
        _guildmember_menu_slot.Transform.SetParent(_guildmember_memberlist_contents.Transform, false);
        _guildmember_menu_slot.Owner.SetActive(false);
    }

    private void ListenToDots(bool on)
    {
        foreach (var dot in s_dots) GuildManager.RegRedDotAction(dot, on, RefreshIndicate);
        if (on) RefreshIndicate();
    }
}
