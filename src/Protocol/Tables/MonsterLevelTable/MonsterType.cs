namespace TBL.MonsterLevelTable;

/// <summary>Factors on the base stats by type of monster.</summary>
[Sheet]
public sealed partial class MonsterType
{
    [Key] public readonly int id; // what MonsterType_ID of a Monster row names
    public readonly eMonsterClassType MonsterClassType;
    public readonly eMonsterMoveType RoamingAnimation;
    public readonly eMonsterMoveType TraceAnimation;
    public readonly float HPRate; // multiplier of the base-level HP
    public readonly float AttackPowerRate; // multiplier of the base-level AttackPower
    public readonly float DefensePowerRate; // multiplier of the base-level DefensePower
    public readonly float CriticalAttackPossibilityRate;
    public readonly float CriticalAttackDamageIncreaseRatioRate;
    public readonly float HpRecovery;
    public readonly float FixedDamageAbsorption;
}
