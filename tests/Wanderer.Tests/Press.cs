using System.Globalization;

namespace Game.Tests.Wandering;

/// <summary>One thing that a player does, or that happens to him, and how many frames he lets pass afterwards. Its text can be done again.</summary>
internal readonly record struct Press(PressKind Kind, string What, int Rest)
{
    /// <summary>Presses one after another, as <see cref="ReadAll"/> takes them.</summary>
    public static string TellAll(IEnumerable<Press> presses) => string.Join("; ", presses);

    public static List<Press> ReadAll(string text) => [.. text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(Read)];

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Kind} {What} {Rest}");

    private static Press Read(string text) => text.Split(' ') is [var kind, .. var what, var rest]
        ? new(Enum.Parse<PressKind>(kind), string.Join(' ', what), int.Parse(rest, CultureInfo.InvariantCulture))
        : throw new FormatException($"\"{text}\" is nothing that one can do.");
}
