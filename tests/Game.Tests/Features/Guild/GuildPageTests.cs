/*
 * Opens the guild windows on a test scene and checks that they follow the guild state while they
 * are on screen. Most tests load GuildManager first, open a page, let some frames pass, and then
 * send a change or press something. What is asserted is what the player would see: dots, buttons,
 * popups, scroll positions and chat lines. Where a window asks the server, a Porter or Steward is
 * connected as a local server; it answers at once and, for Steward, notes or changes what the test
 * looks at.
 */
using DB;
using DB.game.guild;
using DB.game.pc.guild;
using Engine.UI;
using Game.Tests.Ui;
using MultiGame;
using OutGame;
using Protocol.Tests.Tables;
using Shared;
using TBL.ContentsTable;
using TBL.GuildTable;
using TBL.MessagePopupTable;
using UIExtension;
using ZozivuVIR;
using EliteRow = TBL.GuildTable.EliteInfo;

namespace Game.Tests.Features.Guild;

public sealed class GuildPageTests : UiHost
{
    [Fact]
    public void Who_was_in_the_shop_still_sees_that_somebody_wants_to_join()
    {
        RecordHost.Player.character.character_uid = 7;
        var guild = GuildTables.Create();
        (guild.info.guild_uid, guild.info.guild_name) = (1, "Night Oil");
        guild.guild_member_list.Add(new t_guild_member { guild_uid = 1, character_uid = 7, character_name = "Ann", guild_authority = eGuildMemberAuthority.Master });
        GuildManager.InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        var page = Manager.OpenUIScene<UIGuildPage>()!;
        // Hiding and restoring comes before the request, so the page must still, or again, listen
        // for guild changes afterwards.
        page.ForceHide();
        page.RestoreFromForceHidden();

        var request = GuildTables.Create();
        request.guild_join_approval_request_list.Add(new t_guild_member { guild_uid = 1, character_uid = 8, character_name = "Cid", eflag = eDirtyFlag.INSERT });
        GuildManager.UpdateGuildTables(request, eGuildUpdateType.JoinRequest);
        Assert.True(page.Transform.Find("Body/Content/Member/Parts/Tabs/TabMembers/Dot")!.Owner.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_becomes_a_deputy_while_he_looks_at_the_members_may_invite_others(bool looksAtRequests)
    {
        RecordHost.Player.character.character_uid = 7;
        var guild = GuildTables.Create();
        guild.info.guild_uid = 1;
        // Ann gets no rank here, which is why the invite button is hidden at first.
        guild.guild_member_list.Add(new t_guild_member { guild_uid = 1, character_uid = 7, character_name = "Ann" });
        GuildManager.InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        var page = Manager.OpenUIScene<UIGuildPage>()!.GetComponentInChildren<UIGuildPage_Member>()!;
        // Both lists share the button at the top, so a new rank has to reach it whichever of them
        // is shown.
        if (looksAtRequests) page.ShowJoinInviteList();
        else page.ShowGuildMemberList();
        var invite = page.Transform.Find("Parts/Members/Top/BtnInvite")!.Owner;
        Assert.False(invite.Active);
        var appointment = GuildTables.Create();
        // The uid is the player's own and the row is flagged UPDATE, so his existing entry changes
        // its rank and no second Ann is added.
        appointment.guild_member_list.Add(new t_guild_member { guild_uid = 1, character_uid = 7, character_name = "Ann", guild_authority = eGuildMemberAuthority.SubMaster, eflag = eDirtyFlag.UPDATE });
        GuildManager.UpdateGuildTables(appointment, eGuildUpdateType.MemberChangeAuthority);
        Assert.True(invite.Active);
    }

    [Fact]
    public void Who_looks_for_a_guild_sees_at_once_that_one_invites_him()
    {
        GuildManager.InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        var page = Manager.OpenUIScene<UIGuildPage>()!;
        Frames(2);
        // No guild tables are loaded, so the player has no guild and the page offers him the ways
        // to get one. The dot sits on the button for finding one.
        var dot = page.Transform.Find("Body/Content/New/Choices/Find/Btn/Dot")!.Owner;
        Assert.False(dot.Active);
        var invitation = GuildInfo.Create();
        invitation.guild_invited_list.Add(new t_guild_invited { guild_uid = 2, eflag = eDirtyFlag.INSERT });
        GuildManager.UpdateGuildInfo(invitation, eGuildUpdateType.InviteRequest);
        Assert.True(dot.Active);
    }

    [Fact]
    public void Whoever_reads_his_invitations_stays_where_he_is_when_another_comes()
    {
        var info = GuildInfo.Create();
        // Thirty rows make the list longer than its view; in a short one a scroll position would
        // mean nothing.
        for (var uid = 1u; uid <= 30; uid++) info.guild_invited_list.Add(new t_guild_invited { guild_uid = uid, guild_name = $"Night Oil {uid}" });
        GuildManager.InitGuildInfo(info, eGuildUpdateType.None);
        var scene = Manager.OpenUIScene<UIGuildPage>()!;
        Frames(2);
        scene.OnOpen_JoinGuild();
        var page = scene.GetComponentInChildren<UIGuildPage_Join>()!;
        page.ShowWaitList();
        Frames(2);
        var list = page.GetComponentInChildren<ScrollView>()!;
        list.VerticalPosition = 0.5f;
        var another = GuildInfo.Create();
        another.guild_invited_list.Add(new t_guild_invited { guild_uid = 31, eflag = eDirtyFlag.INSERT });
        GuildManager.UpdateGuildInfo(another, eGuildUpdateType.InviteRequest);
        Frames(2);
        // The tolerance leaves room for the small shift a thirty-first row can cause, while a jump
        // to either end would still fail.
        Assert.Equal(0.5f, list.VerticalPosition, 0.1f);
    }

    /// <summary>Somebody of a large guild puts on a better sword every minute.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_looks_through_a_list_stays_where_he_is_when_somebody_else_grows(bool looksAtRequests)
    {
        // The player is member 1. Member 20, who grows below, is somebody else, and the guests
        // have uids from 101 to 140 so that no one is in both lists.
        RecordHost.Player.character.character_uid = 1;
        var guild = GuildTables.Create();
        guild.info.guild_uid = 1;
        for (ulong i = 1; i <= 40; i++)
        {
            guild.guild_member_list.Add(new t_guild_member { guild_uid = 1, character_uid = i, character_name = $"Member {i}" });
            guild.guild_join_approval_request_list.Add(new t_guild_member { guild_uid = 1, character_uid = 100 + i, character_name = $"Guest {i}" });
        }
        GuildManager.InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        var page = Manager.OpenUIScene<UIGuildPage>()!.GetComponentInChildren<UIGuildPage_Member>()!;
        Frames(2);
        if (looksAtRequests) page.ShowJoinInviteList();
        else page.ShowGuildMemberList();
        Frames(2);
        var row = page.GetComponentInChildren<UIGuildPage_GuildMemberListSlot>()!;
        // The member list is tried with a row pressed, so that rebuilding it for the change has to
        // cope with a chosen row as well.
        if (!looksAtRequests) page.OnClick_MemberListSlot(row);
        Frames(2);
        var list = row.GetComponentInParent<Engine.UI.ScrollView>()!;
        list.VerticalPosition = 0.3f;
        Frames(2);

        var growth = GuildTables.Create();
        // Only battle_power differs from the loaded row. When the requests are on screen this
        // change concerns the other list, and theirs must not move either.
        growth.guild_member_list.Add(new t_guild_member { guild_uid = 1, character_uid = 20, character_name = "Member 20", battle_power = 900, eflag = eDirtyFlag.UPDATE });
        GuildManager.UpdateGuildTables(growth, eGuildUpdateType.MemberLevelUp);
        Frames(2);
        Assert.Equal(0.3f, list.VerticalPosition, 0.02f);
    }

    [Fact]
    public void Whoever_turns_somebody_away_goes_on_where_he_was_in_the_list()
    {
        RecordHost.Player.character.character_uid = 1;
        var guild = GuildTables.Create();
        guild.info.guild_uid = 1;
        guild.guild_member_list.Add(new t_guild_member { guild_uid = 1, character_uid = 1, character_name = "Ann", guild_authority = eGuildMemberAuthority.Master });
        for (ulong i = 1; i <= 40; i++) guild.guild_join_approval_request_list.Add(new t_guild_member { guild_uid = 1, character_uid = 100 + i, character_name = $"Guest {i}" });
        GuildManager.InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        // The refusal below goes through the game channel, so Porter has to be in place before the
        // button is pressed.
        Finish(Connect());
        var page = Manager.OpenUIScene<UIGuildPage>()!.GetComponentInChildren<UIGuildPage_Member>()!;
        Frames(2);
        page.ShowJoinInviteList();
        Frames(2);
        var rows = page.Owner.GetComponentsInChildren<UIGuildPage_GuildMemberListSlot>();
        var list = rows[0].GetComponentInParent<ScrollView>()!;
        list.VerticalPosition = 0.3f;
        Frames(2);
        // A row from the middle of the list is taken, and the frames after it give the answer time
        // to be merged and the rows time to be laid out anew.
        rows[25].OnClick_RequestDeny();
        Frames(3);
        // Porter sends back one DELETE row, which leaves 39 of the 40 requests.
        Assert.Equal(39, GuildManager.GuildJoinRequestList!.Count);
        Assert.Equal(0.3f, list.VerticalPosition, 0.05f);

        static System.Collections.IEnumerator Connect()
        {
            yield return Global.NetworkDevice.SetGameChannelRoomPrx(new Porter(), localServer: true);
        }
    }

    [Fact]
    public void What_may_be_done_with_the_last_member_in_sight_is_seen_and_stays_there_while_others_come_and_go()
    {
        RecordHost.Player.character.character_uid = 7;
        var guild = GuildTables.Create();
        (guild.info.guild_uid, guild.info.guild_name) = (1, "Night Oil");
        // Uids 7 to 26 give twenty members, of whom only the player, 7, is master; the others are
        // ones he can do something with.
        for (var uid = 7u; uid < 27; uid++)
            guild.guild_member_list.Add(new t_guild_member { guild_uid = 1, character_uid = uid, character_name = $"Ann {uid}", guild_authority = uid == 7 ? eGuildMemberAuthority.Master : eGuildMemberAuthority.None });
        GuildManager.InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        var page = Manager.OpenUIScene<UIGuildPage>()!;
        page.SetTab(3);
        Frames(2);
        var list = page.Transform.Find("Body/Content/Member/Parts/Members/All/List")!.Owner.GetComponent<ScrollView>()!;
        // The last row that is wholly in view is the hard case: a menu that opens beneath it falls
        // outside the view unless the list scrolls.
        var last = list.Content.Owner.GetComponentsInChildren<UIGuildPage_GuildMemberListSlot>().Last(slot => IsSeen(slot.Rect));

        last.OnClick_MemberSlot();
        Frames(2);
        var menu = list.Content.Owner.GetComponentInChildren<UIGuildPage_GuildMemberListMenuSlot>()!;
        Assert.True(IsSeen(menu.Rect));
        // The place is noted in the scene and not within the list, since the content may move as
        // long as the menu stays put for the eye.
        var place = menu.Transform.Position;
        var newcomer = GuildTables.Create();
        // Abe comes before the other Anns by name, so his row goes in above the menu and would
        // push it down if the list did not make up for it.
        newcomer.guild_member_list.Add(new t_guild_member { guild_uid = 1, character_uid = 6, character_name = "Abe", is_online = true, eflag = eDirtyFlag.INSERT });
        GuildManager.UpdateGuildTables(newcomer, eGuildUpdateType.JoinApproval);
        Frames(2);
        Assert.Equal(place.Y, menu.Transform.Position.Y, 0.01f);

        bool IsSeen(Rect part)
        {
            // The part's origin is turned into viewport coordinates, then its lower and upper
            // edges are compared with the view, with one unit of slack. In a view from -300 to
            // 300, a part at -260 that reaches 50 down ends at -310 and is not seen; at -251 it
            // ends at -301 and just is. Width is not looked at.
            var middle = list.Viewport.ToLocal(part.Position);
            return middle.Y + part.Min.Y >= list.Viewport.Min.Y - 1 && middle.Y + part.Max.Y <= list.Viewport.Max.Y + 1;
        }
    }

    [Fact]
    public void Who_is_removed_while_he_is_asked_whether_he_leaves_is_told_so()
    {
        // Message 7 is nothing but a placeholder, so the popup shows whatever text it is given,
        // and the last assertion can read it.
        TextExtension.AddMessage(7, "{0}", "test");
        TextExtension.AddMessage(20020455, "No longer", "test");
        Rows.Set<MessagePopup>("PopUpID=9900000 PopUpType=Type_4 ContentMsgID=7");
        var guild = GuildTables.Create();
        guild.info.guild_uid = 1;
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        GuildLeaving.Ask();
        var question = Scenes.FindComponents<UIMsgPopupSimple>().Single();
        // Empty tables replace the guild while the question is still open, so the answer has to be
        // checked against the state at the time of the click.
        GuildManager.InitGuildTables(GuildTables.Create(), eGuildUpdateType.MemberKickOut);
        Click(question, "Box/Foot/BtnRight");
        // The frames let the question close and the next popup open; Single then fails if both are
        // there or neither.
        Frames(60);
        Assert.Equal("No longer", TextOf(Scenes.FindComponents<UIMsgPopupSimple>().Single(), "Box/Content/Text"));
    }

    [Fact]
    public void The_name_of_a_new_guild_is_refused_once()
    {
        TextExtension.AddMessage(7, "Not allowed", "test");
        Rows.Set<MessagePopup>("PopUpID=5400100 PopUpType=Type_4 ContentMsgID=7");
        GuildManager.InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        var page = Manager.OpenUIScene<UIGuildPage>()!;
        page.OnOpen_GuildCreate(true, 0);
        Frames(2);
        var form = page.GetComponentInChildren<UIGuildPage_Create>()!;
        var name = form.Transform.Find("Form/Who/Texts/Name")!.Owner.GetComponent<InputField>()!;
        name.Activate();
        name.Text = "Lamp Men";
        // The click goes through the pointer and not straight to the button, because it also ends
        // the typing in the active field. If both the end of typing and the button complained
        // about the name, two popups would stand here and Single would fail.
        Hand.Click(Hand.MiddleOf(form, "Form/Foot/BtnFound"));
        Assert.Single(Scenes.FindComponents<UIMsgPopupSimple>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_told_of_an_elite_goes_when_its_row_does_or_is_pressed_again(bool scrolls)
    {
        // Twelve elites with one level each fill the list far enough that scrolling to the middle
        // moves the pressed row.
        Rows.Set<EliteRow>([.. Enumerable.Range(1, 12).Select(static id => $"EliteID={id}")]);
        Rows.Set<EliteLevel>([.. Enumerable.Range(1, 12).Select(static id => $"Index={id} EliteID={id}")]);
        var guild = GuildTables.Create();
        guild.info.guild_uid = 1;
        GuildManager.InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        var page = Manager.OpenUIScene<UIGuildPage>()!.GetComponentInChildren<UIGuildPage_Member>()!;
        page.Transform.Find("Parts/Tabs/TabElites")!.Owner.GetComponent<QXToggle>()!.IsOn = true;
        Frames(2);
        var rows = page.Owner.GetComponentsInChildren<UIGuildEliteListSlot>();
        var box = page.Transform.Find("EliteToolTip")!.Owner;
        Press(0);
        // Pressing another row moves the box to that one and leaves it open; only a second press
        // on the same row closes it.
        Press(1);
        Assert.True(box.Active);
        if (scrolls) rows[0].GetComponentInParent<ScrollView>()!.VerticalPosition = 0.5f;
        else Press(1);
        Frames(2);
        Assert.False(box.Active);

        // Calls the button's handler directly and waits two frames, so that each press has taken
        // effect before the next.
        void Press(int row)
        {
            rows[row].Owner.GetComponentInChildren<Button>()!.OnClick.Invoke();
            Frames(2);
        }
    }

    [Fact]
    public void Who_is_taken_in_while_he_looks_at_the_guild_cannot_take_his_request_back()
    {
        var asked = GuildInfo.Create();
        // The request names guild 1, the same one the window is about to show, and so the button
        // for taking it back is there.
        asked.guild_join_request_list.Add(new t_guild_join_request { guild_uid = 1 });
        GuildManager.InitGuildInfo(asked, eGuildUpdateType.None);
        var guild = GuildTables.Create();
        guild.info.guild_uid = 1;
        var window = Manager.OpenUI<UIGuildInfoPopup>(false)!;
        window.SetGuild(guild);
        var takeBack = window.Transform.Find("Box/Foot/BtnTakeBack")!.Owner;
        Assert.True(takeBack.Active);
        // The window stays open and is not given the guild again; it must notice by itself that
        // the request has become a membership.
        GuildManager.InitGuildTables(guild, eGuildUpdateType.JoinApproval);
        Assert.False(takeBack.Active);
    }

    [Theory]
    [InlineData(9, 0)]
    [InlineData(10, 1)]
    public void Only_who_can_answer_an_invitation_hears_of_it(int level, int lines)
    {
        TextExtension.AddWord(917000068, "{0} invites you", "test");
        // The guild page opens at level 10, so the two cases stand just below and right on the
        // border: level 9 hears nothing, level 10 gets one line.
        Rows.Set<Contents>("ID=15 UIMainClassName=UIGuildPage ContentsLockType=Level ContentsLockValue=10");
        RecordHost.Player.character.level = (short)level;
        GuildManager.InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        var lobby = new OutGame.ClientCallbackOverride_();
        new GuildPushes().HearLobby(lobby, on: true);
        var invitation = GuildInfo.Create();
        invitation.guild_invited_list.Add(new t_guild_invited { guild_uid = 1, guild_name = "Night Oil", eflag = eDirtyFlag.INSERT });
        // The callback is called as the lobby would call it. It exists only after HearLobby has
        // put it there.
        lobby.UpdatePcGuildInfo_Callback__!(eGuildUpdateType.InviteRequest, invitation, default);
        Assert.Equal(lines, Global.ChatManager.MessagesOf(eChatType.System).Count(static line => line.message == "Night Oil invites you"));
        // The invitation is kept at either level; only the chat line depends on whether the page
        // is open to the player.
        Assert.True(GuildManager.IsInvitedGuild(1));
    }

    [Theory]
    [InlineData(0, "mine 7")]
    [InlineData(1, "hall 0, mine 7")]
    public void An_elite_leaves_the_hall_only_for_a_mine_that_there_is(short mineGrade, string asked)
    {
        var guild = GuildTables.Create();
        (guild.info.guild_uid, guild.info.guild_mine_grade) = (1, mineGrade);
        // Elite 7 starts in the first place of the hall, so sending him to the mine would mean
        // taking him out of there.
        guild.guild_agit_elite_position_info.elite_position_list[0] = 7;
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        var steward = new Steward();
        Finish(Connect());
        // The task is started and not awaited; the three frames after it let its calls to the
        // server finish.
        Manager.OpenUI<UIGuildEliteScene_ConfirmPopup>(false)!.SaveMineElite(isAttack: false, 7, static () => { }).LeaveRunning();
        Frames(3);
        // The order counts. With grade 1 the hall place is emptied first, seen as elite 0, and
        // then the mine gets 7; with grade 0 the hall is left alone and only the mine is asked
        // for.
        Assert.Equal(asked, string.Join(", ", steward.Asked));

        System.Collections.IEnumerator Connect()
        {
            yield return Global.NetworkDevice.SetGameChannelRoomPrx(steward, localServer: true);
        }
    }

    /// <summary>The greeting may bring it to its next grade, whose gift comes only with another one.</summary>
    [Fact]
    public void Whoever_greets_an_elite_reads_what_he_has_of_it()
    {
        TextExtension.AddWord(1, "a nod", "test");
        TextExtension.AddWord(2, "a hug", "test");
        Rows.Set<TBL.Buff.BuffInfo>("ID=1 GroupID=1 Desc=1", "ID=2 GroupID=2 Desc=2");
        // Each grade points to its own buff group, so the text tells which grade was read: "a nod"
        // for 1, "a hug" for 2.
        Rows.Set<EliteLevel>("Index=1 EliteID=7 EliteGrade=1 GreetingBuffGroupID=1", "Index=2 EliteID=7 EliteGrade=2 GreetingBuffGroupID=2");
        var guild = GuildTables.Create();
        guild.info.guild_uid = 1;
        guild.guild_elite_list.Add(new t_guild_elite { elite_id = 7, elite_grade = 1 });
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        Finish(Connect());
        // The message appears in a widget of the HUD, which has to be open and set up before the
        // greeting.
        Manager.OpenHUD<UITownHUD>();
        Manager.GetHUD()!.Init();
        Frames(2);
        // Steward raises the elite to grade 2 before he answers. The gift must therefore be looked
        // up from the grade he had when greeted, or "a hug" would show.
        GuildManager.GreetElite(7);
        Frames(4);
        Assert.Equal("a nod", TextOf(Manager.FindChildHUD<UIScreenMessageWidget>(eHUDName.ScreenMessage)!, "Game/Text"));

        static System.Collections.IEnumerator Connect()
        {
            yield return Global.NetworkDevice.SetGameChannelRoomPrx(new Steward(), localServer: true);
        }
    }

    /// <summary>Turns everybody away.</summary>
    private sealed class Porter() : LocalMultiGameServerPrx(null, RecordHost.Player, new(), new())
    {
        public override ValueTask<TwowayResponseObject_GuildJoinReject__> GuildJoinReject(CharacterUid rejectCharacterUid)
        {
            var change = GuildTables.Create();
            // The refused guest comes back as a DELETE row in otherwise empty tables. Porter does
            // not touch the guild state himself, so the list shrinks only when the caller merges
            // this answer.
            change.guild_join_approval_request_list.Add(new t_guild_member { guild_uid = 1, character_uid = rejectCharacterUid, eflag = eDirtyFlag.DELETE });
            return new(new TwowayResponseObject_GuildJoinReject__ { ret__ = eSERVER_ERROR.SUCCESS, out_guild_tables = change });
        }
    }

    /// <summary>Puts the elites wherever one wants them, and lets them learn.</summary>
    private sealed class Steward() : LocalMultiGameServerPrx(null, RecordHost.Player, new(), new())
    {
        /// <summary>
        /// Requests to move elites, in the order they came in, each as the place and the elite's
        /// id.
        /// </summary>
        public List<string> Asked { get; } = [];

        public override ValueTask<TwowayResponseObject_GuildAgitEliteAttendance__> GuildAgitEliteAttendance(int eliteId)
        {
            // Works on the loaded guild itself and on its first elite, whichever id is asked for,
            // so a test has to load one before greeting.
            GuildManager.Tables!.guild_elite_list[0].elite_grade++;
            return new(new TwowayResponseObject_GuildAgitEliteAttendance__ { ret__ = eSERVER_ERROR.SUCCESS });
        }

        public override ValueTask<TwowayResponseObject_GuildAgitEliteChangePosition__> GuildAgitEliteChangePosition(List<GuildElitePositionInfo>? elitePositionInfoList)
        {
            // Only the first place of the list is noted, so the list must not be null or empty.
            Asked.Add($"hall {elitePositionInfoList![0].EliteID}");
            return new(new TwowayResponseObject_GuildAgitEliteChangePosition__ { ret__ = eSERVER_ERROR.SUCCESS, out_guildTables = GuildTables.Create() });
        }

        public override ValueTask<TwowayResponseObject_GuildMineDefenseEliteChangePosition__> GuildMineDefenseEliteChangePosition(List<GuildElitePositionInfo>? elitePositionInfoList)
        {
            Asked.Add($"mine {elitePositionInfoList![0].EliteID}");
            return new(new TwowayResponseObject_GuildMineDefenseEliteChangePosition__ { ret__ = eSERVER_ERROR.SUCCESS, out_guildTables = GuildTables.Create() });
        }
    }
}
