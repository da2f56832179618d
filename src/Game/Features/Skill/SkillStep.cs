namespace Game;

/// <summary>A level of a skill, and what learning it takes.</summary>
/// <param name="LearnLevel">The level that the character needs.</param>
/// <param name="Opens">Above 0, the skill that can be learnt from then on.</param>
/// <param name="Gold">What this character pays.</param>
/// <param name="Mark">The sign of what it is good for, or nothing.</param>
internal readonly record struct SkillStep(int Skill, int Level, int LearnLevel, int Opens, int Points, int Gold, string Mark)
{
    public Sprite? MarkSprite => Mark.Length > 0 ? Global.UIManager.GetIconSprite(Mark, true) : null;
}
