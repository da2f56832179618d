using System.Globalization;

namespace Bench.Fight;

/// <summary>How a fight went.</summary>
/// <param name="Health">The least that the character had, in hundredths; 0 when it fell.</param>
/// <param name="Left">What the other had left, in hundredths.</param>
/// <param name="Pace">How fast the program ran, in hundredths of the real time.</param>
internal readonly record struct Duel(int Seconds, int Health, int Left, int Potions, int Pace)
{
    private const int LeastPace = 95;

    public static Duel Read(string line) =>
        line.Split(' ').Select(static number => int.Parse(number, CultureInfo.InvariantCulture)).ToArray() is [var seconds, var health, var left, var potions, var pace]
            ? new Duel(seconds, health, left, potions, pace) : throw new FormatException(line);

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Seconds} {Health} {Left} {Potions} {Pace}");

    /// <summary>Of the same fight, fought several times.</summary>
    public static string Tell(Duel[] duels)
    {
        var won = duels.Count(static duel => duel.Left == 0);
        var left = won == duels.Length ? "" : FormattableString.Invariant($", the other had {Each(static duel => duel.Left)} % left");
        // A program that gets no time to run strikes less often than the service lets it be struck.
        var pace = duels.Min(static duel => duel.Pace) is < LeastPace and var slowest ? FormattableString.Invariant($" (on a machine too busy for it: at {slowest} % of the pace)") : "";
        return FormattableString.Invariant($"won {won} of {duels.Length} in {Each(static duel => duel.Seconds)} s, least health {Each(static duel => duel.Health)} %, potions {Each(static duel => duel.Potions)}{left}{pace}");

        string Each(Func<Duel, int> figure) => string.Join('/', duels.Select(figure));
    }
}
