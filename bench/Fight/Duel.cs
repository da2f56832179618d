using System.Globalization;

namespace Bench.Fight;

/// <summary>How a fight went.</summary>
/// <param name="Health">The least that the character had, in hundredths; 0 when it fell.</param>
/// <param name="Left">What the other had left, in hundredths.</param>
/// <param name="Pace">How fast the program ran, in hundredths of the real time.</param>
internal readonly record struct Duel(int Seconds, int Health, int Left, int Potions, int Pace)
{
    public bool IsWon => Left == 0 && Health > 0;

    public static Duel Read(string line) =>
        line.Split(' ').Select(static number => int.Parse(number, CultureInfo.InvariantCulture)).ToArray() is [var seconds, var health, var left, var potions, var pace]
            ? new Duel(seconds, health, left, potions, pace) : throw new FormatException(line);

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Seconds} {Health} {Left} {Potions} {Pace}");
}
