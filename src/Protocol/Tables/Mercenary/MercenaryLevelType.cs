namespace TBL.Mercenary;

/// <summary>Stats of a type of mercenary at a level.</summary>
[Sheet]
public sealed partial class MercenaryLevelType
{
    [Key] public readonly int index;
    public readonly int MercenaryTypeID;
    public readonly short Level;
    public readonly int HP;
    public readonly int AttackPower;
    public readonly int DefensePower;
    public readonly float CriticalAttackPossibility;
    /// <summary>Critical damage ratio.</summary>
    public readonly float CriticalAttackDamageIncreaseRatio;
}
