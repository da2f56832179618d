/*
 * Keeps one record per season with the pearls that each character has bought or spent, and ranks
 * them. Events adds to it through Count, Rank mixes the players with the Rival rows of the event,
 * and Settle mails the rewards of a season that has ended. Settle runs when a client asks for the
 * events and from Player.FollowEvents. Removing the record is what keeps a season from paying
 * twice.
 */
using DB.game.ranking;
using TBL.EventCalendar;
using TBL.EventReward;
using TBL.RewardTable;

namespace Service;

/// <summary>Who has bought or spent how much in the seasons of the ranking events. They pay by mail once they are over.</summary>
internal static class EventRankings
{
    /// <summary>
    /// Also limits who is paid, since Settle goes through the list that Rank returns.
    /// </summary>
    private const int MostRanks = 100;

    /// <summary>The best of a season, the townspeople who take part among them.</summary>
    public static List<t_event_ranking> Rank(GameService service, EventSeason season, DateTime now)
    {
        // The share of the season that has passed, from 0 to 1. A rival with the value 1000 stands
        // at 250 after a quarter of it.
        var passed = Math.Clamp((now - season.Begin) / (season.End - season.Begin), 0, 1);
        var rivals = Rival.Array_.Where(rival => rival.RefEventID == season.Row.RefEventID).Select(rival => new t_event_ranking
        {
            character_uid = (ulong)rival.RivalID,
            value = Math.Floor(rival.Value * passed),
            class_type = rival.ClassType,
            character_level = rival.Level,
            character_name = rival.Name,
        });
        var players = (service.EventRankings.Find(KeyOf(season))?.event_record_list ?? []).Select(record => Describe(service, record)).OfType<t_event_ranking>();
        // The sort is stable and players come first, so at equal values a player stands above a
        // rival. Rows at 0 are left out.
        var ranking = players.Concat(rivals).Where(static row => row.value > 0).OrderByDescending(static row => row.value).Take(MostRanks).ToList();
        foreach (var (index, row) in ranking.Index()) (row.event_id, row.rank) = (season.Id, index + 1);
        return ranking;
    }

    public static t_event_record? Find(GameService service, EventSeason season, CharacterUid character) =>
        service.EventRankings.Find(KeyOf(season))?.event_record_list.Find(record => record.character_uid == character);

    public static void Count(Deed deed, EventSeason season, CharacterUid character, int value)
    {
        var all = deed.Service.EventRankings;
        if (deed.Touch(all, KeyOf(season)) is not { } ranking)
        {
            deed.Add(all, KeyOf(season), ranking = EventRanking.Create());
            // Settle reads the first maintenance entry without looking whether there is one, so a
            // new record must get it here.
            ranking.event_maintenance.Add(new t_event_ranking_maintenance { event_id = season.Id, current_day = season.End });
        }
        var record = ranking.event_record_list.Find(record => record.character_uid == character);
        if (record == null) ranking.event_record_list.Add(record = new t_event_record { character_uid = character, event_id = season.Id });
        record.value += value;
        record.update_date = deed.Now;
    }

    /// <summary>Pays out the seasons that are over, each once.</summary>
    public static void Settle(GameService service)
    {
        // The due records are gathered into an array before the first deed runs, because the deeds
        // remove them from the collection that is searched here.
        foreach (var ranking in service.EventRankings.All.Where(ranking => ranking.event_maintenance[0].current_day <= service.Now).ToArray())
            service.Do(deed => Settle(deed, ranking.event_maintenance[0].event_id));
    }

    private static void Settle(Deed deed, EventId id)
    {
        // If either table row is gone nobody is paid, but the record is still removed below;
        // otherwise it would be due again at each call.
        if (EventSeason.Find(id) is { } season && SeasonalChargingRanking.Map_.GetValueOrDefault(season.Row.RefEventID) is { } row)
        {
            foreach (var ranked in Rank(deed.Service, season, season.End))
            {
                // A rival whose number belongs to no character takes up a rank but gets no mail:
                // with one in first place, the best player is paid for rank 2.
                if (deed.Service.Accounts.FindCharacter(ranked.character_uid) is not { } character) continue;
                if (Array.Find(row.Tiers, tier => tier.StartRanking <= ranked.rank && ranked.rank <= tier.EndRanking) is not { } tier) continue;
                if (FixedReward.Map_.TryGetValue(tier.RewardID, out var reward)) deed.Of(character).Send(row.SeasonEndRewardSendMailType, reward);
            }
        }
        deed.Remove(deed.Service.EventRankings, (ulong)id.Value);
    }

    private static ulong KeyOf(EventSeason season) => (ulong)season.Id.Value;

    private static t_event_ranking? Describe(GameService service, t_event_record record) =>
        service.Accounts.FindCharacter(record.character_uid) is not { } character ? null : new t_event_ranking
        {
            character_uid = character.Uid,
            value = record.value,
            class_type = character.Tables.class_type,
            character_level = character.Tables.character.level,
            character_name = character.Name,
            guild_uid = character.Guild.guild_info.guild_uid,
            guild_name = service.Guilds.Find(character.Guild.guild_info.guild_uid.Value)?.info.guild_name ?? "",
            update_date = record.update_date,
        };
}
