namespace TBL.Ranking;

/// <summary>Rules of the rankings; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly TimeSpan DailyStartTime;
    public readonly TimeSpan DailyEndTime;
    public readonly int DailyLimitCount;
}
