/*
 * Declares the requests for founding, running, joining and leaving guilds, and for their rankings.
 * Joining works from two sides: a player names a guild by GuildUid, and a guild names a player by
 * CharacterUid. Most requests hand back GuildTables; those that touch the player's own tie to a
 * guild, such as GuildCreate and GuildMemberQuit, hand back GuildInfo as well.
 */
using DB.game.guild;
using DB.game.pc.guild;
using DB.guild_ranking;
using Shared;

namespace MultiGame;

/// <summary>Guilds and their members.</summary>
partial interface Server
{
    eSERVER_ERROR GuildCreate(int guild_mark, string guild_name, eGuildJoinType join_type, string public_notice,
        out GuildInfo out_guild_info, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildInfoJoinTypeUpdate(eGuildJoinType join_type, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildInfoMarkUpdate(int guild_mark, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildInfoPrivateNoticeUpdate(string private_notice, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildInfoPublicNoticeUpdate(string public_notice, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildInviteCharacterName(string inviteCharacterName, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildInviteCharacterUid(CharacterUid inviteCharacterUid, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildInviteCancel(CharacterUid inviteCancelCharacterUid, out GuildTables out_guild_tables);
    /// <summary>
    /// The invited player answers here, so the guild is named; GuildJoinApproval is the opposite
    /// case, where the guild answers a player.
    /// </summary>
    eSERVER_ERROR GuildInviteApproval(GuildUid approvalGuildUid, out GuildInfo out_guild_info, out GuildTables out_guild_tables);
    /// <summary>
    /// Hands back GuildInfo alone, since no guild is joined.
    /// </summary>
    eSERVER_ERROR GuildInviteReject(GuildUid rejectGuildUid, out GuildInfo out_guild_info);
    eSERVER_ERROR GuildJoinRequest(GuildUid guild_uid, out GuildInfo out_guild_info, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildJoinCancelRequest(GuildUid guild_uid, out GuildInfo out_guild_info, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildJoinApproval(CharacterUid approvalCharacterUid, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildJoinReject(CharacterUid rejectCharacterUid, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildMemberChangeAuthority(CharacterUid changeCharacterUid, eGuildMemberAuthority changeAuthority,
        out GuildTables out_guild_tables);
    eSERVER_ERROR GuildMemberKickOut(CharacterUid kickOutCharacterUid, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildMemberQuit(out GuildInfo out_guild_info, out GuildTables out_guild_tables);
    eSERVER_ERROR GuildRecommend(out List<RecommendGuildInfo> out_recommend_list);
    /// <summary>
    /// The result has the same type as the answers about the player's own guild, so a caller must
    /// keep the two apart and not overwrite its own with a guild it found.
    /// </summary>
    eSERVER_ERROR GetGuildInfoNameSearchAsync(string guildName, out GuildTables out_guildTables);
    eSERVER_ERROR GetGuildInfoUidSearchAsync(GuildUid guildUid, out GuildTables out_guildTables);
    eSERVER_ERROR GetGuildTotalRanking(eTotalGuildRankingType rankingType, out List<t_guild_total_ranking> outRankingList);
    /// <summary>
    /// Gives a single place as a number, while GetGuildTotalRanking gives the rows of the list for
    /// the same kinds of ranking.
    /// </summary>
    eSERVER_ERROR GetTodayMyGuildTotalRanking(eTotalGuildRankingType rankingType, out int out_today_ranking);
}
