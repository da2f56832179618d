namespace Game;

public static partial class DailyDungeonManager
{
    /// <summary>What is left of the run.</summary>
    public static TimeSpan DailyDungeonTimeSpan { get; private set; } = TimeSpan.MinValue;

    public static void Clear() => Unbuilt.Tell();
}
