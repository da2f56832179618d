using DB.game.ranking;
using TBL.Pvp;
using TBL.PvpHonorBattle;
using TBL.RewardTable;

namespace Service;

/// <summary>
/// The ladder of the honor battle. Everybody begins each season at its foot. When a season is over, it pays by mail, once, and is kept
/// until the second one after it.
/// </summary>
internal static class HonorLadder
{
    /// <summary>The nation whose seasons count here.</summary>
    public const int National = 23;

    /// <summary>Under this number stands what belongs to no player: the seasons that are over.</summary>
    public const ulong Seasons = 0;

    private const int NoRank = int.MaxValue, LeastLevel = 15;

    public static SeasonReward? SeasonAt(DateTime now) => TBL.Pvp.Seasons.At(SeasonReward.Array_, National, now);

    /// <summary>All who have played in the season of this time, the best first.</summary>
    public static List<t_pvp_honor_ranking> Rank(GameService service, DateTime time) => SeasonAt(time) is { } season ? Rank(service, season, time) : [];

    /// <summary>The best now; who looks at them also finds himself.</summary>
    public static List<t_pvp_honor_ranking> Best(GameService service, DateTime time, CharacterUid viewer) => Top(Rank(service, time), viewer);

    /// <summary>The same of the last season, or of the one before.</summary>
    public static List<t_pvp_honor_ranking> Past(GameService service, bool isSecondLast, CharacterUid viewer) =>
        service.Pvp.Find(Seasons) is not { } past ? [] : Top(isSecondLast ? past.pvp_honor_two_previous : past.pvp_honor_previous, viewer);

    /// <summary>How a character stands now, to look at.</summary>
    public static t_pvp_honor_ranking Of(GameService service, Character character, DateTime now)
    {
        if (Rank(service, now).Find(row => row.character_uid == character.Uid) is { } ranked) return ranked;
        var row = service.Pvp.Find(character.Uid.Value)?.pvp_honor.FirstOrDefault()?.CopyTable() ?? new t_pvp_honor_ranking();
        if (SeasonAt(now) is { } season) Begin(row, season);
        return Describe(row, service, character);
    }

    /// <summary>How a character stands now, to change it.</summary>
    public static t_pvp_honor_ranking RowOf(Deed deed, Character character)
    {
        Settle(deed);
        var held = deed.TouchOrAdd(deed.Service.Pvp, character.Uid.Value);
        if (held.pvp_honor.Count == 0) held.pvp_honor.Add(new t_pvp_honor_ranking { character_uid = character.Uid });
        if (SeasonAt(deed.Now) is { } season) Begin(held.pvp_honor[0], season);
        return held.pvp_honor[0];
    }

    /// <summary>Ends the seasons that are over.</summary>
    public static void Settle(GameService service)
    {
        if (IsBehind(service)) service.Do(Settle);
    }

    private static List<t_pvp_honor_ranking> Top(List<t_pvp_honor_ranking> ranking, CharacterUid viewer) =>
        [.. ranking.Where((row, index) => index < Shown || row.character_uid == viewer)];

    private static int Shown => BaseValue.Array_ is [{ ShowRankCount: > 0 and var count }, ..] ? count : 100;

    private static t_pvp_maintenance? SettledOf(GameService service) => service.Pvp.Find(Seasons)?.pvp_maintenance.Find(static row => row.pvp_type == ePVPType.Honor);

    private static bool IsBehind(GameService service)
    {
        var settled = SettledOf(service)?.current_day ?? default;
        return Array.Exists(SeasonReward.Array_, season => IsDue(season, settled, service.Now));
    }

    private static bool IsDue(SeasonReward season, DateTime settled, DateTime now) => season.National == National && season.EndDate > settled && season.EndDate <= now;

    private static void Settle(Deed deed)
    {
        var service = deed.Service;
        if (!IsBehind(service)) return;
        var known = SettledOf(service)?.current_day;
        var past = deed.TouchOrAdd(service.Pvp, Seasons);
        var mode = past.pvp_maintenance.Find(static row => row.pvp_type == ePVPType.Honor);
        if (mode == null) past.pvp_maintenance.Add(mode = new t_pvp_maintenance { pvp_type = ePVPType.Honor });
        foreach (var season in SeasonReward.Array_.Where(season => IsDue(season, mode.current_day, deed.Now)).OrderBy(static season => season.EndDate).ToArray())
        {
            var ranking = Rank(service, season, season.EndDate);
            var before = past.pvp_honor_previous.ToDictionary(static row => row.character_uid, static row => row.rank);
            foreach (var row in ranking) row.before_rank = before.GetValueOrDefault(row.character_uid, NoRank);
            (past.pvp_honor_two_previous, past.pvp_honor_previous) = (past.pvp_honor_previous, ranking.Where(static (row, index) => index < Shown || !People.IsOne(row.character_uid)).ToList());
            mode.current_day = season.EndDate;
            // Before the first start there was nobody to pay.
            if (known != null) Pay(deed, season, ranking);
        }
        if (SeasonAt(deed.Now) is { } present) (mode.season_start_day, mode.season_end_day) = (present.StartDate, present.EndDate);
    }

    private static void Pay(Deed deed, SeasonReward season, List<t_pvp_honor_ranking> ranking)
    {
        foreach (var row in ranking)
        {
            if (deed.Service.Accounts.FindCharacter(row.character_uid) is { } character && FixedReward.Map_.TryGetValue(((ISeasonRow)season).RewardOf(row.rank), out var reward))
                deed.Of(character).Send(eMailType.PvpHonorSeason, reward);
            TotalRankings.Pay(deed, ContentsType.PvpHonor_SeasonRank, eMailType.PvpHonorDailyRank, row.rank, [row.character_uid]);
        }
    }

    private static List<t_pvp_honor_ranking> Rank(GameService service, SeasonReward season, DateTime time)
    {
        var players =
            from held in service.Pvp.All
            from row in held.pvp_honor
            where row.play_count > 0 && row.update_date >= season.StartDate && row.update_date < season.EndDate
            let character = service.Accounts.FindCharacter(row.character_uid)
            where character != null
            select Describe(row.CopyTable()!, service, character);
        var ranking = players.Concat(service.People.All.Select(one => Imagine(one, service, season, time)).Where(static row => row.play_count > 0))
            .OrderByDescending(static row => row.ladder_point).ThenByDescending(static row => row.win_count).ThenBy(static row => row.character_uid.Value).ToList();
        foreach (var (index, row) in ranking.Index()) row.rank = index + 1;
        return ranking;
    }

    /// <summary>A new season: what was won is forgotten, what was done wrong is not.</summary>
    private static void Begin(t_pvp_honor_ranking row, SeasonReward season)
    {
        if (row.update_date >= season.StartDate) return;
        (row.rank, row.before_rank, row.ladder_point, row.play_count) = (NoRank, NoRank, 0, 0);
        (row.kill_count, row.death_count, row.continued_win_count) = (0, 0, 0);
        (row.win_count, row.draw_count, row.lose_count) = (0, 0, 0);
    }

    /// <summary>
    /// How somebody whom nobody plays would stand: he plays on through the season, and has played a little when it begins, so that a first
    /// battle makes nobody the best.
    /// </summary>
    private static t_pvp_honor_ranking Imagine(Character one, GameService service, SeasonReward season, DateTime time)
    {
        const int MostBattles = 130, KillsOfBattle = 6;
        const double Head = 0.08;
        var (skill, passed) = (People.SkillOf(one.Uid), Head + (1 - Head) * Math.Clamp((time - season.StartDate) / (season.EndDate - season.StartDate), 0, 1));
        var battles = one.Tables.character.level < LeastLevel ? 0 : (int)(passed * (MostBattles * skill * People.ZealOf(one.Uid, Pastime.Battles) + 10));
        var wins = (int)(battles * (0.35f + 0.35f * skill));
        var row = new t_pvp_honor_ranking
        {
            play_count = battles,
            win_count = wins,
            lose_count = battles - wins,
            kill_count = (int)(battles * KillsOfBattle * skill),
            death_count = (int)(battles * KillsOfBattle * (1 - skill)),
            update_date = time,
        };
        if (BaseValue.Array_ is [var rules, ..]) row.ladder_point = Math.Max(0, wins * rules.LadderPointWin + (battles - wins) * rules.LadderPointLose);
        return Describe(row, service, one);
    }

    private static t_pvp_honor_ranking Describe(t_pvp_honor_ranking row, GameService service, Character character)
    {
        var (tables, guild) = (character.Tables, service.Guilds.Find(character.Guild.guild_info.guild_uid.Value)?.info);
        (row.character_uid, row.name, row.class_type, row.character_level) = (character.Uid, character.Name, tables.class_type, tables.character.level);
        (row.item_level, row.battle_power, row.vip_level) = ((short)SharedProcess.CalculateAvgEquipItemLevel(tables.equipment), tables.battlePower.value, tables.vipInfo.level);
        (row.guild_uid, row.guild_name, row.guild_mark) = (guild?.guild_uid ?? 0, guild?.guild_name ?? "", guild?.guild_mark ?? 0);
        return row;
    }
}
