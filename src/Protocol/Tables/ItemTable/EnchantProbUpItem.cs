namespace TBL.ItemTable;

/// <summary>Items that help an enchant, and the weekly hours when all succeed more often (in the first row).</summary>
[Sheet]
public sealed partial class EnchantProbUpItem
{
    /// <summary>Item id of the chance item.</summary>
    [Key] public readonly int ID;
    /// <summary>Success chance the item adds, as a fraction of 1.</summary>
    public readonly float EnchantSuccessProb;
    public readonly float EnchantBigSuccessProb;
    /// <summary>Days of the event windows.</summary>
    [Length(2)] public readonly eDayOfWeek[] SpecialProbUpDay;
    /// <summary>Start time of day of each window, paired with SpecialProbUpDay by position.</summary>
    [Length(2)] public readonly TimeSpan[] StartTime;
    /// <summary>End time of day of each window, paired by position.</summary>
    [Length(2)] public readonly TimeSpan[] EndTime;
    public readonly float OverrideSuccessProb;
}
