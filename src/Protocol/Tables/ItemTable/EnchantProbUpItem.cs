namespace TBL.ItemTable;

/// <summary>Items that help an enchant, and the weekly hours when all succeed more often (in the first row).</summary>
[Sheet]
public sealed partial class EnchantProbUpItem
{
    [Key] public readonly int ID; // item id of the chance item
    public readonly float EnchantSuccessProb; // success chance the item adds, as a fraction of 1
    public readonly float EnchantBigSuccessProb;
    [Length(2)] public readonly eDayOfWeek[] SpecialProbUpDay; // days of the event windows
    [Length(2)] public readonly TimeSpan[] StartTime; // start time of day of each window, paired with SpecialProbUpDay by position
    [Length(2)] public readonly TimeSpan[] EndTime; // end time of day of each window, paired by position
    public readonly float OverrideSuccessProb;
}
