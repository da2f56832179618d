using TBL.GuardianRun;

namespace Service;

/// <summary>A guardian in a race: how it runs, where it stops to look at something, and what its chances were.</summary>
internal sealed class Runner
{
    /// <summary>So many races tell how good somebody is.</summary>
    private const int Trials = 400;

    /// <summary>How much a day's form changes a runner's speed.</summary>
    private const float Form = 0.07f;

    /// <summary>Metres of the whole way, there and back.</summary>
    private const float Way = 176;

    private static readonly Dictionary<GuardianRunSet, float[]> s_chances = [];

    private readonly float _seconds, _sway;
    private readonly int _waves;
    private readonly List<(float From, float Length)> _rests;

    private Runner(int lane, GuardianRunSequence row, float chance, Random random)
    {
        (Lane, Row, Chance) = (lane, row, chance);
        _rests = [.. row.RelaxEventTime.Zip(row.RelaxEventLength).Where(rest => rest.Second > 0 && random.Next(2) == 0)];
        _seconds = Way / (row.RunSpeed * (1 + Form * (random.NextSingle() * 2 - 1)));
        (_sway, _waves) = (random.NextSingle() - 0.5f, random.Next(1, 4));
    }

    public int Lane { get; }

    public GuardianRunSequence Row { get; }

    /// <summary>Of winning, as a fraction.</summary>
    public float Chance { get; }

    /// <summary>Seconds until it is back.</summary>
    public float Time => _seconds + _rests.Sum(static rest => rest.Length);

    /// <summary>The runners of a race, in lanes that change each time.</summary>
    public static Runner[] LineUp(Race race)
    {
        var random = new Random(HashCode(race.Date, race.Index));
        var sets = GuardianRunSet.Array_;
        if (sets.Length == 0) return [];
        var set = sets[random.Next(sets.Length)];
        var chances = ChancesOf(set);
        var places = Enumerable.Range(0, set.GuardianRunSequenceID.Length).Where(place => GuardianRunSequence.Map_.ContainsKey(set.GuardianRunSequenceID[place])).ToArray();
        random.Shuffle(places);
        return [.. places.Select((place, lane) => new Runner(lane, GuardianRunSequence.Map_[set.GuardianRunSequenceID[place]], chances[place], random))];
    }

    /// <summary>How much of the way lies behind it after so many seconds. Now it leads, now another.</summary>
    public float ProgressAt(float seconds)
    {
        var running = seconds;
        foreach (var (from, length) in _rests) running -= Math.Clamp(seconds - from, 0, length);
        var part = Math.Clamp(running / _seconds, 0, 1);
        var turns = MathF.Tau * _waves;
        return part + _sway * MathF.Sin(turns * part) / turns;
    }

    private static float[] ChancesOf(GuardianRunSet set)
    {
        if (s_chances.TryGetValue(set, out var known)) return known;
        var random = new Random(set.ID);
        var wins = new int[set.GuardianRunSequenceID.Length];
        for (var i = 0; i < Trials; i++)
        {
            var times = set.GuardianRunSequenceID.Select(id => GuardianRunSequence.Map_.TryGetValue(id, out var row) ? new Runner(0, row, 0, random).Time : float.MaxValue).ToArray();
            wins[Array.IndexOf(times, times.Min())]++;
        }
        // Nobody is without hope.
        return s_chances[set] = Array.ConvertAll(wins, count => (count + 1f) / (Trials + wins.Length));
    }

    /// <summary>The same on every machine, unlike the library's.</summary>
    private static int HashCode(int date, int index) => unchecked(date * 397 ^ index * 7919);
}
