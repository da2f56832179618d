namespace Game;

public static partial class DailyDungeonManager
{
    /// <summary>What is left of the run.</summary>
    public static TimeSpan DailyDungeonTimeSpan => Unbuilt.Answer(TimeSpan.MinValue);
}
