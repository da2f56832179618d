/*
 * Sends the player's guild requests to the server and takes what the replies bring into the guild
 * records. The public methods come in pairs: the plain one starts the request and leaves it
 * running, the Coroutine one returns the task so that a caller can await it. Each Coroutine method
 * hands Send a server call, a step that takes in the reply and a callback. Replies carry guild
 * tables, the character's own guild info or both, and these go through the same UpdateGuildInfo
 * and UpdateGuildTables that the server's pushes use.
 */
using DB.game.guild;
using DB.game.pc.guild;
using MultiGame;
using ZozivuVIR;

namespace Game;

// Each request tells its caller whether it was granted. When the connection fails, it tells nothing.
public static partial class GuildManager
{
    public static void CreateGuild(
        string guildName, string guildNotice, eGuildJoinType joinType, short guildEmblemPatternId, short guildColorPatternId, Action<bool>? onResult) =>
        CreateGuildCoroutine(guildName, guildNotice, joinType, guildEmblemPatternId, guildColorPatternId, onResult).LeaveRunning();

    /// <summary>
    /// The server takes one emblem id, so the mark and the colour are joined by MakeGuildEmblemId
    /// first. Its arguments also stand in another order than here: emblem, name, join type, notice.
    /// A new guild touches both the character's info and the tables, so both are merged.
    /// </summary>
    public static Task CreateGuildCoroutine(
        string guildName, string guildNotice, eGuildJoinType joinType, short guildEmblemPatternId, short guildColorPatternId, Action<bool>? onResult) =>
        Send(server => server.GuildCreate(MakeGuildEmblemId(guildEmblemPatternId, guildColorPatternId), guildName, joinType, guildNotice),
            reply => Merge(reply.out_guild_info, reply.out_guild_tables), onResult);

    /// <summary>Asks for guilds to choose from; a refusal leaves those of before.</summary>
    public static void UpdateRecommendGuildList(Action<bool, List<RecommendGuildInfo>?>? onResult) => UpdateRecommendGuildListCoroutine(onResult).LeaveRunning();

    /// <summary>
    /// The callback gets the list from RecommendGuildInfos once the request is over, not from the
    /// reply. A refusal thus comes as false together with the earlier list, which is null if there
    /// was none or ClearRecommendGuildList dropped it. A reply without a list is kept as an empty
    /// one, so that "none found" stays apart from the null of "not asked yet". ShowRecommended also
    /// renews LastUpdateRecommendTime.
    /// </summary>
    public static Task UpdateRecommendGuildListCoroutine(Action<bool, List<RecommendGuildInfo>?>? onResult) =>
        Send(server => server.GuildRecommend(), reply => ShowRecommended(reply.out_recommend_list ?? []),
            isDone => onResult?.Invoke(isDone, RecommendGuildInfos));

    public static void SearchGuildByName(string guildName, Action<bool, GuildTables?>? onResult) => SearchGuildByNameCoroutine(guildName, onResult).LeaveRunning();

    /// <summary>
    /// The tables found here belong to some guild, not necessarily the player's, so they go to the
    /// callback alone and are not merged into the own records.
    /// </summary>
    public static Task SearchGuildByNameCoroutine(string guildName, Action<bool, GuildTables?>? onResult)
    {
        // Belongs to this one call, so searches that overlap don't mix their results. It stays
        // null when the reply is not taken in, and the callback then gets false with null.
        GuildTables? found = null;
        return Send(server => server.GetGuildInfoNameSearchAsync(guildName), reply => found = reply.out_guildTables, isDone => onResult?.Invoke(isDone, found));
    }

    /// <summary>Asks for a guild; the tables come with true.</summary>
    public static void SearchGuildByGuildUID(GuildUid guildUID, Action<bool, GuildTables?>? onResult) => SearchGuildByGuildUIDCoroutine(guildUID, onResult).LeaveRunning();

    public static Task SearchGuildByGuildUIDCoroutine(GuildUid guildUID, Action<bool, GuildTables?>? onResult)
    {
        GuildTables? found = null;
        return Send(server => server.GetGuildInfoUidSearchAsync(guildUID), reply => found = reply.out_guildTables, isDone => onResult?.Invoke(isDone, found));
    }

    public static void JoinGuild(GuildUid guildUID, Action<bool>? onResult) => JoinGuildCoroutine(guildUID, onResult).LeaveRunning();

    /// <summary>
    /// A request that still waits is listed in the info, where IsWaitRequestAcceptGuild looks for
    /// it, while membership shows in the tables. Both are therefore taken from the reply.
    /// </summary>
    public static Task JoinGuildCoroutine(GuildUid guildUID, Action<bool>? onResult) =>
        Send(server => server.GuildJoinRequest(guildUID), reply => Merge(reply.out_guild_info, reply.out_guild_tables), onResult);

    public static void CancelRequestJoin(GuildUid guildUID, Action<bool>? onResult) => CancelRequestJoinCoroutine(guildUID, onResult).LeaveRunning();

    public static Task CancelRequestJoinCoroutine(GuildUid guildUID, Action<bool>? onResult) =>
        Send(server => server.GuildJoinCancelRequest(guildUID), reply => Merge(reply.out_guild_info, reply.out_guild_tables), onResult);

    public static void KickOutGuildMember(CharacterUid guildMemberUid, Action<bool>? onResult) => KickOutGuildMemberCoroutine(guildMemberUid, onResult).LeaveRunning();

    /// <summary>
    /// Members are listed in the tables only, so the character's own info needs no update.
    /// </summary>
    public static Task KickOutGuildMemberCoroutine(CharacterUid guildMemberUid, Action<bool>? onResult) =>
        Send(server => server.GuildMemberKickOut(guildMemberUid), reply => Merge(reply.out_guild_tables), onResult);

    public static void GuildJoinApproval(CharacterUid guildMemberUid, Action<bool>? onResult) => GuildJoinApprovalCoroutine(guildMemberUid, onResult).LeaveRunning();

    /// <summary>
    /// The applicants and the members are both lists of the tables, so one merge brings the two up
    /// to date together.
    /// </summary>
    public static Task GuildJoinApprovalCoroutine(CharacterUid guildMemberUid, Action<bool>? onResult) =>
        Send(server => server.GuildJoinApproval(guildMemberUid), reply => Merge(reply.out_guild_tables), onResult);

    public static void GuildJoinReject(CharacterUid guildMemberUid, Action<bool>? onResult) => GuildJoinRejectCoroutine(guildMemberUid, onResult).LeaveRunning();

    public static Task GuildJoinRejectCoroutine(CharacterUid guildMemberUid, Action<bool>? onResult) =>
        Send(server => server.GuildJoinReject(guildMemberUid), reply => Merge(reply.out_guild_tables), onResult);

    public static void GuildInviteByUid(CharacterUid guildMemberUid, Action<bool>? onResult) => GuildInviteByUidCoroutine(guildMemberUid, onResult).LeaveRunning();

    public static Task GuildInviteByUidCoroutine(CharacterUid guildMemberUid, Action<bool>? onResult) =>
        Send(server => server.GuildInviteCharacterUid(guildMemberUid), reply => Merge(reply.out_guild_tables), onResult);

    public static void GuildInviteByName(string guildMemberName, Action<bool>? onResult) => GuildInviteByNameCoroutine(guildMemberName, onResult).LeaveRunning();

    public static Task GuildInviteByNameCoroutine(string guildMemberName, Action<bool>? onResult) =>
        Send(server => server.GuildInviteCharacterName(guildMemberName), reply => Merge(reply.out_guild_tables), onResult);

    public static void GuildInviteApproval(GuildUid guildUid, Action<bool>? onResult) => GuildInviteApprovalCoroutine(guildUid, onResult).LeaveRunning();

    /// <summary>
    /// The invitation is listed in the info and the guild itself in the tables, so accepting needs
    /// both.
    /// </summary>
    public static Task GuildInviteApprovalCoroutine(GuildUid guildUid, Action<bool>? onResult) =>
        Send(server => server.GuildInviteApproval(guildUid), reply => Merge(reply.out_guild_info, reply.out_guild_tables), onResult);

    public static void GuildInviteReject(GuildUid guildUid, Action<bool>? onResult) => GuildInviteRejectCoroutine(guildUid, onResult).LeaveRunning();

    /// <summary>
    /// Calls UpdateGuildInfo directly, because this reply brings no tables to merge: the invitation
    /// stood only in the character's info.
    /// </summary>
    public static Task GuildInviteRejectCoroutine(GuildUid guildUid, Action<bool>? onResult) =>
        Send(server => server.GuildInviteReject(guildUid), reply => UpdateGuildInfo(reply.out_guild_info, eGuildUpdateType.None), onResult);

    public static void GuildInviteCancel(CharacterUid inviteCancelCharacterUid, Action<bool>? onResult) => GuildInviteCancelCoroutine(inviteCancelCharacterUid, onResult).LeaveRunning();

    /// <summary>
    /// The guild's side takes its invitation back here, so it is named by the character and the
    /// change is in the tables. GuildInviteReject is the invited player's side, named by the guild.
    /// </summary>
    public static Task GuildInviteCancelCoroutine(CharacterUid inviteCancelCharacterUid, Action<bool>? onResult) =>
        Send(server => server.GuildInviteCancel(inviteCancelCharacterUid), reply => Merge(reply.out_guild_tables), onResult);

    public static void ChangeAuthority(CharacterUid guildMemberUid, eGuildMemberAuthority newAuthority, Action<bool>? onResult) =>
        ChangeAuthorityCoroutine(guildMemberUid, newAuthority, onResult).LeaveRunning();

    public static Task ChangeAuthorityCoroutine(CharacterUid guildMemberUid, eGuildMemberAuthority newAuthority, Action<bool>? onResult) =>
        Send(server => server.GuildMemberChangeAuthority(guildMemberUid, newAuthority), reply => Merge(reply.out_guild_tables), onResult);

    public static void GuildQuit(Action<bool>? onResult) => GuildQuitCoroutine(onResult).LeaveRunning();

    /// <summary>
    /// HasGuild judges by the guild_uid in the tables, where 0 means no guild, so the tables have
    /// to be merged here as well as the info.
    /// </summary>
    public static Task GuildQuitCoroutine(Action<bool>? onResult) =>
        Send(server => server.GuildMemberQuit(), reply => Merge(reply.out_guild_info, reply.out_guild_tables), onResult);

    public static void GuildInfoPublicNoticeUpdate(string newNotice, Action<bool>? onResult) => GuildInfoPublicNoticeUpdateCoroutine(newNotice, onResult).LeaveRunning();

    public static Task GuildInfoPublicNoticeUpdateCoroutine(string newNotice, Action<bool>? onResult) =>
        Send(server => server.GuildInfoPublicNoticeUpdate(newNotice), reply => Merge(reply.out_guild_tables), onResult);

    public static void GuildInfoPrivateNoticeUpdate(string newNotice, Action<bool>? onResult) => GuildInfoPrivateNoticeUpdateCoroutine(newNotice, onResult).LeaveRunning();

    public static Task GuildInfoPrivateNoticeUpdateCoroutine(string newNotice, Action<bool>? onResult) =>
        Send(server => server.GuildInfoPrivateNoticeUpdate(newNotice), reply => Merge(reply.out_guild_tables), onResult);

    public static void GuildInfoJoinTypeUpdate(eGuildJoinType newJoinType, Action<bool>? onResult) => GuildInfoJoinTypeUpdateCoroutine(newJoinType, onResult).LeaveRunning();

    public static Task GuildInfoJoinTypeUpdateCoroutine(eGuildJoinType newJoinType, Action<bool>? onResult) =>
        Send(server => server.GuildInfoJoinTypeUpdate(newJoinType), reply => Merge(reply.out_guild_tables), onResult);

    public static void GuildInfoEmblemUpdate(int newEmblemId, Action<bool>? onResult) => GuildInfoEmblemUpdateCoroutine(newEmblemId, onResult).LeaveRunning();

    /// <summary>
    /// Takes a finished emblem id, such as EmblemPicker.EmblemId gives, whereas CreateGuild takes
    /// the mark and the colour apart.
    /// </summary>
    public static Task GuildInfoEmblemUpdateCoroutine(int newEmblemId, Action<bool>? onResult) =>
        Send(server => server.GuildInfoMarkUpdate(newEmblemId), reply => Merge(reply.out_guild_tables), onResult);

    /// <summary>
    /// For replies that bring both records. The info is updated before the tables; None says that
    /// no particular kind of push caused the change.
    /// </summary>
    private static void Merge(GuildInfo info, GuildTables tables)
    {
        UpdateGuildInfo(info, eGuildUpdateType.None);
        Merge(tables);
    }

    private static void Merge(GuildTables tables) => UpdateGuildTables(tables, eGuildUpdateType.None);

    /// <summary>
    /// The way of every request in this class. The returned task ends after onResult has run, or
    /// without it when the connection failed. It carries no result, so a caller who awaits it
    /// learns the outcome only through onResult. A null merge suits replies from which nothing is
    /// kept.
    /// </summary>
    private static async Task Send<TReply>(Func<ServerPrx, ValueTask<TReply>> request, Action<TReply>? merge, Action<bool>? onResult)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        // Set from within Ask by the failure callback. It keeps a lost connection apart from a
        // refusal, which reaches the caller as false.
        var hasFailed = false;
        var isDone = await Requests.Ask(request, merge, onFailure: () => hasFailed = true);
        // Runs only after Ask is over, so a callback that reads Tables or Info finds the reply
        // already taken in.
        if (!hasFailed) onResult?.Invoke(isDone);
    }
}
