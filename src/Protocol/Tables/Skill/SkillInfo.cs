namespace TBL.Skill;

/// <summary>A skill of a player class or a monster.</summary>
[Sheet]
public sealed partial class SkillInfo
{
    [Key] public readonly int Skill_ID;
    public readonly int Skill_GroupID;
    public readonly int SkillName; // text id of the skill's name
    public readonly int SkillDesc; // message id of the skill's description
    public readonly string triggerName;
    public readonly int NextSkillID;
    public readonly int AnimationID;
    public readonly eCharacterClassType ClassType; // player class of the skill
    public readonly int BattleConditionInfoGroup; // key of a battle-condition group whose conditions the skill carries
    public readonly bool PhaseChangeCoolTimeReset;
    public readonly bool RealTimeCheck;
    public readonly AIEnemyTargetSortingRule SkillAiTarget;
    public readonly int Trigger_ID; // above 0: the skill has its own animator parameter (from triggerName), reset when the skill stops
    public readonly int LDTriggerActionID;
    public readonly bool noTracing;
    public readonly bool OnlyTracing;
    public readonly bool useAttackInfo; // whether an attack that has the id of a skill takes its SimpleHit shape
    public readonly bool CastingType; // with castingTime > 0: the boss gauge shows a casting bar for this skill
    public readonly eIndicatorType IndicatorType; // when the skill's telegraph (Indicator) shows
    public readonly float castingTime;
    public readonly eTimingType coolTimeTimingType;
    public readonly float coolTime;
    public readonly bool isKnockBackImmune; // the user cannot be knocked back while the skill is in use
    public readonly int BuffGroupID; // buff group of the skill: the BuffInfo rows with this GroupID are the buffs it grants
    public readonly int BuffGroupApplyID;
    public readonly int DebuffGroupID;
    public readonly int DebuffGroupApplyID;
    public readonly int Summon_ID; // above 0: key of the Summon row
    public readonly string skillIconResourcePath; // sprite name of the skill icon in the icon atlas "AT_HUD"
    public readonly int messageID; // message id shown to the other side when the skill is used, if messageTime is above 0
    public readonly float messageTime; // how long that message stays
    public readonly int PCHeadMessage; // message id said over the heads of the other side when the skill is used
    public readonly float messageBlinkCycle; // blink cycle of that screen message
}
