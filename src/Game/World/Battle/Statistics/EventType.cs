/*
 * Says what kind of event BSMonitor records. Only the begin record carries the type; the end
 * record points back to it by the event's number.
 */
namespace BattleStatistics;

public enum EventType
{
    None = 0,
    Moribund = 1,
    Dead = 2,
    CutScene = 3,
    NormalAttack = 4,
    SkillAttack = 5,
    Heal = 6,
    Buff = 7,
    Debuff = 8,
    NormalAttackDamageTaken = 9,
    NormalAttackDamageDone = 10,
    SkillAttackDamageTaken = 11,
    SkillAttackDamageDone = 12,
    ExtraDamageTaken = 13,
    HealTaken = 14,
    HealDone = 15,
    State = 16,
    MecanimState = 17,
    Trace = 18,
    HighSpeedTrace = 19,
    Taunt = 20,
    Revive = 21,
    Taunted = 22,
}
