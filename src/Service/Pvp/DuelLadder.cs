using DB.game.ranking;
using TBL.Pvp;
using TBL.PvpCrimsonBattle;

namespace Service;

/// <summary>
/// The ladder of the crimson duel. Who beats somebody above him takes his place. Only players' places are kept: whom nobody plays stands where
/// no player does, the strongest above. Each night the ladder is counted, which brings points of the season.
/// </summary>
internal static class DuelLadder
{
    public const int NoRank = int.MaxValue;

    private const int Best = 10, LeastLevel = 15;

    /// <summary>So many places may have moved since somebody looked for opponents.</summary>
    private const int Drift = 5;

    public static SeasonReward? SeasonAt(DateTime now) => Seasons.At(SeasonReward.Array_, HonorLadder.National, now);

    /// <summary>Everybody on the ladder, the best first.</summary>
    public static List<t_pvp_crimson_battle> Rank(GameService service, DateTime now)
    {
        var players = (
            from held in service.Pvp.All
            from row in held.pvp_crimson_battle
            let character = service.Accounts.FindCharacter(row.character_uid)
            where character != null
            orderby row.rank, row.update_date descending
            select Describe(row.CopyTable()!, service, character)).ToList();
        var others = new Queue<Character>(service.People.All.Where(static one => one.Tables.character.level >= LeastLevel).OrderByDescending(static one => one.Tables.battlePower.value));
        var ladder = new List<t_pvp_crimson_battle>(players.Count + others.Count);
        var (next, nights) = (0, SeasonAt(now) is { } season ? (int)Math.Clamp((now - season.StartDate).TotalDays, 0, (season.EndDate - season.StartDate).TotalDays) : 0);
        while (next < players.Count || others.Count > 0)
        {
            var rank = ladder.Count + 1;
            var row = next < players.Count && (others.Count == 0 || players[next].rank <= rank) ? players[next++] : Describe(Imagine(rank, nights), service, others.Dequeue());
            row.rank = rank;
            ladder.Add(row);
        }
        foreach (var (index, row) in OfSeason(ladder).Index()) row.season_rank = index + 1;
        return ladder;
    }

    /// <summary>Those who have points of the season, the most first.</summary>
    public static IEnumerable<t_pvp_crimson_battle> OfSeason(IEnumerable<t_pvp_crimson_battle> ladder) =>
        ladder.Where(static row => row.season_point > 0).OrderByDescending(static row => row.season_point).ThenBy(static row => row.rank);

    /// <summary>The upper end of a list; who looks at it also finds himself.</summary>
    public static List<t_pvp_crimson_battle> Top(IEnumerable<t_pvp_crimson_battle> ranking, int count, CharacterUid viewer) =>
        [.. ranking.Where((row, index) => index < count || row.character_uid == viewer)];

    public static List<t_pvp_crimson_battle> Top(GameService service) => [.. Rank(service, service.Now).Take(Best)];

    public static List<t_pvp_crimson_battle> PastSeason(GameService service) => service.Pvp.Find(HonorLadder.Seasons)?.pvp_crimson_battle_previous ?? [];

    /// <summary>How a character stands, to look at.</summary>
    public static t_pvp_crimson_battle Of(GameService service, Character character) => Find(Rank(service, service.Now), service, character);

    /// <summary>The character amid those whom he may challenge: two above him and two below, far apart. Whom somebody plays comes first.</summary>
    /// <param name="look">How often he has looked already. Each time he sees others.</param>
    public static List<t_pvp_crimson_battle> Around(GameService service, Character character, int look)
    {
        var ladder = Rank(service, service.Now);
        var own = Find(ladder, service, character);
        var place = Math.Min(own.rank, ladder.Count + 1);
        var (high, low) = Reach(place);
        high = Math.Clamp(high, 1, Math.Max(1, place - 2));
        low = Math.Clamp(low, place + 2, Math.Max(place + 2, ladder.Count));
        var (nearHigh, nearLow) = ((high + place) / 2, (place + low) / 2);
        t_pvp_crimson_battle?[] chosen =
        [
            Choose(high, nearHigh - high, 1), Choose(nearHigh, place - nearHigh, 1), own,
            Choose(nearLow, nearLow - place, -1), Choose(low, low - nearLow, -1),
        ];
        return [.. chosen.OfType<t_pvp_crimson_battle>()];

        t_pvp_crimson_battle? Choose(int first, int count, int step)
        {
            var rows = Enumerable.Range(0, Math.Max(0, count)).Select(i => first + i * step).Where(rank => rank <= ladder.Count)
                .Select(rank => ladder[rank - 1]).OrderBy(static row => People.IsOne(row.character_uid)).ToArray();
            return rows.Length > 0 ? rows[look % rows.Length] : null;
        }
    }

    /// <summary>Whether somebody stands near enough to be challenged.</summary>
    public static bool MayChallenge(GameService service, Character challenger, CharacterUid other)
    {
        var ladder = Rank(service, service.Now);
        var place = Math.Min(Find(ladder, service, challenger).rank, ladder.Count + 1);
        var (high, low) = Reach(place);
        return other != challenger.Uid && ladder.Find(row => row.character_uid == other) is { } wanted && wanted.rank >= high - Drift && wanted.rank <= low + Drift;
    }

    /// <summary>Counts a duel, and says how both stood and stand.</summary>
    /// <param name="isCounted">False while the ladder is being counted: nobody moves then.</param>
    public static (DuelStanding Challenger, DuelStanding Other) Enter(Deed deed, Character challenger, Character other, bool hasWon, bool isCounted)
    {
        Settle(deed);
        var ladder = Rank(deed.Service, deed.Now);
        var (before, others) = (Find(ladder, deed.Service, challenger).rank, Find(ladder, deed.Service, other).rank);
        if (!isCounted) return (new DuelStanding(before, before), new DuelStanding(others, others));
        var rises = hasWon && others < before;
        var row = RowOf(deed, challenger);
        row.rank = rises ? others : Math.Min(before, ladder.Count + 1);
        (row.play_count, row.update_date) = (row.play_count + 1, deed.Now);
        if (hasWon) row.person_win_count++;
        else row.person_lose_count++;
        // A beaten player changes places with the winner, or is one further down when a newcomer has won.
        if (rises && !People.IsOne(other.Uid)) RowOf(deed, other).rank = before == NoRank ? others + 1 : before;
        ladder = Rank(deed.Service, deed.Now);
        return (new DuelStanding(before, Find(ladder, deed.Service, challenger).rank), new DuelStanding(others, Find(ladder, deed.Service, other).rank));
    }

    /// <summary>Counts the nights that have passed.</summary>
    public static void Settle(GameService service)
    {
        if (IsBehind(service)) service.Do(Settle);
    }

    private static t_pvp_maintenance? CountOf(GameService service) => service.Pvp.Find(HonorLadder.Seasons)?.pvp_maintenance.Find(static row => row.pvp_type == ePVPType.CrimsonBattle);

    private static bool IsBehind(GameService service) => (CountOf(service)?.current_day ?? default) < service.Now.Date;

    private static void Settle(Deed deed)
    {
        if (!IsBehind(deed.Service)) return;
        var past = deed.TouchOrAdd(deed.Service.Pvp, HonorLadder.Seasons);
        var count = past.pvp_maintenance.Find(static row => row.pvp_type == ePVPType.CrimsonBattle);
        if (count == null)
        {
            // Before the first day there were only those whom nobody plays.
            past.pvp_maintenance.Add(count = new t_pvp_maintenance { pvp_type = ePVPType.CrimsonBattle, current_day = deed.Now.Date });
            if (Seasons.Before(SeasonReward.Array_, HonorLadder.National, deed.Now) is { } last) past.pvp_crimson_battle_previous = BestOf(deed.Service, last.EndDate);
        }
        while (count.current_day < deed.Now.Date)
        {
            count.current_day = count.current_day.AddDays(1);
            Count(deed, past, count.current_day);
        }
        if (SeasonAt(deed.Now) is { } season) (count.season_start_day, count.season_end_day) = (season.StartDate, season.EndDate);
    }

    private static void Count(Deed deed, PVP past, DateTime midnight)
    {
        var (service, yesterday) = (deed.Service, midnight.AddDays(-1));
        // What is counted belongs to the day, and perhaps to the season, that is just over.
        var ladder = Rank(service, midnight.AddTicks(-1));
        var players = ladder.Where(static row => !People.IsOne(row.character_uid)).ToArray();
        foreach (var standing in players)
        {
            var character = service.Accounts.FindCharacter(standing.character_uid)!;
            var row = RowOf(deed, character);
            (row.threeday_ago_rank, row.twoday_ago_rank, row.oneday_ago_rank) = (row.twoday_ago_rank, row.oneday_ago_rank, standing.rank);
            (row.twoday_ago_season_rank, row.oneday_ago_season_rank) = (row.oneday_ago_season_rank, standing.season_rank);
            (row.twoday_ago_season_point, row.oneday_ago_season_point) = (row.oneday_ago_season_point, row.season_point);
            row.season_point += PointsOf(standing.rank);
            if (row.update_date >= yesterday) Pay(deed, character, eMailType.PvpCrimsonRank, Array.Find(RankReward.Array_, tier => tier.RankingMin <= standing.rank && standing.rank <= tier.RankingMax)?.RewardID);
        }
        if (Array.Find(SeasonReward.Array_, season => season.National == HonorLadder.National && season.EndDate > yesterday && season.EndDate <= midnight) is { } over) End(deed, past, over, midnight);
    }

    private static void End(Deed deed, PVP past, SeasonReward season, DateTime midnight)
    {
        past.pvp_crimson_battle_previous = BestOf(deed.Service, midnight);
        foreach (var standing in OfSeason(Rank(deed.Service, midnight)).ToArray().Where(static row => !People.IsOne(row.character_uid)))
        {
            var character = deed.Service.Accounts.FindCharacter(standing.character_uid)!;
            Pay(deed, character, eMailType.PvpCrimsonSeason, ((ISeasonRow)season).RewardOf(standing.season_rank));
            var row = RowOf(deed, character);
            (row.before_season_rank, row.oneday_ago_season_rank, row.twoday_ago_season_rank) = (standing.season_rank, NoRank, NoRank);
            (row.season_point, row.oneday_ago_season_point, row.twoday_ago_season_point) = (0, 0, 0);
        }
    }

    /// <summary>Those who lead when a season ends, and all players, who look for themselves.</summary>
    private static List<t_pvp_crimson_battle> BestOf(GameService service, DateTime end) =>
        [.. OfSeason(Rank(service, end)).Where(static (row, index) => index < BaseValue.Array_[0].ShowTotalRankCount || !People.IsOne(row.character_uid))];

    private static void Pay(Deed deed, Character character, eMailType mail, int? reward)
    {
        if (TBL.RewardTable.FixedReward.Map_.TryGetValue(reward ?? 0, out var row)) deed.Of(character).Send(mail, row);
    }

    private static t_pvp_crimson_battle RowOf(Deed deed, Character character)
    {
        var rows = deed.TouchOrAdd(deed.Service.Pvp, character.Uid.Value).pvp_crimson_battle;
        if (rows.Count == 0) rows.Add(new t_pvp_crimson_battle { character_uid = character.Uid });
        return rows[0];
    }

    private static t_pvp_crimson_battle Find(List<t_pvp_crimson_battle> ladder, GameService service, Character character) =>
        ladder.Find(row => row.character_uid == character.Uid) ?? Describe(new t_pvp_crimson_battle(), service, character);

    /// <summary>The highest and the lowest place that can be challenged from one.</summary>
    private static (int High, int Low) Reach(int place) => BaseValue.Array_ is [var rules, ..]
        ? ((int)(place * rules.MatchingRankHigh), (int)MathF.Ceiling(place * rules.MatchingRankLow)) : (place, place);

    /// <summary>What a night at a place is worth.</summary>
    public static int PointsOf(int rank) => SeasonPoint.Array_.Where(step => rank <= step.Ranking).MinBy(static step => step.Ranking)?.PointValue ?? 0;

    /// <summary>Somebody whom nobody plays has always stood where he stands.</summary>
    private static t_pvp_crimson_battle Imagine(int rank, int nights) => new()
    {
        oneday_ago_rank = rank,
        season_point = nights * PointsOf(rank),
        oneday_ago_season_point = Math.Max(0, nights - 1) * PointsOf(rank),
        oneday_ago_season_rank = rank,
    };

    private static t_pvp_crimson_battle Describe(t_pvp_crimson_battle row, GameService service, Character character)
    {
        var (tables, guild) = (character.Tables, service.Guilds.Find(character.Guild.guild_info.guild_uid.Value)?.info);
        (row.character_uid, row.name, row.class_type, row.character_level) = (character.Uid, character.Name, tables.class_type, tables.character.level);
        (row.item_level, row.battle_power, row.vip_level) = ((short)SharedProcess.CalculateAvgEquipItemLevel(tables.equipment), tables.battlePower.value, tables.vipInfo.level);
        (row.guild_uid, row.guild_name, row.guild_mark) = (guild?.guild_uid ?? 0, guild?.guild_name ?? "", guild?.guild_mark ?? 0);
        return row;
    }
}
