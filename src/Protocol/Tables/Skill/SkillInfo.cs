namespace TBL.Skill;

/// <summary>A skill of a player class or a monster.</summary>
[Sheet]
public sealed partial class SkillInfo
{
    [Key] public readonly int Skill_ID;
    public readonly int Skill_GroupID;
    /// <summary>Text id of the skill's name.</summary>
    public readonly int SkillName;
    /// <summary>Message id of the skill's description.</summary>
    public readonly int SkillDesc;
    public readonly string triggerName;
    public readonly int NextSkillID;
    public readonly int AnimationID;
    /// <summary>Player class of the skill.</summary>
    public readonly eCharacterClassType ClassType;
    /// <summary>Key of a battle-condition group whose conditions the skill carries.</summary>
    public readonly int BattleConditionInfoGroup;
    public readonly bool PhaseChangeCoolTimeReset;
    public readonly bool RealTimeCheck;
    public readonly AIEnemyTargetSortingRule SkillAiTarget;
    /// <summary>Above 0: the skill has its own animator parameter (from triggerName), reset when the skill stops.</summary>
    public readonly int Trigger_ID;
    public readonly int LDTriggerActionID;
    public readonly bool noTracing;
    public readonly bool OnlyTracing;
    /// <summary>Whether an attack that has the id of a skill takes its SimpleHit shape.</summary>
    public readonly bool useAttackInfo;
    /// <summary>With castingTime &gt; 0: the boss gauge shows a casting bar for this skill.</summary>
    public readonly bool CastingType;
    /// <summary>When the skill's telegraph (Indicator) shows.</summary>
    public readonly eIndicatorType IndicatorType;
    public readonly float castingTime;
    public readonly eTimingType coolTimeTimingType;
    public readonly float coolTime;
    /// <summary>The user cannot be knocked back while the skill is in use.</summary>
    public readonly bool isKnockBackImmune;
    /// <summary>Buff group of the skill: the BuffInfo rows with this GroupID are the buffs it grants.</summary>
    public readonly int BuffGroupID;
    public readonly int BuffGroupApplyID;
    public readonly int DebuffGroupID;
    public readonly int DebuffGroupApplyID;
    /// <summary>Above 0: key of the Summon row.</summary>
    public readonly int Summon_ID;
    /// <summary>Sprite name of the skill icon in the icon atlas "AT_HUD".</summary>
    public readonly string skillIconResourcePath;
    /// <summary>Message id shown to the other side when the skill is used, if messageTime is above 0.</summary>
    public readonly int messageID;
    /// <summary>How long that message stays.</summary>
    public readonly float messageTime;
    /// <summary>Message id said over the heads of the other side when the skill is used.</summary>
    public readonly int PCHeadMessage;
    /// <summary>Blink cycle of that screen message.</summary>
    public readonly float messageBlinkCycle;
}
