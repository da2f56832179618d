namespace TBL.MonsterTable;

/// <summary>The skills and attacks of a monster.</summary>
[Sheet]
public sealed partial class AttackInfo
{
    [Key] public readonly int Monster_id; // the Monster_ID whose lists these are
    [Length(31)] public readonly int[] Skill_Info; // ids of TBL.Skill.SkillInfo rows in skill-slot order
    [Length(51)] public readonly int[] Attack_Info; // ids of TBL.Skill.Attack rows, the monster's attack list
}
