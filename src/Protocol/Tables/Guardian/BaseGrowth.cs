namespace TBL.Guardian;

/// <summary>Stats of a growth curve at a level.</summary>
[Sheet]
public sealed partial class BaseGrowth
{
    /// <summary>GrowthTypeID + Level.</summary>
    [Key] public readonly int ID;
    /// <summary>The growth curve (named by the guardian rows).</summary>
    public readonly int GrowthTypeID;
    public readonly short Level;
    /// <summary>Accumulated experience at which the level begins.</summary>
    public readonly int MinExp;
    /// <summary>Accumulated experience at which the next level begins (exclusive bound of this level).</summary>
    public readonly int MaxExp;
    /// <summary>Experience needed within this level (gauge denominator).</summary>
    public readonly int NeedExp;
    /// <summary>Gold cost, per material guardian, of a growth (level-up) of a guardian at this level.</summary>
    public readonly int RequireGold;
    /// <summary>Experience that a guardian at this level gives when consumed as growth material.</summary>
    public readonly int GiveExp;
    /// <summary>Gold cost, per material, of an enchant of a guardian at this level.</summary>
    public readonly int EnchantRequireGold;
    /// <summary>Stats that the guardian adds to its owner at this level.</summary>
    [Length(2)] public readonly eStatType[] StatType;
    /// <summary>Values of StatType, paired by index.</summary>
    [Length(2)] public readonly float[] StatValue;
}
