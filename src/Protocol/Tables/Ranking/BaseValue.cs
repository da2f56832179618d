namespace TBL.Ranking;

/// <summary>Rules of the rankings; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    /// <summary>Time of day at which the daily rankings are renewed.</summary>
    public readonly TimeSpan DailyStartTime;
    /// <summary>Time of day at which the daily closed period ends (on the next day).</summary>
    public readonly TimeSpan DailyEndTime;
    /// <summary>Rank limit of the new-rank notice: a daily rank above this number raises no notice.</summary>
    public readonly int DailyLimitCount;
}
