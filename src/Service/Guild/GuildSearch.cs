/*
 * Answers what somebody outside a guild may ask about guilds. Recommend runs as a deed of the
 * player: it stamps his refresh date, orders the guilds that have room, may let one of them invite
 * him, and hands the first ten through Describe. Show fills a fresh GuildTables with info and
 * member list only, so that other lists stay as Create made them.
 */
using DB.game.guild;
using MultiGame;

namespace Service;

/// <summary>What strangers are told of guilds.</summary>
internal static class GuildSearch
{
    private const int MostShown = 10;

    /// <summary>Guilds that take members. Who asks for the first time is noticed, and invited by one of them.</summary>
    public static void Recommend(Player player, Action<eSERVER_ERROR, List<RecommendGuildInfo>> answer) => player.Do(deed =>
    {
        var badge = deed.Mine.Guild.guild_info;
        // Read before the next line stamps the date, else nobody would ever be first. Who is in a
        // guild already gets no invitation here, whatever his date.
        var isFirst = badge.recommend_guild_refresh_date == default && badge.guild_uid == 0;
        badge.recommend_guild_refresh_date = deed.Now;
        // The query is lazy: Host walks it once and Take again after the invitation. Its order
        // also decides who invites, namely the invented guild with Manual joining that was active
        // last.
        var open = deed.Service.Guilds.All.Where(static guild => !guild.IsFull).OrderByDescending(static guild => guild.info.guild_last_date).ThenByDescending(static guild => guild.info.guild_point);
        if (isFirst && InventedGuilds.Host(open) is { } host) GuildAffairs.Invite(deed, host, player.Character);
        return open.Take(MostShown).Select(Describe).ToList();
    }, answer);

    /// <summary>A guild without what concerns its members alone.</summary>
    public static GuildTables Show(GuildTables? guild)
    {
        var shown = GuildTables.Create();
        // An unknown guild gives empty tables rather than null, so callers need no check.
        if (guild == null) return shown;
        shown.info = guild.info.Sent();
        (shown.info.guild_private_notice, shown.info.guild_mineral) = ("", 0);
        shown.guild_member_list = guild.guild_member_list.Sent();
        return shown;
    }

    private static RecommendGuildInfo Describe(GuildTables guild)
    {
        var (info, master) = (guild.info, guild.Master);
        return new RecommendGuildInfo
        {
            guild_uid = info.guild_uid,
            guild_mark = info.guild_mark,
            guild_name = info.guild_name,
            guild_point = info.guild_point,
            guild_grade = info.guild_grade,
            guild_member_count = (short)guild.guild_member_list.Count,
            guild_agit_grade = info.guild_agit_grade,
            guild_last_date = info.guild_last_date,
            guild_activity_state = info.guild_activity_state,
            guild_join_type = info.guild_join_type,
            guild_master_character_uid = master?.character_uid ?? 0,
            guild_master_class_type = master?.class_type ?? eCharacterClassType.None,
            guild_master_character_level = master?.level ?? 0,
            guild_master_character_name = master?.character_name ?? "",
            guild_member_avg_battle_power = guild.AveragePower,
            guild_rank = info.guild_rank,
        };
    }
}
