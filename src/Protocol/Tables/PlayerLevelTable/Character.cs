namespace TBL.PlayerLevelTable;

/// <summary>Base stats of a class at a level; the levels of a class ascend from 1 without gaps.</summary>
[Sheet]
public sealed partial class Character
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType;
    public readonly short Level;
    public readonly long MinExp;
    public readonly long MaxExp;
    public readonly long NeedExp;
    public readonly int MaxStamina;
    public readonly int HP;
    public readonly int AttackPower;
    public readonly int DefensePower;
    public readonly float CriticalAttackPossibility;
    public readonly float CriticalAttackDamageIncreaseRatio;
    public readonly int FixedDamage;
    public readonly int FixedDamageAbsorption;
    public readonly float HpRecovery;
    public readonly float AttackMotionSpeed;
    public readonly float MovingMotionSpeed;
    public readonly int LevelUpRewardSkillPoint;
    public readonly int ContentsPopupGroup;
}
