namespace TBL.MonsterLevelTable;

/// <summary>Factors on the base stats by type of monster.</summary>
[Sheet]
public sealed partial class MonsterType
{
    [Key] public readonly int id;
    public readonly eMonsterClassType MonsterClassType;
    public readonly eMonsterMoveType RoamingAnimation;
    public readonly eMonsterMoveType TraceAnimation;
    public readonly float HPRate;
    public readonly float AttackPowerRate;
    public readonly float DefensePowerRate;
    public readonly float CriticalAttackPossibilityRate;
    public readonly float CriticalAttackDamageIncreaseRatioRate;
    public readonly float HpRecovery;
    public readonly float FixedDamageAbsorption;
}
