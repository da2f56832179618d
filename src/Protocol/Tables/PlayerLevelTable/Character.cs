namespace TBL.PlayerLevelTable;

/// <summary>Base stats of a class at a level; the levels of a class ascend from 1 without gaps.</summary>
[Sheet]
public sealed partial class Character
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType;
    public readonly short Level; // character level the row describes
    public readonly long MinExp; // lowest experience of the level
    public readonly long MaxExp; // highest experience of the level
    public readonly long NeedExp;
    public readonly int MaxStamina;
    public readonly int HP; // base value of Max_Hp
    public readonly int AttackPower; // base value of AttackPower
    public readonly int DefensePower; // base value of DefensePower
    public readonly float CriticalAttackPossibility; // base value of Critical_Rate
    public readonly float CriticalAttackDamageIncreaseRatio; // base value of Critical_Damage_Ratio
    public readonly int FixedDamage;
    public readonly int FixedDamageAbsorption;
    public readonly float HpRecovery; // base value of HP_Regen_Per_Recovery
    public readonly float AttackMotionSpeed; // base value of Attack_Speed_Ratio
    public readonly float MovingMotionSpeed; // base value of Moving_Speed_Ratio
    public readonly int LevelUpRewardSkillPoint; // skill points the level grants
    public readonly int ContentsPopupGroup; // when a level-up passes this level and the value is above 0
}
