namespace TBL.MonsterLevelTable;

/// <summary>Factors on the base stats by type of monster.</summary>
[Sheet]
public sealed partial class MonsterType
{
    /// <summary>What MonsterType_ID of a Monster row names.</summary>
    [Key] public readonly int id;
    public readonly eMonsterClassType MonsterClassType;
    public readonly eMonsterMoveType RoamingAnimation;
    public readonly eMonsterMoveType TraceAnimation;
    /// <summary>Multiplier of the base-level HP.</summary>
    public readonly float HPRate;
    /// <summary>Multiplier of the base-level AttackPower.</summary>
    public readonly float AttackPowerRate;
    /// <summary>Multiplier of the base-level DefensePower.</summary>
    public readonly float DefensePowerRate;
    public readonly float CriticalAttackPossibilityRate;
    public readonly float CriticalAttackDamageIncreaseRatioRate;
    public readonly float HpRecovery;
    public readonly float FixedDamageAbsorption;
}
