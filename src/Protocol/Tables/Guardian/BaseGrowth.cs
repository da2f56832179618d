namespace TBL.Guardian;

/// <summary>Stats of a growth curve at a level.</summary>
[Sheet]
public sealed partial class BaseGrowth
{
    [Key] public readonly int ID;
    public readonly int GrowthTypeID;
    public readonly short Level;
    public readonly int MinExp;
    public readonly int MaxExp;
    public readonly int NeedExp;
    public readonly int RequireGold;
    public readonly int GiveExp;
    public readonly int EnchantRequireGold;
    [Length(2)] public readonly eStatType[] StatType;
    [Length(2)] public readonly float[] StatValue;
}
