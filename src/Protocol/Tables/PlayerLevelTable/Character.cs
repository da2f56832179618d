namespace TBL.PlayerLevelTable;

/// <summary>Base stats of a class at a level; the levels of a class ascend from 1 without gaps.</summary>
[Sheet]
public sealed partial class Character
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType;
    /// <summary>Character level the row describes.</summary>
    public readonly short Level;
    /// <summary>Lowest experience of the level.</summary>
    public readonly long MinExp;
    /// <summary>Highest experience of the level.</summary>
    public readonly long MaxExp;
    public readonly long NeedExp;
    public readonly int MaxStamina;
    /// <summary>Base value of Max_Hp.</summary>
    public readonly int HP;
    /// <summary>Base value of AttackPower.</summary>
    public readonly int AttackPower;
    /// <summary>Base value of DefensePower.</summary>
    public readonly int DefensePower;
    /// <summary>Base value of Critical_Rate.</summary>
    public readonly float CriticalAttackPossibility;
    /// <summary>Base value of Critical_Damage_Ratio.</summary>
    public readonly float CriticalAttackDamageIncreaseRatio;
    public readonly int FixedDamage;
    public readonly int FixedDamageAbsorption;
    /// <summary>Base value of HP_Regen_Per_Recovery.</summary>
    public readonly float HpRecovery;
    /// <summary>Base value of Attack_Speed_Ratio.</summary>
    public readonly float AttackMotionSpeed;
    /// <summary>Base value of Moving_Speed_Ratio.</summary>
    public readonly float MovingMotionSpeed;
    /// <summary>Skill points the level grants.</summary>
    public readonly int LevelUpRewardSkillPoint;
    /// <summary>When a level-up passes this level and the value is above 0.</summary>
    public readonly int ContentsPopupGroup;
}
