namespace TBL.PvpHonorBattle;

/// <summary>The hours of a day on which the battle opens; Sunday is 0.</summary>
[Sheet]
public sealed partial class Schedule
{
    [Key] public readonly int DayOfWeek;
    [Length(7)] public readonly short[] Open; // hour (0–23) at which slot i of that day opens
    [Length(7)] public readonly short[] Close; // hour (1–24) at which slot i closes
}
