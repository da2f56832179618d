namespace TBL.PvpHonorBattle;

/// <summary>The hours of a day on which the battle opens; Sunday is 0.</summary>
[Sheet]
public sealed partial class Schedule
{
    [Key] public readonly int DayOfWeek;
    [Length(7)] public readonly short[] Open;
    [Length(7)] public readonly short[] Close;
}
