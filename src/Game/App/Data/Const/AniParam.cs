/*
 * Gives compile-time names to the string keys of animator parameters, so that callers share one
 * spelling. The strings are the contract with the animator: renaming a constant is harmless, while
 * changing its value makes it name another parameter. Being constants, the values are copied into
 * the code that uses them when it is compiled.
 */
namespace Const;

/// <summary>Parameters of animators.</summary>
public static class AniParam
{
    public const string RUN_PRESS = "RunPress";
    public const string IS_WANDER = "IsWander";
    public const string FASTRUN_COND = "FastRunCond";
    public const string GUARD_PRESS = "GuardPress";
    public const string GUARD_TRIGGER = "GuardTrigger";
    public const string EVADE_PRESS = "EvadePress";
    /// <summary>
    /// The constant and its value put the words in a different order, so search for "CanEvade" when
    /// looking for the parameter itself; SMASH_CAN and "CanSmash" differ likewise.
    /// </summary>
    public const string EVADE_CAN = "CanEvade";
    public const string SUMMON_TRIGGER = "SummonTrigger";
    public const string DAMAGED_TRIGGER = "DamagedTrigger";
    /// <summary>
    /// The value says "Last", which the constant's name leaves out.
    /// </summary>
    public const string DAMAGED_TYPE = "LastDamagedType";
    public const string GUARD_BREAKED_TRIGGER = "GuardBreakedTrigger";
    public const string REVERSAL_GUARD_TRIGGER = "ReversalGuardTrigger";
    public const string REVERSAL_TRIGGER = "ReversalTrigger";
    public const string REVERSAL_COUNT = "ReversalCount";
    public const string ATTACK_TYPE = "AttackType";
    public const string ATTACK_PRESS = "AttackPress";
    public const string SMASH_CAN = "CanSmash";
    public const string SKILL1_TRIGGER = "Skill1Trigger";
    public const string SKILL2_TRIGGER = "Skill2Trigger";
    public const string SKILL3_TRIGGER = "Skill3Trigger";
    public const string SUMMON_SKILL_TRIGGER = "SummonSkillTrigger";
    public const string QTE1_TRIGGER = "QTE1Trigger";
    public const string QTE2_TRIGGER = "QTE2Trigger";
    public const string QTE3_TRIGGER = "QTE3Trigger";
    public const string DASH_TRIGGER = "DashTrigger";
    public const string DASH_COMPLETE = "DashComplete";
    public const string APPEAR_TRIGGER = "AppearTrigger";
    public const string VICTORY_TRIGGER = "VictoryTrigger";
    public const string DISAPPEAR = "Disappear";
    public const string OPEN_TRIGGER = "OpenTrigger";
    public const string CLOSE_TRIGGER = "CloseTrigger";
}
