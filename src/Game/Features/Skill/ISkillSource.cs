using DB;

namespace Game;

/// <summary>What the skill pages ask of a kind of skills: of those that are cast, and of those that always work.</summary>
internal interface ISkillSource
{
    static readonly ISkillSource Active = new ActiveSkills();
    static readonly ISkillSource Passive = new PassiveSkills();

    /// <summary>0 until it is learnt.</summary>
    int HeldLevel(int skill);

    int MostLevel(int skill);

    /// <summary>None for a skill without rows.</summary>
    SkillLook? LookOf(int skill);

    SkillStep? StepOf(int skill, int level);

    /// <summary>The level of another skill that opens this one; none for what is open from the start.</summary>
    SkillStep? OpenerOf(int skill);

    /// <summary>What the skill does at a level.</summary>
    string Describe(int skill, int level);

    /// <summary>What a level adds to the one before.</summary>
    string DescribeGain(int skill, int level);

    bool IsOpen(int skill) => OpenerOf(skill) is not { } opener || HeldLevel(opener.Skill) >= opener.Level;

    /// <summary>The level to learn next; the last one for who knows it.</summary>
    int NextLevel(int skill) => Math.Min(HeldLevel(skill) + 1, MostLevel(skill));

    /// <summary>Whether the character could learn the next level now.</summary>
    bool CanRaise(int skill) =>
        StepOf(skill, HeldLevel(skill) + 1) is { } next && IsOpen(skill) && RecordHost.Player.IsAvailableLearnSkill(next.LearnLevel, next.Points, next.Gold);
}
