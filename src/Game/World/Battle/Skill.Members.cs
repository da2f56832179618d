namespace Game;

/// <summary>A skill of a character.</summary>
public partial class Skill
{
    public SkillInfo Info { get; set; } = new();
}
