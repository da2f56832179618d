using AI;
using CharacterSystem;
using TBL.Skill;

namespace Game;

/// <summary>What the tables say of a skill.</summary>
public sealed class SkillInfo : Info
{
    /// <summary>The animator's parameter of the skill: its trigger's name without the digits.</summary>
    public int TriggerNameHash { get; set; }

    /// <summary>Which of the skills' motions plays.</summary>
    public int triggerIndex;

    public Sprite? skillIcon;
    public string skillName = "";
    public string desc = "Skill";
    public bool isSummonSkill;

    /// <summary>When a character that fights by itself may use it.</summary>
    public List<BattleCondition> battleConditionList { get; } = [];

    public TBL.Skill.SkillInfo? _tblSkill;

    public Summon? _tblSummon;

    /// <summary>Its row as a player's skill; none for monsters.</summary>
    public TBL.PlayerSkill.Skill? _tblPlayerSkill;

    /// <summary>The mark on the ground that warns of it.</summary>
    public Indicator? _tbleIndicator;
}
