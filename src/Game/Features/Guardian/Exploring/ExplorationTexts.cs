namespace Game;

internal static class ExplorationTexts
{
    /// <summary>How long it takes, or still takes.</summary>
    public static readonly TimeTexts Duration = new(Hours: 68600007, Minutes: 925000638, Seconds: 925000639);

    public static readonly TimeTexts Remaining = new(Hours: 68600008, Over: 68600016);
}
