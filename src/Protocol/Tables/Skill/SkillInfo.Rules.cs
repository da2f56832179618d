namespace TBL.Skill;

public sealed partial class SkillInfo
{
    /// <summary>So long a skill cools that a blow broke off before it struck.</summary>
    public const float SecondsAfterBreak = 1.5f;

    /// <summary>It has done its work with the press, whatever becomes of its motion.</summary>
    public bool WorksAtOnce => BuffGroupID > 0 || DebuffGroupID > 0;
}
