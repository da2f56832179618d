/*
 * Takes the client's guild calls and hands them on, mostly to GuildAffairs, which is made around
 * this session's player and reports its result code to return_action__. Simple changes to a
 * guild's info go through GuildAffairs.Change, with the rank it asks for, the kind of update and
 * the edit itself. Searches and the ranking change nothing here: they look guilds up in the
 * service and answer at once, with SUCCESS even when no guild is found.
 */
using DB.game.guild;
using MultiGame;

namespace Service;

internal sealed partial class FieldSession
{
    /// <summary>
    /// Each access makes a new GuildAffairs, so nothing kept in its own fields would last from one
    /// call to the next.
    /// </summary>
    private GuildAffairs Guilds => new(_player);

    public override void GuildCreate(int guild_mark, string guild_name, eGuildJoinType join_type, string public_notice,
        Delegate_GuildCreate__out__ return_action__, Current current__) =>
        Guilds.Found(guild_mark, guild_name, join_type, public_notice, return_action__.Invoke);

    public override void GuildJoinRequest(GuildUid guild_uid, Delegate_GuildJoinRequest__out__ return_action__, Current current__) =>
        Guilds.Ask(guild_uid, return_action__.Invoke);

    public override void GuildJoinCancelRequest(GuildUid guild_uid, Delegate_GuildJoinCancelRequest__out__ return_action__, Current current__) =>
        Guilds.Withdraw(guild_uid, return_action__.Invoke);

    /// <summary>
    /// Who is invited names the guild, here and when declining, since invitations from several
    /// guilds have to be told apart by something other than the player.
    /// </summary>
    public override void GuildInviteApproval(GuildUid approvalGuildUid, Delegate_GuildInviteApproval__out__ return_action__, Current current__) =>
        Guilds.Accept(approvalGuildUid, return_action__.Invoke);

    public override void GuildInviteReject(GuildUid rejectGuildUid, Delegate_GuildInviteReject__out__ return_action__, Current current__) =>
        Guilds.Decline(rejectGuildUid, return_action__.Invoke);

    public override void GuildMemberQuit(Delegate_GuildMemberQuit__out__ return_action__, Current current__) => Guilds.Quit(return_action__.Invoke);

    /// <summary>
    /// Here the other character is named and no guild is passed, so the guild has to follow from
    /// the player that GuildAffairs was made with. The same goes for rejecting, inviting,
    /// appointing and expelling.
    /// </summary>
    public override void GuildJoinApproval(CharacterUid approvalCharacterUid, Delegate_GuildJoinApproval__out__ return_action__, Current current__) =>
        Guilds.Approve(approvalCharacterUid, return_action__.Invoke);

    public override void GuildJoinReject(CharacterUid rejectCharacterUid, Delegate_GuildJoinReject__out__ return_action__, Current current__) =>
        Guilds.Reject(rejectCharacterUid, return_action__.Invoke);

    /// <summary>
    /// Spaces around a typed name are cut off before the search. Whoever is found goes to the same
    /// Invite as in the call by uid, so rules for invitations need only one place.
    /// </summary>
    public override void GuildInviteCharacterName(string inviteCharacterName, Delegate_GuildInviteCharacterName__out__ return_action__, Current current__) =>
        Guilds.Invite(Service.FindPerson(inviteCharacterName.Trim()), return_action__.Invoke);

    public override void GuildInviteCharacterUid(CharacterUid inviteCharacterUid, Delegate_GuildInviteCharacterUid__out__ return_action__, Current current__) =>
        Guilds.Invite(Service.FindPerson(inviteCharacterUid), return_action__.Invoke);

    public override void GuildInviteCancel(CharacterUid inviteCancelCharacterUid, Delegate_GuildInviteCancel__out__ return_action__, Current current__) =>
        Guilds.CancelInvitation(inviteCancelCharacterUid, return_action__.Invoke);

    public override void GuildMemberChangeAuthority(CharacterUid changeCharacterUid, eGuildMemberAuthority changeAuthority,
        Delegate_GuildMemberChangeAuthority__out__ return_action__, Current current__) =>
        Guilds.Appoint(changeCharacterUid, changeAuthority, return_action__.Invoke);

    public override void GuildMemberKickOut(CharacterUid kickOutCharacterUid, Delegate_GuildMemberKickOut__out__ return_action__, Current current__) =>
        Guilds.Expel(kickOutCharacterUid, return_action__.Invoke);

    public override void GuildInfoJoinTypeUpdate(eGuildJoinType join_type, Delegate_GuildInfoJoinTypeUpdate__out__ return_action__, Current current__) =>
        Guilds.Change(eGuildMemberAuthority.Master, eGuildUpdateType.JoinTypeChange, guild =>
        {
            // An enum that comes from a client can hold a number without a name, so it is checked
            // before it is written into the guild's info.
            Need(Enum.IsDefined(join_type));
            guild.info.guild_join_type = join_type;
        }, return_action__.Invoke);

    /// <summary>
    /// Unlike the join type and the notices, a new mark doesn't go through Change with an edit
    /// given here, but has a method of its own.
    /// </summary>
    public override void GuildInfoMarkUpdate(int guild_mark, Delegate_GuildInfoMarkUpdate__out__ return_action__, Current current__) =>
        Guilds.ChangeMark(guild_mark, return_action__.Invoke);

    /// <summary>
    /// What gets stored is the text that Judge returns, not the text as the client sent it. The
    /// private notice is handled alike.
    /// </summary>
    public override void GuildInfoPublicNoticeUpdate(string public_notice, Delegate_GuildInfoPublicNoticeUpdate__out__ return_action__, Current current__) =>
        Guilds.Change(eGuildMemberAuthority.Master, eGuildUpdateType.PublicNoticeChange, guild => guild.info.guild_public_notice = GuildAffairs.Judge(public_notice), return_action__.Invoke);

    public override void GuildInfoPrivateNoticeUpdate(string private_notice, Delegate_GuildInfoPrivateNoticeUpdate__out__ return_action__, Current current__) =>
        Guilds.Change(eGuildMemberAuthority.Master, eGuildUpdateType.PrivateNoticeChange, guild => guild.info.guild_private_notice = GuildAffairs.Judge(private_notice), return_action__.Invoke);

    public override void GuildRecommend(Delegate_GuildRecommend__out__ return_action__, Current current__) => GuildSearch.Recommend(_player, return_action__.Invoke);

    /// <summary>No guild of that name is a success without a guild.</summary>
    public override void GetGuildInfoNameSearchAsync(string guildName, Delegate_GetGuildInfoNameSearchAsync__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, GuildSearch.Show(Service.FindGuild(guildName.Trim())));

    /// <summary>
    /// The result of Find goes to Show as it is, so an unknown uid is also answered with SUCCESS,
    /// as in the search by name.
    /// </summary>
    public override void GetGuildInfoUidSearchAsync(GuildUid guildUid, Delegate_GetGuildInfoUidSearchAsync__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, GuildSearch.Show(Service.Guilds.Find(guildUid.Value)));

    /// <summary>No place for who has no guild.</summary>
    public override void GetTodayMyGuildTotalRanking(eTotalGuildRankingType rankingType, Delegate_GetTodayMyGuildTotalRanking__out__ return_action__, Current current__)
    {
        var own = Service.Guilds.Find(Me.Guild.guild_info.guild_uid.Value);
        // The place is one more than the number of guilds with a strictly higher value, so equals
        // share a place: among 500, 300, 300 and 100, both guilds with 300 are second and the last
        // is fourth. Without a guild the answer is int.MaxValue, which sorts behind every real
        // place.
        return_action__(eSERVER_ERROR.SUCCESS, own == null ? int.MaxValue : 1 + Service.Guilds.All.Count(guild => ValueOf(guild) > ValueOf(own)));

        // Any ranking type other than Point is ranked by the summed battle power of the members,
        // worked out afresh from the member list at each call.
        int ValueOf(GuildTables guild) => rankingType == eTotalGuildRankingType.Point ? guild.info.guild_point : guild.guild_member_list.Sum(static member => member.battle_power);
    }
}
