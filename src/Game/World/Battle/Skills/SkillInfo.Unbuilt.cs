using CharacterSystem;
using TBL.Skill;

namespace Game;

/// <summary>What the tables say of a skill.</summary>
public partial class SkillInfo : Info
{
    public Sprite? skillIcon;
    public string skillName = "";

    public TBL.Skill.SkillInfo? _tblSkill;

    /// <summary>The mark on the ground that warns of it.</summary>
    public Indicator? _tbleIndicator;

    /// <summary>Its row as a player's skill; none for monsters.</summary>
    public TBL.PlayerSkill.Skill? _tblPlayerSkill;
}
