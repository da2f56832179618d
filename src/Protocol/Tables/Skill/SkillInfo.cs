namespace TBL.Skill;

/// <summary>A skill of a player class or a monster.</summary>
[Sheet]
public sealed partial class SkillInfo
{
    [Key] public readonly int Skill_ID;
    public readonly int Skill_GroupID;
    public readonly int SkillName;
    public readonly int SkillDesc;
    public readonly string triggerName;
    public readonly int NextSkillID;
    public readonly int AnimationID;
    public readonly eCharacterClassType ClassType;
    public readonly int BattleConditionInfoGroup;
    public readonly bool PhaseChangeCoolTimeReset;
    public readonly bool RealTimeCheck;
    public readonly AIEnemyTargetSortingRule SkillAiTarget;
    public readonly int Trigger_ID;
    public readonly int LDTriggerActionID;
    public readonly bool noTracing;
    public readonly bool OnlyTracing;
    public readonly bool useAttackInfo;
    public readonly bool CastingType;
    public readonly eIndicatorType IndicatorType;
    public readonly float castingTime;
    public readonly eTimingType coolTimeTimingType;
    public readonly float coolTime;
    public readonly bool isKnockBackImmune;
    public readonly int BuffGroupID;
    public readonly int BuffGroupApplyID;
    public readonly int DebuffGroupID;
    public readonly int DebuffGroupApplyID;
    public readonly int Summon_ID;
    public readonly string skillIconResourcePath;
    public readonly int messageID;
    public readonly float messageTime;
    public readonly int PCHeadMessage;
    public readonly float messageBlinkCycle;
}
