namespace TBL.PvpHonorBattle;

/// <summary>The hours of a day on which the battle opens; Sunday is 0.</summary>
[Sheet]
public sealed partial class Schedule
{
    [Key] public readonly int DayOfWeek;
    /// <summary>Hour (0–23) at which slot i of that day opens.</summary>
    [Length(7)] public readonly short[] Open;
    /// <summary>Hour (1–24) at which slot i closes.</summary>
    [Length(7)] public readonly short[] Close;
}
