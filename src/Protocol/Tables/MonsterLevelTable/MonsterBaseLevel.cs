namespace TBL.MonsterLevelTable;

/// <summary>Base stats of monsters at a level.</summary>
[Sheet]
public sealed partial class MonsterBaseLevel
{
    /// <summary>The monster level.</summary>
    [Key] public readonly short Level;
    /// <summary>Base hit points at this level.</summary>
    public readonly int HP;
    /// <summary>Base attack power at this level.</summary>
    public readonly int AttackPower;
    /// <summary>Base defence power at this level.</summary>
    public readonly int DefensePower;
    public readonly float CriticalAttackPossibility;
    public readonly float CriticalAttackDamageIncreaseRatio;
    public readonly float AttackMotionSpeed;
    public readonly float MovingMotionSpeed;
}
