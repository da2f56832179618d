using TBL.GuardianRun;

namespace Service;

/// <summary>A guardian that runs in a race, and what its chances are.</summary>
internal sealed class Runner
{
    /// <summary>So many races tell how good somebody is.</summary>
    private const int Trials = 10_000;

    private static readonly Dictionary<GuardianRunSet, float[]> s_chances = [];

    private readonly GuardianRunSet _set;
    private readonly int _place;

    private Runner(int lane, GuardianRunSet set, int place)
    {
        (Lane, _set, _place) = (lane, set, place);
        Row = GuardianRunSequence.Map_[set.GuardianRunSequenceID[place]];
    }

    public int Lane { get; }

    public GuardianRunSequence Row { get; }

    /// <summary>Of winning, as a fraction.</summary>
    public float Chance => ChancesOf(_set)[_place];

    /// <summary>The runners of a race, in lanes that change each time.</summary>
    public static Runner[] LineUp(int date, int index)
    {
        var random = new Random(HashCode(date, index));
        var sets = GuardianRunSet.Array_;
        if (sets.Length == 0) return [];
        var set = sets[random.Next(sets.Length)];
        var places = Enumerable.Range(0, set.GuardianRunSequenceID.Length).Where(place => GuardianRunSequence.Map_.ContainsKey(set.GuardianRunSequenceID[place])).ToArray();
        random.Shuffle(places);
        return [.. places.Select((place, lane) => new Runner(lane, set, place))];
    }

    private static float[] ChancesOf(GuardianRunSet set)
    {
        if (s_chances.TryGetValue(set, out var known)) return known;
        var random = new Random(set.ID);
        var wins = new int[set.GuardianRunSequenceID.Length];
        var rows = Array.ConvertAll(set.GuardianRunSequenceID, GuardianRunSequence.Map_.GetValueOrDefault);
        for (var i = 0; i < Trials; i++)
        {
            var times = Array.ConvertAll(rows, row => row != null ? new Course(row, random).Time : float.MaxValue);
            wins[Array.IndexOf(times, times.Min())]++;
        }
        // Nobody is without hope.
        return s_chances[set] = Array.ConvertAll(wins, count => (count + 1f) / (Trials + wins.Length));
    }

    /// <summary>The same on every machine, unlike the library's.</summary>
    private static int HashCode(int date, int index) => unchecked(date * 397 ^ index * 7919);
}
