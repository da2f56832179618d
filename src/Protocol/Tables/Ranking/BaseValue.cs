namespace TBL.Ranking;

/// <summary>Rules of the rankings; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly TimeSpan DailyStartTime; // time of day at which the daily rankings are renewed
    public readonly TimeSpan DailyEndTime; // time of day at which the daily closed period ends (on the next day)
    public readonly int DailyLimitCount; // rank limit of the new-rank notice: a daily rank above this number raises no notice
}
