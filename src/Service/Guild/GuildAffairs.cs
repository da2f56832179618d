/*
 * Runs the guild actions of the character in play: founding, asking, inviting, ranks, expelling
 * and quitting. The instance methods run as deeds through player.Do, check with Need, change the
 * tables and hand the result to answer. Membership stands in two places, the guild's member list
 * and the character's guild_info, and Enter and Leave with their callers keep both in step. A
 * pending request or invitation also has a row on either side, written by Request or Invite and
 * removed by Forget. The static methods take the Deed and the character, so GuildLife uses them
 * for people without a player. A guild_uid of 0 means no guild.
 */
using DB.game.guild;
using DB.game.pc.guild;
using MultiGame;
using TBL.GuildTable;

namespace Service;

/// <summary>How the character that a player has in play founds, joins, leads and leaves guilds. The answers carry the own changes.</summary>
internal sealed class GuildAffairs(Player player)
{
    private Character Me => player.Character;

    private GameService Service => player.Service;

    public void Found(int mark, string name, eGuildJoinType joinType, string notice, Action<eSERVER_ERROR, GuildInfo, GuildTables> answer) => player.Do(deed =>
    {
        Need(Me.Guild.guild_info.guild_uid == 0, eSERVER_ERROR.GUILD_CREATE_FAILURE_1_1);
        var wanted = name.Trim();
        // Measured after trimming, so spaces around the name neither count nor are kept.
        Need(wanted.Length <= GuildRules.LongestName && NewName.IsProper(wanted), eSERVER_ERROR.GUILD_CREATE_FAILURE_1_2);
        Need(Service.FindGuild(wanted) == null, eSERVER_ERROR.GUILD_CREATE_FAILURE_1_3);
        Need(EmblemOf(mark) && Enum.IsDefined(joinType));
        // Without a BasicInfo row, founding costs nothing.
        if (BasicInfo.Array_ is [var founding, ..]) deed.Mine.Pay(founding.FoundingCostType, founding.FoundingCostValue);
        var guild = GuildTables.Create();
        // The id, name and mark have to be set before Enter, which copies them into the founder's
        // guild_info through Wear.
        guild.info.guild_uid = deed.NewId();
        (guild.info.guild_name, guild.info.guild_mark, guild.info.guild_join_type, guild.info.guild_public_notice) = (wanted, mark, joinType, Judge(notice));
        guild.info.guild_last_date = deed.Now;
        // Adds no points but works out the grade from them; with an empty grade table it becomes
        // 1.
        guild.Earn(0);
        // The founder goes through the same door as other newcomers, so his requests and
        // invitations elsewhere end here, too.
        Enter(deed, guild, Me, eGuildUpdateType.Create, eGuildMemberAuthority.Master);
        // Has to follow Enter, because it counts the members: before it the count would be 0, now
        // it is 1. No deed.Change is made for a new guild, so nothing else calls this here.
        GuildDeeds.Complete(guild);
        deed.Add(Service.Guilds, guild.info.guild_uid.Value, guild);
        return new Outcome(deed.Mine.GuildChanges.InAnswer(), guild);
    }, (code, founded) => answer(code, founded.Info?.Changes!, founded.Guild?.SentWhole()!));

    /// <summary>Asks a guild; one that takes everybody has a new member at once.</summary>
    public void Ask(GuildUid uid, Action<eSERVER_ERROR, GuildInfo, GuildTables> answer) => player.Do(deed =>
    {
        Need(Me.Guild.guild_info.guild_uid == 0, eSERVER_ERROR.GUILD_JOIN_REQUEST_FAILURE_2_1);
        var guild = Need(Service.Guilds.Find(uid.Value), eSERVER_ERROR.GUILD_JOIN_REQUEST_FAILURE_1_1);
        Need(!guild.IsFull, eSERVER_ERROR.GUILD_JOIN_REQUEST_FAILURE_2_2);
        var mine = deed.Mine.GuildChanges.InAnswer();
        // An invitation from this guild counts as its consent, so an invited character enters even
        // where others must wait for approval.
        if (guild.info.guild_join_type == eGuildJoinType.Auto || mine.Thing.guild_invited_list.Exists(invitation => invitation.guild_uid == uid))
        {
            // Has to come before Enter: Change notes who is a member now, and later sends the
            // changes to those but the whole guild to newcomers. Me is named as the asker and so
            // gets no separate notice.
            deed.Change(guild, eGuildUpdateType.JoinAutoApproval, Me.Uid).InAnswer();
            Enter(deed, guild, Me, eGuildUpdateType.JoinAutoApproval);
            return new Outcome(mine, guild);
        }
        // Asking again while the first request waits is no error; it adds no second row, and the
        // answer carries an empty guild.
        if (mine.Thing.guild_join_request_list.Exists(request => request.guild_uid == uid)) return new Outcome(mine, null);
        Request(deed, guild, Me);
        return new Outcome(mine, null);
    }, (code, asked) => answer(code, asked.Info?.Changes!, asked.Guild?.SentWhole() ?? GuildTables.Create()));

    /// <summary>Takes a request back.</summary>
    public void Withdraw(GuildUid uid, Action<eSERVER_ERROR, GuildInfo, GuildTables> answer) => player.Do(deed =>
    {
        var mine = deed.Mine.GuildChanges.InAnswer();
        Need(mine.Thing.guild_join_request_list.Exists(request => request.guild_uid == uid), eSERVER_ERROR.GUILD_JOIN_APPROVAL_FAILURE_1_1);
        // Clears both sides. If the guild is gone by now, the character's own rows still go.
        Forget(deed, Me, uid, eGuildUpdateType.JoinCancel);
        return mine;
    }, (code, mine) => answer(code, mine, GuildTables.Create()));

    /// <summary>
    /// Joins a guild by its invitation. The guild may have been dissolved or filled since then, so
    /// both are checked again.
    /// </summary>
    public void Accept(GuildUid uid, Action<eSERVER_ERROR, GuildInfo, GuildTables> answer) => player.Do(deed =>
    {
        var mine = deed.Mine.GuildChanges.InAnswer();
        Need(mine.Thing.guild_invited_list.Exists(invitation => invitation.guild_uid == uid), eSERVER_ERROR.GUILD_INVITE_APPROVAL_FAILURE_1_1);
        // A guild that is gone gets the same code as a missing invitation.
        var guild = Need(Service.Guilds.Find(uid.Value), eSERVER_ERROR.GUILD_INVITE_APPROVAL_FAILURE_1_1);
        Need(!guild.IsFull, eSERVER_ERROR.GUILD_JOIN_REQUEST_FAILURE_2_2);
        deed.Change(guild, eGuildUpdateType.InviteApproval, Me.Uid).InAnswer();
        Enter(deed, guild, Me, eGuildUpdateType.InviteApproval);
        return new Outcome(mine, guild);
    }, (code, joined) => answer(code, joined.Info?.Changes!, joined.Guild?.SentWhole()!));

    /// <summary>
    /// Does not ask whether the invitation is still there: if it has ended, Forget finds no row to
    /// remove and the answer is no refusal.
    /// </summary>
    public void Decline(GuildUid uid, Action<eSERVER_ERROR, GuildInfo> answer) => player.Do(deed =>
    {
        var mine = deed.Mine.GuildChanges;
        Forget(deed, Me, uid, eGuildUpdateType.InviteReject);
        return mine;
    }, answer);

    /// <summary>Takes in who has asked. Another officer, or another guild, may have been quicker.</summary>
    public void Approve(CharacterUid uid, Action<eSERVER_ERROR, GuildTables> answer) => player.Do(deed =>
    {
        // Lets the master and his deputies through. It also registers the change before Enter adds
        // the member, so the newcomer is told of the whole guild.
        var guild = deed.MyGuild(eGuildMemberAuthority.SubMaster, eGuildUpdateType.JoinApproval);
        Need(guild.Thing.guild_join_approval_request_list.Exists(request => request.character_uid == uid), eSERVER_ERROR.GUILD_JOIN_APPROVAL_FAILURE_1_1);
        // Enter checks for room and for another guild, and removes the request row, so none of
        // that is done here.
        Enter(deed, guild.Thing, Need(Service.FindPerson(uid)), eGuildUpdateType.JoinApproval);
        return guild;
    }, answer);

    /// <summary>
    /// Shares End with CancelInvitation. Either one clears a request as well as an invitation of
    /// this character; only the kind of update differs.
    /// </summary>
    public void Reject(CharacterUid uid, Action<eSERVER_ERROR, GuildTables> answer) => End(uid, eGuildUpdateType.JoinReject, answer);

    public void CancelInvitation(CharacterUid uid, Action<eSERVER_ERROR, GuildTables> answer) => End(uid, eGuildUpdateType.InviteCancel, answer);

    /// <summary>
    /// Invites a character on behalf of the master or a deputy; null is refused as nobody to
    /// invite. The duplicate check has to be here, because the static Invite makes none.
    /// </summary>
    public void Invite(Character? invited, Action<eSERVER_ERROR, GuildTables> answer) => player.Do(deed =>
    {
        var guild = deed.MyGuild(eGuildMemberAuthority.SubMaster);
        var other = Need(invited, eSERVER_ERROR.GUILD_INVITE_FAILURE_1_1);
        Need(other.Guild.guild_info.guild_uid == 0, eSERVER_ERROR.GUILD_INVITE_FAILURE_1_2);
        Need(!guild.Thing.guild_invite_list.Exists(row => row.character_uid == other.Uid), eSERVER_ERROR.GUILD_INVITE_FAILURE_1_7);
        Need(!guild.Thing.IsFull, eSERVER_ERROR.GUILD_JOIN_APPROVAL_FAILURE_3_1);
        // Who has asked already only waited for this.
        if (guild.Thing.guild_join_approval_request_list.Exists(row => row.character_uid == other.Uid)) Enter(deed, guild.Thing, other, eGuildUpdateType.JoinApproval);
        else Invite(deed, guild.Thing, other);
        return guild;
    }, answer);

    /// <summary>
    /// Only the master gives ranks. The rank None turns a deputy back into a plain member.
    /// </summary>
    public void Appoint(CharacterUid uid, eGuildMemberAuthority rank, Action<eSERVER_ERROR, GuildTables> answer) => player.Do(deed =>
    {
        var guild = deed.MyGuild(eGuildMemberAuthority.Master, eGuildUpdateType.MemberChangeAuthority);
        var member = Need(guild.Thing.Member(uid), eSERVER_ERROR.GUILD_MEMBER_CHANGE_AUTHORITY_FAILURE_2_1);
        // The master cannot change his own rank, which would leave the guild without a master; he
        // hands it over by appointing somebody else.
        Need(Enum.IsDefined(rank) && uid != Me.Uid, eSERVER_ERROR.GUILD_MEMBER_CHANGE_AUTHORITY_FAILURE_1_1);
        // Comes before the limit below, so naming a deputy a deputy again is not refused when all
        // places are taken.
        if (member.guild_authority == rank) return guild;
        if (rank == eGuildMemberAuthority.SubMaster)
            Need(guild.Thing.guild_member_list.Count(static one => one.guild_authority == eGuildMemberAuthority.SubMaster) < guild.Thing.MostDeputies,
                eSERVER_ERROR.GUILD_MEMBER_CHANGE_AUTHORITY_FAILURE_2_9);
        // Only a deputy is handed the guild, and takes the other's place.
        if (rank == eGuildMemberAuthority.Master)
        {
            Need(member.guild_authority == eGuildMemberAuthority.SubMaster, eSERVER_ERROR.GUILD_MEMBER_CHANGE_AUTHORITY_FAILURE_1_1);
            // The two swap places, so there is still one master and the number of deputies stays
            // the same; that is why the limit is not checked here.
            guild.Thing.Member(Me.Uid)!.guild_authority = eGuildMemberAuthority.SubMaster;
        }
        member.guild_authority = rank;
        return guild;
    }, answer);

    public void Expel(CharacterUid uid, Action<eSERVER_ERROR, GuildTables> answer) => player.Do(deed =>
    {
        var guild = deed.MyGuild(eGuildMemberAuthority.SubMaster, eGuildUpdateType.MemberKickOut);
        var member = Need(guild.Thing.Member(uid), eSERVER_ERROR.GUILD_MEMBER_KICK_OUT_FAILURE_2_1);
        // A master may expel deputies and members, a deputy only members. Nobody is above his own
        // rank, so this also stops somebody from expelling himself.
        Need(guild.Thing.Member(Me.Uid)!.guild_authority.IsAbove(member.guild_authority), eSERVER_ERROR.GUILD_MEMBER_KICK_OUT_FAILURE_1_1);
        // MyGuild has already noted the members, so the expelled one is still among those told and
        // receives an empty guild.
        guild.Thing.guild_member_list.Remove(member);
        // Leave does the character's side and needs the removed row to keep what he had earned. A
        // character that cannot be found has no side to change.
        if (Service.FindPerson(uid) is { } expelled) Leave(deed, expelled, member, eGuildUpdateType.MemberKickOut);
        return guild;
    }, answer);

    /// <summary>A master leaves the guild to his oldest deputy, or else to the oldest member. With the last one it is gone.</summary>
    public void Quit(Action<eSERVER_ERROR, GuildInfo, GuildTables> answer) => player.Do(deed =>
    {
        // The rank None lets any member through.
        var guild = deed.MyGuild(eGuildMemberAuthority.None, eGuildUpdateType.MemberQuit).InAnswer().Thing;
        // Taken before the member is removed and then marked as deleted, so that the answer tells
        // what the quitter no longer has.
        var lost = guild.SentWhole();
        lost.MarkAll(eDirtyFlag.DELETE);
        // Kept beyond its removal: Leave stores it, and its rank decides whether an heir is
        // needed.
        var member = guild.Member(Me.Uid)!;
        // Has to precede the count and the choice of an heir, else the guild would never be empty
        // and the quitter could inherit it.
        guild.guild_member_list.Remove(member);
        Leave(deed, Me, member, eGuildUpdateType.MemberQuit);
        if (guild.guild_member_list.Count == 0) Dissolve(deed, guild);
        else if (member.guild_authority == eGuildMemberAuthority.Master) Heir(guild).guild_authority = eGuildMemberAuthority.Master;
        return new Outcome(deed.Mine.GuildChanges.InAnswer(), lost);
    }, (code, left) => answer(code, left.Info?.Changes!, left.Guild!));

    /// <summary>
    /// Runs an edit that the caller brings, once the rank is proven. The edit only has to change
    /// the tables; the notices to members come from MyGuild.
    /// </summary>
    public void Change(eGuildMemberAuthority rank, eGuildUpdateType what, Action<GuildTables> change, Action<eSERVER_ERROR, GuildTables> answer) => player.Do(deed =>
    {
        var guild = deed.MyGuild(rank, what);
        change(guild.Thing);
        return guild;
    }, answer);

    /// <summary>Another emblem, which all members wear from now on.</summary>
    public void ChangeMark(int mark, Action<eSERVER_ERROR, GuildTables> answer) => player.Do(deed =>
    {
        Need(EmblemOf(mark));
        var guild = deed.MyGuild(eGuildMemberAuthority.Master, eGuildUpdateType.MarkChange);
        guild.Thing.info.guild_mark = mark;
        // Each character holds its own copy of the mark in guild_info, so changing the guild alone
        // would leave the old emblem on its members.
        foreach (var member in guild.Thing.guild_member_list)
            if (Service.FindPerson(member.character_uid) is { } character) Wear(deed, character, guild.Thing, eGuildUpdateType.MarkChange);
        return guild;
    }, answer);

    /// <summary>A text that others read; nobody can be told more than fits.</summary>
    public static string Judge(string notice)
    {
        // Found uses this as well, so a bad notice refuses the founding with this code, too.
        Need(notice.Length <= GuildRules.LongestNotice && !NewName.IsBanned(notice), eSERVER_ERROR.GUILD_UPDATE_PUBLIC_NOTICE_FAILURE_1_3);
        return notice;
    }

    /// <summary>
    /// Writes a request on both sides: the character's row in the guild and the guild's card with
    /// the character. The caller must have made sure that the character has no guild and has not
    /// asked this one yet.
    /// </summary>
    public static void Request(Deed deed, GuildTables guild, Character asking)
    {
        var theirs = deed.Of(asking).GuildChangesBy(eGuildUpdateType.Update).Thing;
        // Both limits are checked before either row is written. With a limit of 5, a fifth request
        // passes and a sixth is refused.
        Need(GuildRules.HasRoom(eConstValue.GUILD_MAX_WAIT_COUNT, theirs.guild_join_request_list), eSERVER_ERROR.GUILD_JOIN_REQUEST_FAILURE_2_3);
        Need(GuildRules.HasRoom(eConstValue.GUILD_MAX_WAIT_ACCEPT_COUNT, guild.guild_join_approval_request_list), eSERVER_ERROR.GUILD_JOIN_REQUEST_FAILURE_2_4);
        // The time in this row is what GuildLife counts from, for its answer and for the end of
        // requests that nobody answers.
        deed.Change(guild, eGuildUpdateType.JoinRequest).Thing.guild_join_approval_request_list.Add(RowOf(asking, deed.Now));
        var row = new t_guild_join_request { guild_join_request_date = deed.Now };
        (row.guild_uid, row.guild_mark, row.guild_name, row.guild_grade, row.guild_public_notice, row.guild_agit_grade, row.guild_member_count, row.guild_member_avg_battle_power) = CardOf(guild);
        if (guild.Master is { } master)
            (row.guild_master_character_uid, row.guild_master_class_type, row.guild_master_character_name) = (master.character_uid, master.class_type, master.character_name);
        theirs.guild_join_request_list.Add(row);
    }

    /// <summary>
    /// Writes an invitation on both sides, like Request. Callers check beforehand for another
    /// guild, a duplicate and room among the members.
    /// </summary>
    public static void Invite(Deed deed, GuildTables guild, Character other)
    {
        var theirs = deed.Of(other).GuildChangesBy(eGuildUpdateType.InviteRequest).Thing;
        // A full list on either side gives the same refusal.
        Need(GuildRules.HasRoom(eConstValue.GUILD_MAX_INVITE_COUNT, guild.guild_invite_list) && GuildRules.HasRoom(eConstValue.GUILD_MAX_WAIT_COUNT, theirs.guild_invited_list),
            eSERVER_ERROR.GUILD_INVITE_FAILURE_1_9);
        deed.Change(guild, eGuildUpdateType.Update).Thing.guild_invite_list.Add(RowOf(other, deed.Now));
        // Despite its name, guild_accept_date holds the time of the invitation.
        var row = new t_guild_invited { guild_accept_date = deed.Now };
        (row.guild_uid, row.guild_mark, row.guild_name, row.guild_grade, row.guild_public_notice, row.guild_agit_grade, row.guild_member_count, row.guild_member_avg_battle_power) = CardOf(guild);
        if (guild.Master is { } master)
            (row.guild_master_character_uid, row.guild_master_class_type, row.guild_master_character_name, row.guild_master_character_level) =
                (master.character_uid, master.class_type, master.character_name, master.level);
        theirs.guild_invited_list.Add(row);
    }

    /// <summary>Takes somebody in, and ends what he has with other guilds.</summary>
    public static void Enter(Deed deed, GuildTables guild, Character newcomer, eGuildUpdateType how, eGuildMemberAuthority rank = eGuildMemberAuthority.None)
    {
        // Checked here for all ways in, since time may have passed between a request and its
        // approval and another guild may have been quicker.
        Need(newcomer.Guild.guild_info.guild_uid == 0, eSERVER_ERROR.GUILD_JOIN_APPROVAL_FAILURE_1_2);
        Need(!guild.IsFull, eSERVER_ERROR.GUILD_JOIN_APPROVAL_FAILURE_3_1);
        var hand = deed.Of(newcomer);
        var theirs = hand.GuildChangesBy(how).Thing;
        // The array is needed because Forget removes rows from these very lists. Who has asked
        // guilds 5 and 8, is invited by 8 and 9 and now enters 9 is forgotten once each by 5 and
        // 8; the rows for 9 go below.
        foreach (var other in theirs.guild_join_request_list.Select(static row => row.guild_uid).Concat(theirs.guild_invited_list.Select(static row => row.guild_uid)).Distinct().ToArray())
            if (other != guild.info.guild_uid) Forget(deed, newcomer, other, eGuildUpdateType.JoinCancel);
        theirs.guild_join_request_list.Clear();
        theirs.guild_invited_list.Clear();
        guild.Forget(newcomer.Uid);
        deed.Service.People.Meet(newcomer.Uid, deed.Now);
        var member = RowOf(newcomer, deed.Now);
        member.guild_authority = rank;
        // People without a player count as online on entering, until GuildFellows writes how they
        // are.
        member.is_online = deed.Service.FindPlayer(newcomer.Uid) != null || People.IsOne(newcomer.Uid);
        // A welcome is given once: else leaving and joining would pay.
        if (theirs.guild_info.guild_quit_date == default) member.character_mineral = BasicInfo.Array_.FirstOrDefault()?.InitialMemberMineral ?? 0;
        // Has to follow the welcome, because a row kept from the last guild replaces the mineral
        // set above.
        Recall(deed, member);
        guild.guild_member_list.Add(member);
        Wear(deed, newcomer, guild, how);
        // Founding comes through Enter, so it counts as well.
        hand.Tally(eAchievementType.Guild_CreateOrJoin);
        hand.BeginGuildShop();
    }

    /// <summary>Ends what is between a character and a guild that it does not belong to.</summary>
    public static void Forget(Deed deed, Character character, GuildUid uid, eGuildUpdateType how)
    {
        // Removes requests and invitations alike, but no membership. A guild that no longer exists
        // leaves only the character's side to clear.
        var theirs = deed.Of(character).GuildChangesBy(how).Thing;
        theirs.guild_join_request_list.RemoveAll(row => row.guild_uid == uid);
        theirs.guild_invited_list.RemoveAll(row => row.guild_uid == uid);
        if (deed.Service.Guilds.Find(uid.Value) is not { } guild) return;
        deed.Change(guild, how);
        guild.Forget(character.Uid);
    }

    /// <summary>A character as guilds see it.</summary>
    public static t_guild_member RowOf(Character character, DateTime now) => new()
    {
        character_uid = character.Uid,
        class_type = character.Tables.class_type,
        character_name = character.Name,
        level = character.Tables.character.level,
        battle_power = character.Tables.battlePower.value,
        create_date = now,
        // Whom nobody plays has never been anywhere, but was about a moment ago: he has just joined.
        last_online_date = People.IsOne(character.Uid) ? now : character.Tables.recent_play_zone.update_date,
    };

    /// <summary>
    /// What he has done for his last guild today counts for the next one, too: else leaving and joining would pay again and again. His own lampstone stays his.
    /// </summary>
    private static void Recall(Deed deed, t_guild_member newcomer)
    {
        // No row is kept for who has not left a guild before, nor for people without a player; the
        // newcomer then stays as Enter made him.
        if (deed.Touch(deed.Service.FormerMembers, newcomer.character_uid.Value) is not { } before) return;
        (newcomer.activitie_attendance_date, newcomer.activitie_attendance_elite_level_index) = (before.activitie_attendance_date, before.activitie_attendance_elite_level_index);
        // Who left with 300 starts with 300 here, neither more nor less.
        newcomer.character_mineral = before.character_mineral;
        (newcomer.activitie_update_date_list, newcomer.guild_one_day_activitie_list) = (before.activitie_update_date_list, before.guild_one_day_activitie_list);
        // Used up now; the next Leave adds a new row under the same key.
        deed.Remove(deed.Service.FormerMembers, newcomer.character_uid.Value);
    }

    /// <summary>
    /// The character's side of leaving. The caller has already taken the row out of the guild and
    /// passes it on, so that Recall can restore from it later.
    /// </summary>
    private static void Leave(Deed deed, Character character, t_guild_member member, eGuildUpdateType how)
    {
        if (!People.IsOne(character.Uid)) deed.Add(deed.Service.FormerMembers, character.Uid.Value, member.Sent());
        var theirs = deed.Of(character).GuildChangesBy(how).Thing;
        // Enter gives no welcome once this is set, and GuildLife no longer picks the character as
        // a volunteer.
        theirs.guild_info.guild_quit_date = deed.Now;
        // An empty guild stands for none: it clears the uid, name and mark that the character
        // shows.
        Wear(deed, character, GuildTables.Create(), how);
    }

    /// <summary>The character shows the guild that it belongs to, also to who stands around.</summary>
    private static void Wear(Deed deed, Character character, GuildTables guild, eGuildUpdateType how)
    {
        var badge = deed.Of(character).GuildChangesBy(how).Thing.guild_info;
        (badge.guild_uid, badge.guild_name, badge.guild_mark) = (guild.info.guild_uid, guild.info.guild_name ?? "", guild.info.guild_mark);
        // Put off through deed.Then. Without a player or a field only the friends are told.
        deed.Then(() =>
        {
            deed.Service.FindPlayer(character.Uid)?.Field?.ShowGuild();
            Friendships.TellNews(deed.Service, character);
        });
    }

    /// <summary>
    /// True sorts before false when descending, so deputies come first, then the earliest entry. A
    /// deputy from day 5 goes before a member from day 1, and a deputy from day 3 before both. The
    /// list must not be empty, which Quit checks first.
    /// </summary>
    private static t_guild_member Heir(GuildTables guild) =>
        guild.guild_member_list.OrderByDescending(static member => member.guild_authority == eGuildMemberAuthority.SubMaster).ThenBy(static member => member.create_date).First();

    private void Dissolve(Deed deed, GuildTables guild)
    {
        // Without this, characters would keep requests to and invitations from a guild that is
        // gone. The array is needed because Forget shortens both lists.
        foreach (var uid in guild.guild_join_approval_request_list.Concat(guild.guild_invite_list).Select(static row => row.character_uid).Distinct().ToArray())
            if (Service.FindPerson(uid) is { } other) Forget(deed, other, guild.info.guild_uid, eGuildUpdateType.JoinReject);
        // Comes last, so that Forget can still find the guild in the loop.
        deed.Remove(Service.Guilds, guild.info.guild_uid.Value);
    }

    /// <summary>Ends a request or an invitation from the guild's side.</summary>
    private void End(CharacterUid uid, eGuildUpdateType how, Action<eSERVER_ERROR, GuildTables> answer) => player.Do(deed =>
    {
        var guild = deed.MyGuild(eGuildMemberAuthority.SubMaster, how);
        if (Service.FindPerson(uid) is { } other) Forget(deed, other, guild.Thing.info.guild_uid, how);
        return guild;
    }, answer);

    /// <summary>
    /// A mark packs two keys: the upper 16 bits name the pattern, the lower 16 the colour. 196613
    /// is 3 * 65536 + 5, so pattern 3 and colour 5 must both exist.
    /// </summary>
    private static bool EmblemOf(int mark) => EmblemPattern.Map_.ContainsKey((short)(mark >>> 16)) && PatternColor.Map_.ContainsKey((short)(mark & 0xFFFF));

    /// <summary>What somebody reads of a guild to which he does not belong.</summary>
    private static (GuildUid Uid, int Mark, string Name, short Grade, string Notice, short HallGrade, short Members, int Power) CardOf(GuildTables guild) =>
        (guild.info.guild_uid, guild.info.guild_mark, guild.info.guild_name, guild.info.guild_grade, guild.info.guild_public_notice, guild.info.guild_agit_grade,
            (short)guild.guild_member_list.Count, guild.AveragePower);

    /// <summary>What an answer carries; none of it after a refusal.</summary>
    private readonly record struct Outcome(TouchedSet<GuildInfo>? Info, GuildTables? Guild);
}
