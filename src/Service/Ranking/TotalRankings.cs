/*
 * Keeps one CountedRanking per ContentsType in service.Rankings and hands out its rows for players
 * or guilds. Of and OfGuilds go through Find, which calls Settle first, so reading can set off the
 * day's count. Count then takes the seven kinds in one deed: each is ordered and compared with the
 * last count by Rank, stored in its record and, except on its first count, paid through Pay.
 * NoteBoss keeps the tally that BossesOf reads for played characters.
 */
using DB.game.guild;
using DB.game.ranking;
using DB.guild_ranking;
using TBL.Ranking;
using TBL.RewardTable;

namespace Service;

/// <summary>
/// The rankings of all. They are counted when the first one asks on a new day, say how everybody stood the day before, and pay by mail, once.
/// People whom nobody plays stand in them and are not paid.
/// </summary>
internal static class TotalRankings
{
    /// <summary>
    /// The length of a list: DailyLimitCount of the first BaseValue row when it is above zero,
    /// otherwise 100, also for an empty table. Count also turns duel places into values with it.
    /// </summary>
    private static int Shown => BaseValue.Array_ is [{ DailyLimitCount: > 0 and var count }, ..] ? count : 100;

    /// <summary>Both days that are known, each from its first on.</summary>
    public static List<t_total_ranking> Of(GameService service, ContentsType kind) => Find(service, kind)?.players ?? [];

    /// <inheritdoc cref="Of"/>
    public static List<t_guild_total_ranking> OfGuilds(GameService service, ContentsType kind) => Find(service, kind)?.guilds ?? [];

    /// <summary>Counts what is not counted yet today.</summary>
    public static void Settle(GameService service)
    {
        var day = RankingDay.KeyOf(service.Now.AddDays(-1));
        // Battle power stands for all kinds here, because Count writes them together. A missing
        // record yields null, which equals no day and so starts the first count.
        if (service.Rankings.Find((ulong)ContentsType.BattlePower_DailyRank)?.day != day) service.Do(deed => Count(deed, day));
    }

    /// <summary>The character had its part in a boss's end.</summary>
    public static void NoteBoss(Deed deed, CharacterUid who)
    {
        var (all, id) = (deed.Service.Bosses, who.Value);
        // The first boss finds no tally, so one is added at 0 and the shared increment makes it 1;
        // the second finds that tally and makes it 2.
        if (deed.Touch(all, id) is not { } felled) deed.Add(all, id, felled = new FelledBosses { character_uid = who });
        felled.count++;
    }

    private static CountedRanking? Find(GameService service, ContentsType kind)
    {
        Settle(service);
        return service.Rankings.Find((ulong)kind);
    }

    private static void Count(Deed deed, int day)
    {
        // The day before only dates the opening rows of a kind that has no record yet.
        var (service, dayBefore) = (deed.Service, RankingDay.KeyOf(deed.Now.AddDays(-2)));
        // Of the season that ran yesterday: on its first day the next one has none yet.
        var kills = HonorLadder.Rank(service, deed.Now.Date.AddTicks(-1)).ToDictionary(static row => row.character_uid, static row => row.kill_count);
        // Rank sorts by the highest value, so places are turned round: with 100 shown, place 1
        // becomes 100, place 100 becomes 1 and place 101 becomes 0, which Rank leaves out. Whoever
        // is not on the ladder gets 0 as well.
        var places = DuelLadder.Rank(service, deed.Now).ToDictionary(static row => row.character_uid, row => Math.Max(0, Shown + 1 - row.rank));
        CountPlayers(ContentsType.PvpCrimsonBattle_DailyRank, eMailType.PvpCrimson_DailyRank, one => places.GetValueOrDefault(one.Uid));
        CountPlayers(ContentsType.BattlePower_DailyRank, eMailType.BattlePower_DailyRank, static one => one.Tables.battlePower.value);
        // The cast cuts the fraction, so averages of 512.2 and 512.9 tie and the lower id stands
        // first.
        CountPlayers(ContentsType.ItemLevel_DailyRank, eMailType.ItemLevel_DailyRank, static one => (int)SharedProcess.CalculateAvgEquipItemLevel(one.Tables.equipment));
        CountPlayers(ContentsType.BossKills_DailyRank, eMailType.BossKills_DailyRank, one => BossesOf(service, one));
        CountPlayers(ContentsType.PVPKillCount_DailyRank, eMailType.PVPKillCount_DailyRank, one => kills.GetValueOrDefault(one.Uid));
        CountGuilds(ContentsType.GuildPoint_DailyRank, eMailType.GuildPoint_DailyRank, static guild => guild.info.guild_point);
        // A member who cannot be found adds 0 to the guild's sum.
        CountGuilds(ContentsType.GuildBattlePower_DailyRank, eMailType.GuildBattlePower_DailyRank,
            guild => guild.guild_member_list.Sum(member => service.FindPerson(member.character_uid)?.Tables.battlePower.value ?? 0));

        void CountPlayers(ContentsType kind, eMailType mail, Func<Character, int> value)
        {
            var counted = BookOf(deed, kind, out var isFirst);
            // A new record opens with a list for the day before, made from service.People alone.
            // Played characters are missing from it, so they enter the first real list without an
            // earlier place.
            if (isFirst) (counted.players, counted.day) = (Unmoved(RankOf(service.People.All, [], dayBefore)), dayBefore);
            // The new rows must be ranked while the last ones are still stored, as these supply
            // before_rank. The right side of the next assignment is complete before either field
            // changes, so counted.day there still means the last count; rows older than that drop
            // out, which leaves two days.
            var rows = RankOf(service.Accounts.Characters.Concat(service.People.All), counted.players, day);
            (counted.players, counted.day) = ([.. rows, .. counted.players.Where(row => row.date == counted.day)], day);
            // The first count fills the lists but pays nobody.
            if (isFirst) return;
            foreach (var row in rows) Pay(deed, kind, mail, row.rank, [row.character_uid]);

            List<t_total_ranking> RankOf(IEnumerable<Character> all, List<t_total_ranking> earlier, int date)
            {
                var ranked = Rank(all.Select(one => Describe(new t_total_ranking(), service, one, value(one))), earlier, date, static row => row.character_uid.Value);
                // Duellists stand by their places, and are told what those bring.
                if (kind == ContentsType.PvpCrimsonBattle_DailyRank) ranked.ForEach(static row => row.value = DuelLadder.PointsOf(row.rank));
                return ranked;
            }
        }

        void CountGuilds(ContentsType kind, eMailType mail, Func<GuildTables, int> value)
        {
            var counted = BookOf(deed, kind, out var isFirst);
            // The opening list takes the same guilds with the same values as the list of the day,
            // so on the first count each guild's before_rank equals its rank.
            if (isFirst) (counted.guilds, counted.day) = (Unmoved(RankOf([], dayBefore)), dayBefore);
            var rows = RankOf(counted.guilds, day);
            (counted.guilds, counted.day) = ([.. rows, .. counted.guilds.Where(row => row.date == counted.day)], day);
            if (isFirst) return;
            // Everyone who is a member at the time of counting gets the mail for the guild's rank,
            // not only the master. A guild that is not found pays nobody.
            foreach (var row in rows) Pay(deed, kind, mail, row.rank, service.Guilds.Find(row.guild_uid.Value)?.guild_member_list.Select(static member => member.character_uid) ?? []);

            List<t_guild_total_ranking> RankOf(List<t_guild_total_ranking> earlier, int date) =>
                Rank(service.Guilds.All.Select(guild => Describe(guild, service, value(guild))).OfType<t_guild_total_ranking>(), earlier, date, static row => row.guild_uid.Value);
        }
    }

    /// <summary>Before the first count nobody rose or fell.</summary>
    private static List<T> Unmoved<T>(List<T> rows) where T : t_total_ranking
    {
        // Ranked against an empty list, the rows carry int.MaxValue as before_rank; their own rank
        // replaces it.
        rows.ForEach(static row => row.before_rank = row.rank);
        return rows;
    }

    /// <summary>
    /// Fetches the stored record of a kind or adds an empty one. isFirst is set before the record
    /// is added, and callers use it to seed the opening list and to skip the payment.
    /// </summary>
    private static CountedRanking BookOf(Deed deed, ContentsType kind, out bool isFirst)
    {
        var all = deed.Service.Rankings;
        var known = deed.Touch(all, (ulong)kind);
        isFirst = known == null;
        if (known == null) deed.Add(all, (ulong)kind, known = new CountedRanking { kind = (int)kind, players = [], guilds = [] });
        return known;
    }

    /// <param name="idOf">Who stands there: a guild stays the same under another master.</param>
    private static List<T> Rank<T>(IEnumerable<T> rows, List<T> earlier, int day, Func<T, ulong> idOf) where T : t_total_ranking
    {
        // Nobody with 0 or less is listed. Equal values are ordered by the lower id and still get
        // different ranks, so the order is the same whenever it is counted.
        var ranked = rows.Where(static row => row.value > 0).OrderByDescending(static row => row.value).ThenBy(idOf).Take(Shown).ToList();
        // Older services have kept rows that say nothing, not even a day.
        var lastDay = earlier.Count > 0 ? earlier.Max(static row => row.date) : 0;
        // The stored list holds two days, and the same id may stand in both, which would make
        // ToDictionary throw. Only the latest day is taken; a day of 0 gives no places at all.
        var places = earlier.Where(row => row.date == lastDay && lastDay > 0).ToDictionary(idOf, static row => row.rank);
        // Somebody third last time and first now gets rank 1 and before_rank 3; a newcomer gets
        // before_rank int.MaxValue.
        foreach (var (index, row) in ranked.Index())
            (row.date, row.rank, row.before_rank) = (day, index + 1, places.GetValueOrDefault(idOf(row), int.MaxValue));
        return ranked;
    }

    /// <summary>Gives what a place in a ranking brings.</summary>
    public static void Pay(Deed deed, ContentsType kind, eMailType mail, int rank, IEnumerable<CharacterUid> winners)
    {
        // Both ends of the range count: a row from 4 to 10 covers rank 10 but not 11. A rank
        // without a row, or a row without a known reward, brings no mail.
        var group = Array.Find(Ranking.Array_, row => row.ContentsType == kind && row.Rank_Min <= rank && rank <= row.Rank_Max);
        if (group == null || !FixedReward.Map_.TryGetValue(group.Reward_ID, out var reward)) return;
        foreach (var winner in winners)
            if (deed.Service.Accounts.FindCharacter(winner) is { } character) deed.Of(character).Send(mail, reward);
    }

    /// <summary>Who plays on his own has met some bosses, too.</summary>
    private static int BossesOf(GameService service, Character one) =>
        People.IsOne(one.Uid) ? (int)(one.Tables.character.level * People.SkillOf(one.Uid) * People.ZealOf(one.Uid, Pastime.Bosses) * 4) : service.Bosses.Find(one.Uid.Value)?.count ?? 0;

    /// <summary>
    /// The row shows the master's character beside the guild's own value. Without a master who can
    /// be found the result is null, and OfType in CountGuilds drops the guild from the ranking.
    /// </summary>
    private static t_guild_total_ranking? Describe(GuildTables guild, GameService service, int value) =>
        guild.Master is { } master && service.FindPerson(master.character_uid) is { } leader
            ? Describe(new t_guild_total_ranking { member_count = guild.guild_member_list.Count }, service, leader, value) : null;

    private static T Describe<T>(T row, GameService service, Character one, int value) where T : t_total_ranking
    {
        // Whoever has no guild that can be found gets 0 and an empty name in the guild columns.
        var (tables, guild) = (one.Tables, service.Guilds.Find(one.Guild.guild_info.guild_uid.Value)?.info);
        (row.character_uid, row.character_name, row.class_type, row.character_level) = (one.Uid, one.Name, tables.class_type, tables.character.level);
        (row.guild_uid, row.guild_name, row.guild_mark) = (guild?.guild_uid ?? 0, guild?.guild_name ?? "", guild?.guild_mark ?? 0);
        (row.value, row.update_date) = (value, service.Now);
        return row;
    }
}
