using System.Globalization;
using System.Numerics;

namespace Bench.Fight;

/// <summary>
/// Whom the story sends one to meet alone, against each class in ordinary things that fights by itself: "duels 124" the opponent of one quest, "duels 124 4 5" five times as a
/// Nimsa, the fourth class. Six fights go on at the same time.
/// </summary>
[Bench("duels")]
internal static class DuelsBench
{
    private const int AtOnce = 6, Times = 3, LeastPace = 95;

    /// <summary>Where nobody else joins in, and no gate is near.</summary>
    private static readonly (int Field, Vector3 Place) s_flats = (1101, new(24, 0, 2)), s_pines = (1102, new(3, 0, -22)), s_noonrain = (1104, new(-14, 0, -20)), s_shallows = (1105, new(0, 0, -22));

    /// <summary>With the level that they have where they live.</summary>
    private static readonly (int Quest, string Name, int Monster, short Level, int Count, (int Field, Vector3 Place) Ground)[] s_opponents =
    [
        (103, "Old Pincer", 2004, 2, 1, s_flats),
        (110, "Two Anchor Golems", 2007, 9, 2, s_pines),
        (115, "The Parasol", 2017, 16, 1, s_noonrain),
        (116, "The Downspout", 2018, 19, 1, s_noonrain),
        (118, "The Landlady's Sister", 2024, 21, 1, s_noonrain),
        (123, "The Weathercock", 2021, 28, 1, s_shallows),
        (124, "The Long Mooring", 2022, 30, 1, s_shallows),
    ];

    private static readonly eCharacterClassType[] s_classes = [.. Enum.GetValues<eCharacterClassType>().Skip(1)];

    public static void Run(Report report)
    {
        if (Apart.Part is { } part)
        {
            var (quest, type) = part.Split(' ') is [var first, var second] ? (Number(first), Enum.Parse<eCharacterClassType>(second)) : throw new FormatException(part);
            var (_, _, monster, level, count, ground) = Array.Find(s_opponents, opponent => opponent.Quest == quest);
            using var champion = new Champion(type, quest, ground.Field, ground.Place);
            Console.WriteLine(champion.Meet(monster, level, count));
            return;
        }
        var wanted = Environment.GetCommandLineArgs().SkipWhile(static word => word != "duels").Skip(1).Select(Number).ToArray();
        var times = wanted.ElementAtOrDefault(2) is > 0 and var wish ? wish : Times;
        var fights = from opponent in s_opponents
                     where wanted is [] or [0, ..] || opponent.Quest == wanted[0]
                     from type in s_classes
                     where wanted is not [_, > 0 and var place, ..] || type == s_classes[place - 1]
                     select (opponent, type);
        // Each is told as soon as it is known: all of them take half an hour.
        Parallel.ForEach(fights.ToArray(), new ParallelOptions { MaxDegreeOfParallelism = AtOnce }, fight =>
        {
            var duels = Enumerable.Range(0, times).Select(_ => Duel.Read(Apart.Measure("duels", $"{fight.opponent.Quest} {fight.type}")[^1])).ToArray();
            lock (report) report.Line($"{fight.opponent.Quest} {fight.opponent.Name,-22} {fight.type,-8} {Tell(duels)}");
        });
    }

    private static string Tell(Duel[] duels)
    {
        var left = duels.All(static duel => duel.IsWon) ? "" : FormattableString.Invariant($", the other had {Each(static duel => duel.Left)} % left");
        // A program that gets no time to run strikes less often than the service lets it be struck.
        var pace = duels.Min(static duel => duel.Pace) is < LeastPace and var slowest ? FormattableString.Invariant($" (on a machine too busy for it: at {slowest} % of the pace)") : "";
        return FormattableString.Invariant(
            $"won {duels.Count(static duel => duel.IsWon)} of {duels.Length} in {Each(static duel => duel.Seconds)} s, least health {Each(static duel => duel.Health)} %, potions {Each(static duel => duel.Potions)}{left}{pace}");

        string Each(Func<Duel, int> figure) => string.Join('/', duels.Select(figure));
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
