namespace TBL.MonsterLevelTable;

/// <summary>Base stats of monsters at a level.</summary>
[Sheet]
public sealed partial class MonsterBaseLevel
{
    [Key] public readonly short Level; // the monster level
    public readonly int HP; // base hit points at this level
    public readonly int AttackPower; // base attack power at this level
    public readonly int DefensePower; // base defence power at this level
    public readonly float CriticalAttackPossibility;
    public readonly float CriticalAttackDamageIncreaseRatio;
    public readonly float AttackMotionSpeed;
    public readonly float MovingMotionSpeed;
}
