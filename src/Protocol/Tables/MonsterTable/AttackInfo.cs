namespace TBL.MonsterTable;

/// <summary>The skills and attacks of a monster.</summary>
[Sheet]
public sealed partial class AttackInfo
{
    [Key] public readonly int Monster_id;
    [Length(31)] public readonly int[] Skill_Info;
    [Length(51)] public readonly int[] Attack_Info;
}
