using DB.game.guild;
using TBL.GuildTable;

namespace Service;

/// <summary>The elites of guilds: whom they have won, and how those grow.</summary>
internal static class GuildElites
{
    public static EliteLevel? LevelOf(GuildTables guild, int elite) =>
        guild.guild_elite_list.Find(won => won.elite_id == elite) is { elite_grade: > 0 } won ? LevelOf(elite, won.elite_grade) : null;

    /// <summary>An elite learns something. With its first grade it joins the guild.</summary>
    public static void Teach(GuildTables guild, EliteInfo elite, int experience)
    {
        var learner = guild.guild_elite_list.Find(won => won.elite_id == elite.EliteID);
        if (learner == null) guild.guild_elite_list.Add(learner = new t_guild_elite { guild_uid = guild.info.guild_uid, elite_id = elite.EliteID });
        var most = EliteLevel.Array_.Where(row => row.EliteID == elite.EliteID).Max(static row => (int?)row.ExpMax) ?? 0;
        learner.elite_exp = Math.Min(most, learner.elite_exp + experience);
        while (LevelOf(elite.EliteID, learner.elite_grade + 1) is { } next && learner.elite_exp >= next.ExpMin) learner.elite_grade++;
    }

    /// <summary>Somebody has won an elite long ago.</summary>
    public static void Win(GuildTables guild, EliteInfo elite) => Teach(guild, elite, LevelOf(elite.EliteID, 1)?.ExpMin ?? 0);

    private static EliteLevel? LevelOf(int elite, int grade) => Array.Find(EliteLevel.Array_, row => row.EliteID == elite && row.EliteGrade == grade);
}
