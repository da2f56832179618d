using DB.game.guild;
using TBL.GuildTable;

namespace Service;

/// <summary>
/// What masters without a player do for their guilds, so that a player who joins one has all of it: they rent the hall and open the mine, raise
/// both when the guild can, set its elites on guard, and let the most diligent player help to lead.
/// </summary>
internal static class GuildStewards
{
    /// <summary>What a player has contributed before he becomes a deputy: two or three busy days.</summary>
    private const int Diligence = 100;

    /// <summary>What is to be done next; null when all is well.</summary>
    public static GuildTask? FindTask(GuildTables guild)
    {
        var info = guild.info;
        if (AgitGrade.Map_.GetValueOrDefault((short)(info.guild_agit_grade + 1)) is { } hall && info.guild_grade >= hall.RequireGuildGrade && info.guild_mineral >= hall.RequireGuildMineral)
            return new(eGuildUpdateType.AgitUpgrade, () => (info.guild_agit_grade, info.guild_mineral) = (hall.Grade, info.guild_mineral - hall.RequireGuildMineral));
        if (MineInfo.Map_.GetValueOrDefault((short)(info.guild_mine_grade + 1)) is { } mine && info.guild_agit_grade >= mine.RequireAgitGrade)
            return new(eGuildUpdateType.MineUpgrade, () => info.guild_mine_grade = mine.Grade);
        // From then on he decides who stands where.
        if (guild.guild_member_list.Exists(static member => member.guild_authority == eGuildMemberAuthority.SubMaster && !People.IsOne(member.character_uid))) return null;
        if (guild.guild_member_list.Count(static member => member.guild_authority == eGuildMemberAuthority.SubMaster) < guild.MostDeputies
            && guild.guild_member_list.Where(static member => !People.IsOne(member.character_uid)).MaxBy(static member => member.character_contribution) is { character_contribution: >= Diligence } helper)
            return new(eGuildUpdateType.MemberChangeAuthority, () => helper.guild_authority = eGuildMemberAuthority.SubMaster);
        return FindPost(guild);
    }

    /// <summary>An elite at rest, for a place where nobody stands. The hall comes first, where everybody can greet it.</summary>
    private static GuildTask? FindPost(GuildTables guild)
    {
        var (hall, defence, attack) = (guild.guild_agit_elite_position_info, guild.guild_mine_defense_elite_position_info, guild.guild_mine_attack_elite_position_info);
        if (guild.guild_elite_list.Find(elite => elite.elite_grade > 0 && !Stands(hall, elite) && !Stands(defence, elite) && !Stands(attack, elite)) is not { } idle) return null;
        return Post(hall, AgitGrade.Map_.GetValueOrDefault(guild.info.guild_agit_grade)?.EliteMax ?? 0, eGuildUpdateType.AgitElitePositionUpdate)
            ?? Post(defence, Math.Min((int)guild.info.guild_mine_grade, 1), eGuildUpdateType.MineDefenseElitePositionUpdate)
            ?? Post(attack, Math.Min((int)guild.info.guild_mine_grade, 1), eGuildUpdateType.MineAttackElitePositionUpdate);

        GuildTask? Post(t_guild_elite_position places, int open, eGuildUpdateType what) =>
            Array.FindIndex(places.elite_position_list, static elite => elite <= 0) is >= 0 and var free && free < open
                ? new(what, () => places.elite_position_list[free] = idle.elite_id) : null;

        static bool Stands(t_guild_elite_position places, t_guild_elite elite) => Array.IndexOf(places.elite_position_list, elite.elite_id) >= 0;
    }

    /// <param name="What">What members are told of it.</param>
    internal sealed record GuildTask(eGuildUpdateType What, Action Do);
}
