using DB.game.guild;
using TBL.GuildTable;

namespace Service;

/// <summary>Who fights whom for a mine. Each guild has one fight a day: it attacks, or is attacked, by what its members do first.</summary>
internal static class MineMatches
{
    public static MineWarInfo? Rules => MineWarInfo.Array_.FirstOrDefault();

    public static DateTime Opening(DateTime now) => now.Date + (Rules?.OpenTime ?? default);

    public static bool IsOpen(DateTime now) => Rules is { } rules && now >= Opening(now) && now < Opening(now).AddSeconds(rules.PlayTime);

    /// <summary>The fight of a guild that goes on now: the defender, and the attacker.</summary>
    public static (GuildTables Defender, GuildTables Attacker)? Find(GameService service, GuildTables guild)
    {
        if (!IsOpen(service.Now) || guild.guild_mine_matching is not { end: false } match || match.date != DateOf(service.Now)) return null;
        if (service.Guilds.Find(match.opponent_guild_uid.Value) is { } defender) return (defender, guild);
        return service.Guilds.Find(match.attacker_guild_uid.Value) is { } attacker ? (guild, attacker) : null;
    }

    /// <summary>Finds an opponent for a guild that has not fought today. Guilds without a player are there for everybody, so nothing is noted of them.</summary>
    public static void Draw(Deed deed, GuildTables guild, bool isAttack)
    {
        Need(IsOpen(deed.Now) && !HasFought(guild, deed.Now));
        var others = deed.Service.Guilds.All.Where(other => other != guild).ToArray();
        var opponent = Array.Find(others, other => !IsInvented(other) && other.info.guild_mine_grade > 0 && !HasFought(other, deed.Now) && IsAnybodyThere(deed.Service, other));
        opponent ??= Need(others.Where(IsInvented).OrderBy(other => Math.Abs(other.info.guild_point - guild.info.guild_point)).ThenBy(other => (other.info.guild_uid.Value + (ulong)deed.Now.DayOfYear) % 7).FirstOrDefault());
        Note(deed, guild, opponent, isAttack);
        if (!IsInvented(opponent)) Note(deed, opponent, guild, !isAttack);
    }

    /// <summary>The fight is over for today.</summary>
    public static void Close(Deed deed, GuildTables guild)
    {
        if (IsInvented(guild)) return;
        deed.Change(guild, eGuildUpdateType.MineMatchingUpdate);
        guild.guild_mine_matching.end = true;
    }

    public static bool HasFought(GuildTables guild, DateTime now) => guild.guild_mine_matching?.date == DateOf(now);

    /// <summary>Nobody of its members has a player.</summary>
    public static bool IsInvented(GuildTables guild) => guild.guild_member_list.TrueForAll(static member => People.IsOne(member.character_uid));

    private static void Note(Deed deed, GuildTables guild, GuildTables opponent, bool isAttack)
    {
        deed.Change(guild, eGuildUpdateType.MineMatchingUpdate);
        var match = guild.guild_mine_matching;
        (match.date, match.end) = (DateOf(deed.Now), false);
        (match.opponent_guild_uid, match.attacker_guild_uid) = isAttack ? (opponent.info.guild_uid, (GuildUid)0) : ((GuildUid)0, opponent.info.guild_uid);
    }

    private static bool IsAnybodyThere(GameService service, GuildTables guild) => guild.guild_member_list.Exists(member => service.FindPlayer(member.character_uid) != null);

    private static int DateOf(DateTime now) => now.Year * 10000 + now.Month * 100 + now.Day;
}
