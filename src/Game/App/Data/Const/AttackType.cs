namespace Const;

/// <summary>The attacks of an animator. Some have several names.</summary>
public enum AttackType
{
    None = 0,
    Attack = 1,
    Attack1 = 1,
    Attack2 = 2,
    Skill1 = 3,
    Skill2 = 4,
    Skill3 = 5,
    QTE1 = 6,
    QTE2 = 7,
    QTE3 = 8,
    Reversal = 9,
    Guard_UI = 9,
    Reversal1 = 9,
    Reversal2 = 10,
    Reversal3 = 11,
    AppearAttack = 12,
}
