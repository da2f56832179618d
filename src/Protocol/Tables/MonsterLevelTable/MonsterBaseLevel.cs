namespace TBL.MonsterLevelTable;

/// <summary>Base stats of monsters at a level.</summary>
[Sheet]
public sealed partial class MonsterBaseLevel
{
    [Key] public readonly short Level;
    public readonly int HP;
    public readonly int AttackPower;
    public readonly int DefensePower;
    public readonly float CriticalAttackPossibility;
    public readonly float CriticalAttackDamageIncreaseRatio;
    public readonly float AttackMotionSpeed;
    public readonly float MovingMotionSpeed;
}
