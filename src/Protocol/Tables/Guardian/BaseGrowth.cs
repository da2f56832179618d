namespace TBL.Guardian;

/// <summary>Stats of a growth curve at a level.</summary>
[Sheet]
public sealed partial class BaseGrowth
{
    [Key] public readonly int ID; // GrowthTypeID + Level
    public readonly int GrowthTypeID; // the growth curve (named by the guardian rows)
    public readonly short Level;
    public readonly int MinExp; // accumulated experience at which the level begins
    public readonly int MaxExp; // accumulated experience at which the next level begins (exclusive bound of this level)
    public readonly int NeedExp; // experience needed within this level (gauge denominator)
    public readonly int RequireGold; // gold cost, per material guardian, of a growth (level-up) of a guardian at this level
    public readonly int GiveExp; // experience that a guardian at this level gives when consumed as growth material
    public readonly int EnchantRequireGold; // gold cost, per material, of an enchant of a guardian at this level
    [Length(2)] public readonly eStatType[] StatType; // stats that the guardian adds to its owner at this level
    [Length(2)] public readonly float[] StatValue; // values of StatType, paired by index
}
