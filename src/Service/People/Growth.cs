namespace Service;

/// <summary>
/// People without a player get on, too, once a player knows them, as a friend or from his guild: while he plays they try to keep up with him, each at
/// a pace of his own, and at other times a level takes them days. All others stay as they are, so that there is somebody of every level.
/// </summary>
internal sealed class Growth(GameService service)
{
    private const double MinutesAlong = 10, LeastMinutes = 6, DaysAlone = 3;

    /// <summary>Who is so many levels behind takes half the time.</summary>
    private const double Pull = 4;

    /// <summary>Never two at once.</summary>
    private static readonly TimeSpan s_between = TimeSpan.FromMinutes(1);

    /// <summary>How much of the next level each has from playing beside somebody.</summary>
    private readonly Dictionary<CharacterUid, double> _gained = [];
    private DateTime _last = service.Now, _next;

    /// <summary>Everybody has come as far as he was, and as the time since has brought him.</summary>
    public void Open()
    {
        foreach (var reached in service.ReachedLevels.All.ToArray())
        {
            if (service.People.Find(reached.character_uid) is not { } person) continue;
            while (person.Tables.character.level < reached.level && People.LevelAfter(person) is { } level) People.Reach(person, level);
            for (var due = (int)Alone(person, reached, service.Now); due > 0 && People.LevelAfter(person) != null; due--) Rise(person, reached.since + DaysFor(person));
        }
    }

    public void Step()
    {
        var (now, passed) = (service.Now, service.Now - _last);
        _last = now;
        var known = Known();
        var strangers = known.Keys.Where(uid => service.ReachedLevels.Find(uid.Value) == null).ToArray();
        if (strangers.Length > 0) service.Do(deed => Array.ForEach(strangers, uid => Note(deed, service.People.Find(uid)!, now)));
        var (first, most) = ((Character?)null, 1d);
        foreach (var (uid, ahead) in known)
        {
            if (service.People.Find(uid) is not { } person || People.LevelAfter(person) == null || service.ReachedLevels.Find(uid.Value) is not { } reached) continue;
            var lag = ahead - person.Tables.character.level;
            if (lag > 0) _gained[uid] = _gained.GetValueOrDefault(uid) + passed.TotalMinutes / MinutesFor(uid, lag);
            if (Alone(person, reached, now) + _gained.GetValueOrDefault(uid) is var gained && gained >= most) (first, most) = (person, gained);
        }
        if (first == null || now < _next) return;
        _next = now + s_between;
        Rise(first, now);
    }

    private static TimeSpan DaysFor(Character person) => TimeSpan.FromDays(DaysAlone / People.ZealOf(person.Uid, Pastime.Adventures));

    private static double MinutesFor(CharacterUid uid, int lag) => Math.Max(LeastMinutes, MinutesAlong / People.ZealOf(uid, Pastime.Adventures) / (1 + lag / Pull));

    /// <summary>How much of the next level each has by himself. Clocks may be set back.</summary>
    private static double Alone(Character person, ReachedLevel reached, DateTime now) => Math.Max(0, (now - reached.since) / DaysFor(person));

    private void Rise(Character person, DateTime when)
    {
        var before = person.Tables.character.level;
        if (People.LevelAfter(person) is not { } level) return;
        service.Do(deed =>
        {
            deed.Otherwise(() => People.Reach(person, before));
            People.Reach(person, level);
            Note(deed, person, when);
            deed.Then(() =>
            {
                _gained.Remove(person.Uid);
                Friendships.TellNews(service, person);
                if (service.Guilds.Find(person.Guild.guild_info.guild_uid.Value) is { } guild) GuildFellows.Renew(service, guild, service.Now);
            });
        });
    }

    private void Note(Deed deed, Character person, DateTime when)
    {
        if (deed.Touch(service.ReachedLevels, person.Uid.Value) is not { } reached) deed.Add(service.ReachedLevels, person.Uid.Value, reached = new ReachedLevel { character_uid = person.Uid });
        (reached.level, reached.since) = (person.Tables.character.level, when);
    }

    /// <summary>Whom players know, each with the highest level of those who are in play now.</summary>
    private Dictionary<CharacterUid, int> Known()
    {
        var known = new Dictionary<CharacterUid, int>();
        foreach (var character in service.Accounts.Characters)
        {
            var friends = character.Friends.friend_list.Select(static friend => friend.friend_character_uid);
            var members = service.Guilds.Find(character.Guild.guild_info.guild_uid.Value)?.guild_member_list.Select(static member => member.character_uid) ?? [];
            var level = service.FindPlayer(character.Uid) != null ? character.Tables.character.level : 0;
            foreach (var uid in friends.Concat(members))
                if (People.IsOne(uid)) known[uid] = Math.Max(known.GetValueOrDefault(uid), level);
        }
        return known;
    }
}
