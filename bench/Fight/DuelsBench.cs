using System.Globalization;
using System.Numerics;

namespace Bench.Fight;

/// <summary>
/// How each class fares that fights by itself, in ordinary things: against whom the story sends one to meet alone, and with hired help in raids and hard dungeons. "duels 124" the
/// opponent of one quest, "duels 202" a raid, "duels 124 4 5" five times as a Nimsa, the fourth class. Six fights go on at the same time.
/// </summary>
[Bench("duels")]
internal static class DuelsBench
{
    private const int AtOnce = 6, Times = 3;

    /// <summary>Where nobody else joins in, and no gate is near, however far one is thrown back.</summary>
    private static readonly (int Zone, Vector3 Place, float Heading) s_flats = (1101, new(24, 0, 2), 0), s_pines = (1102, new(3, 0, -22), 0),
        s_noonrain = (1104, new(-14, 0, -20), 0), s_shallows = (1105, new(0, 0, -24), -MathF.PI / 2);

    private static readonly Trial[] s_trials =
    [
        new Opponent(103, "Old Pincer", 2004, 2, 1, s_flats),
        new Opponent(110, "Two Anchor Golems", 2007, 9, 2, s_pines),
        new Opponent(115, "The Parasol", 2017, 16, 1, s_noonrain),
        new Opponent(116, "The Downspout", 2018, 19, 1, s_noonrain),
        new Opponent(118, "The Landlady's Sister", 2024, 21, 1, s_noonrain),
        new Opponent(123, "The Weathercock", 2021, 28, 1, s_shallows),
        new Opponent(124, "The Long Mooring", 2022, 30, 1, s_shallows),
        new Venture(201, "Drowned Belfry, hard", 118, 18, eWorldType.Dungeon, Difficulty: 1),
        new Venture(204, "Warehouse, hard", 122, 21, eWorldType.Dungeon, Difficulty: 1),
        new Venture(205, "Lost Overboard, hard", 124, 24, eWorldType.Dungeon, Difficulty: 1),
        new Venture(202, "The Great Bell", 120, 20, eWorldType.Raid),
        new Venture(207, "The Full Hour", 124, 28, eWorldType.Raid),
    ];

    private static readonly eCharacterClassType[] s_classes = [.. Enum.GetValues<eCharacterClassType>().Skip(1)];

    public static void Run(Report report)
    {
        if (Apart.Part?.Split(' ') is [var key, var name])
        {
            Console.WriteLine(Array.Find(s_trials, trial => trial.Key == Number(key))!.Run(Enum.Parse<eCharacterClassType>(name)));
            return;
        }
        var wanted = Environment.GetCommandLineArgs().SkipWhile(static word => word != "duels").Skip(1).Select(Number).ToArray();
        var times = wanted.ElementAtOrDefault(2) is > 0 and var wish ? wish : Times;
        var fights = from trial in s_trials
                     where wanted is [] or [0, ..] || trial.Key == wanted[0]
                     from type in s_classes
                     where wanted is not [_, > 0 and var place, ..] || type == s_classes[place - 1]
                     select (trial, type);
        // Each is told as soon as it is known: all of them take an hour.
        Parallel.ForEach(fights.ToArray(), new ParallelOptions { MaxDegreeOfParallelism = AtOnce }, fight =>
        {
            var duels = Enumerable.Range(0, times).Select(_ => Duel.Read(Apart.Measure("duels", $"{fight.trial.Key} {fight.type}")[^1])).ToArray();
            lock (report) report.Line($"{fight.trial.Key} {fight.trial.Name,-22} {fight.type,-8} {Duel.Tell(duels)}");
        });
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
