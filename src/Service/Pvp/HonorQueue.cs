/*
 * Gathers players in order of arrival and opens an honor battle for them. Join begins at once when
 * two full crews are there, and otherwise starts a wait that begins the battle if nobody has come
 * after that seeker. Begin empties the queue, fills free seats with bots made from characters of
 * similar battle power, divides all into two crews and seats them. Each seeker's Found callback
 * then gets the result; those who leave or cannot be served are answered through Refuse.
 */
using MultiGame;
using Shared;

namespace Service;

/// <summary>
/// Those who look for an honor battle. It begins as soon as there are enough of them; who has waited for a moment fights with and against people whom
/// nobody plays.
/// </summary>
internal sealed class HonorQueue(GameService service)
{
    /// <summary>
    /// Nearest is larger than the seats to fill, so that chance can pick among the candidates:
    /// three seekers need five of up to twenty.
    /// </summary>
    private const int CrewSize = 4, Nearest = 20;

    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(5);

    private readonly List<Seeker> _seekers = [];

    /// <summary>What a seeker is told: the battle, those who fight beside him, and how all of them stand.</summary>
    public delegate void Found(eSERVER_ERROR code, ServerPrx battle, int scene, List<NetPlayer> companions, List<PvPRankingWithLadderPoint> ladder);

    public void Join(Player player, Found answer)
    {
        // A player stands in the queue only once; an earlier search of his is answered as
        // cancelled.
        Leave(player);
        _seekers.Add(new Seeker(player, answer));
        // Equality is enough, because each call adds one seeker and Begin empties the list.
        if (_seekers.Count == 2 * CrewSize) Begin();
        else WaitFor(_seekers[^1]);
    }

    /// <summary>He does not want to any more, or is gone; may be called for anybody.</summary>
    public void Leave(Player player)
    {
        if (_seekers.Find(seeker => seeker.Player == player) is not { } gone) return;
        // Has to be read before the removal. The wait of whoever is last now may have run out
        // while this one stood behind him, and then only a new wait would begin his battle.
        var wasLast = _seekers[^1] == gone;
        _seekers.Remove(gone);
        Refuse(gone.Answer, eSERVER_ERROR.QUICK_MATCHING_CANCELED);
        // The others were waiting for what follows him.
        if (wasLast && _seekers.Count > 0) WaitFor(_seekers[^1]);
    }

    public static void Refuse(Found answer, eSERVER_ERROR code) => answer(code, new ServerPrx(), 0, [], []);

    /// <summary>Nobody waits for ever: when no other has come after him, the battle begins.</summary>
    private async void WaitFor(Seeker last)
    {
        await Task.Delay(s_patience);
        // With A joining at 0 seconds and B at 3, A's wait ends at 5, finds B last and does
        // nothing; B's ends at 8 and begins for both. After the queue was emptied, an old wait
        // finds somebody else or nobody.
        if (_seekers.LastOrDefault() == last) Begin();
    }

    private void Begin()
    {
        Seeker[] seekers = [.. _seekers];
        // Emptied before anything is set up, so that waits still running cannot begin a battle for
        // the same seekers again.
        _seekers.Clear();
        try
        {
            Begin(seekers);
        }
        catch (Exception exception)
        {
            GameService.Log.Error("An honor battle could not begin", exception);
            foreach (var seeker in seekers) Refuse(seeker.Answer, eSERVER_ERROR.FAILURE);
        }
    }

    private void Begin(Seeker[] seekers)
    {
        if (Stage.OfMode(eWorldType.PVPHonor, isPvP: true) is not { } stage)
        {
            foreach (var seeker in seekers) Refuse(seeker.Answer, eSERVER_ERROR.FAILURE);
            return;
        }
        var channel = service.World.Open(stage, static channel => new HonorMatch(channel));
        // Average throws for an empty array; Begin is only reached with at least one seeker.
        var mean = (int)seekers.Average(static seeker => seeker.Player.Character.Tables.battlePower.value);
        var others = service.People.Near(mean).Take(Nearest).ToArray();
        // Shuffled after the nearest are chosen, so the same seekers do not meet the same
        // opponents each time.
        Random.Shared.Shuffle(others);
        // A null Seeker marks a character that a bot will play. Know tells which people belong
        // together, and battle power is the measure of strength.
        var (blue, red) = Crews.Divide(
            Array.ConvertAll(seekers, static seeker => (Seeker: (Seeker?)seeker, seeker.Player.Character)),
            [.. others.Take(2 * CrewSize - seekers.Length).Select(static one => (Seeker: (Seeker?)null, Character: one))],
            static (one, other) => Know(one.Character, other.Character), static one => one.Character.Tables.battlePower.value);
        // Seat works only while it is enumerated, and creates sessions and bots as it goes.
        // Collecting its places in a list runs it just once, and seats everybody before the first
        // answer goes out.
        List<Place> places = [.. Seat(channel, blue, eTeamType.Blue), .. Seat(channel, red, eTeamType.Red)];
        var ladder = Rank(places.ConvertAll(static place => place.Character));
        foreach (var place in places)
        {
            if (place is not { Seeker: { } seeker, Session: { } session }) continue;
            List<NetPlayer> companions = [.. places.Where(other => other != place && other.Fighter.Team == place.Fighter.Team).Select(static other => other.Describe())];
            seeker.Answer(eSERVER_ERROR.SUCCESS, session.Proxy, stage.ScenePathID, companions, ladder);
        }
    }

    /// <summary>
    /// A guild id of 0 never matches, so two characters who both have it do not know each other
    /// through it.
    /// </summary>
    private static bool Know(Character one, Character other) =>
        one.Friends.friend_list.Exists(friend => friend.friend_character_uid == other.Uid)
        || one.Guild.guild_info.guild_uid is var guild && guild != 0 && guild == other.Guild.guild_info.guild_uid;

    private static IEnumerable<Place> Seat(FieldChannel channel, List<(Seeker? Seeker, Character Character)> crew, eTeamType team)
    {
        foreach (var (order, (seeker, character)) in crew.Index())
        {
            var place = Crews.PlaceOf(channel, team, order, ePositionType.SpawnPoint);
            var session = seeker == null ? null : new FieldSession(seeker.Player, channel, place);
            var bot = session == null ? new Bot(channel, character, place) : null;
            // Just one of session and bot exists, so the cast never meets null. Team and Order are
            // set before the bot joins the channel; the match uses them for scores and for the
            // ladder to rise at.
            Contender fighter = session?.Hero ?? (Contender)bot!;
            (fighter.Team, fighter.Order) = (team, (byte)order);
            if (bot != null) channel.Add(bot);
            yield return new Place(seeker, character, fighter, session);
        }
    }

    private List<PvPRankingWithLadderPoint> Rank(List<Character> characters)
    {
        var ranking = HonorLadder.Rank(service, service.Now).ToDictionary(static row => row.character_uid);
        // Whoever is missing from the ranking still gets a row, with rank and points left at their
        // defaults.
        return characters.ConvertAll(character => ranking.TryGetValue(character.Uid, out var row)
            ? new PvPRankingWithLadderPoint { character_uid = character.Uid, rank = row.rank, ladder_point = row.ladder_point }
            : new PvPRankingWithLadderPoint { character_uid = character.Uid });
    }

    private sealed record Seeker(Player Player, Found Answer);

    private sealed record Place(Seeker? Seeker, Character Character, Contender Fighter, FieldSession? Session)
    {
        /// <summary>
        /// Without a session the fighter is the bot that Seat made, so the cast holds.
        /// </summary>
        public NetPlayer Describe() => Session?.NetPlayer() ?? ((Bot)Fighter).Net;
    }
}
