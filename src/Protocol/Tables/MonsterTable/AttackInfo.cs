namespace TBL.MonsterTable;

/// <summary>The skills and attacks of a monster.</summary>
[Sheet]
public sealed partial class AttackInfo
{
    /// <summary>The Monster_ID whose lists these are.</summary>
    [Key] public readonly int Monster_id;
    /// <summary>Ids of TBL.Skill.SkillInfo rows in skill-slot order.</summary>
    [Length(31)] public readonly int[] Skill_Info;
    /// <summary>Ids of TBL.Skill.Attack rows, the monster's attack list.</summary>
    [Length(51)] public readonly int[] Attack_Info;
}
