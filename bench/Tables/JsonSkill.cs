/*
 * Holds one skill as plain settable properties, so that the JSON library can fill it through the
 * generated JsonSkillContext. TableBench builds its rows in this type, writes them as JSON, and
 * copies the same values into SkillInfo for the sheet. A property added here must also be passed
 * on there, or the two formats no longer carry the same data.
 */
using System.Text.Json.Serialization;

namespace Bench.Tables;

/// <summary>A row of the skill sheet as the JSON library reads it.</summary>
public sealed class JsonSkill
{
    public int Skill_ID { get; set; }
    public int Skill_GroupID { get; set; }
    public int SkillName { get; set; }
    public int SkillDesc { get; set; }
    public string triggerName { get; set; } = "";
    public int NextSkillID { get; set; }
    public int AnimationID { get; set; }
    /// <summary>
    /// The context sets no converter, so enums stand in the JSON as numbers, not as names.
    /// </summary>
    public eCharacterClassType ClassType { get; set; }
    public int BattleConditionInfoGroup { get; set; }
    public bool PhaseChangeCoolTimeReset { get; set; }
    public bool RealTimeCheck { get; set; }
    public AIEnemyTargetSortingRule SkillAiTarget { get; set; }
    public int Trigger_ID { get; set; }
    public int LDTriggerActionID { get; set; }
    public bool noTracing { get; set; }
    public bool OnlyTracing { get; set; }
    public bool useAttackInfo { get; set; }
    public bool CastingType { get; set; }
    public eIndicatorType IndicatorType { get; set; }
    public float castingTime { get; set; }
    public eTimingType coolTimeTimingType { get; set; }
    public float coolTime { get; set; }
    public bool isKnockBackImmune { get; set; }
    public int BuffGroupID { get; set; }
    public int BuffGroupApplyID { get; set; }
    public int DebuffGroupID { get; set; }
    public int DebuffGroupApplyID { get; set; }
    public int Summon_ID { get; set; }
    /// <summary>
    /// Starts empty and not null, so a row that leaves it out still has a string.
    /// </summary>
    public string skillIconResourcePath { get; set; } = "";
    public int messageID { get; set; }
    public float messageTime { get; set; }
    public int PCHeadMessage { get; set; }
    public float messageBlinkCycle { get; set; }
}

[JsonSerializable(typeof(JsonSkill[]))]
internal sealed partial class JsonSkillContext : JsonSerializerContext;
