namespace TBL.ItemTable;

/// <summary>Items that help an enchant, and the weekly hours when all succeed more often (in the first row).</summary>
[Sheet]
public sealed partial class EnchantProbUpItem
{
    [Key] public readonly int ID;
    public readonly float EnchantSuccessProb;
    public readonly float EnchantBigSuccessProb;
    [Length(2)] public readonly eDayOfWeek[] SpecialProbUpDay;
    [Length(2)] public readonly TimeSpan[] StartTime;
    [Length(2)] public readonly TimeSpan[] EndTime;
    public readonly float OverrideSuccessProb;
}
