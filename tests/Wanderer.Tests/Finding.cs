using System.Text.RegularExpressions;

namespace Game.Tests.Wandering;

/// <summary>Something that should not be, and how to get there again: all presses of the play, and how many of them were done since all was well.</summary>
internal sealed partial record Finding(string What, Beginning Beginning, int Seed, List<Press> Presses, int Last)
{
    /// <summary>The same for all that only numbers tell apart.</summary>
    public string Kind => KindOf(What);

    /// <summary>What one pastes to see it again.</summary>
    public string Line => $"artifacts/bin/Wanderer.Tests/release/Wanderer.Tests again {Beginning.Name} {Seed} '{Press.TellAll(Presses)}'";

    public static string KindOf(string what) => Numbers().Replace(what.Split('\n')[0], "0");

    public override string ToString() => $"{What}\n  {Line}";

    [GeneratedRegex(@"\d+")]
    private static partial Regex Numbers();
}
