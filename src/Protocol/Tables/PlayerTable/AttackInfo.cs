namespace TBL.PlayerTable;

/// <summary>The attacks and skills of a class.</summary>
[Sheet]
public sealed partial class AttackInfo
{
    [Key] public readonly eCharacterClassType ClassType;
    [Length(61)] public readonly int[] PVE_Skill_Info;
    /// <summary>Keys of TBL.Skill.Attack rows.</summary>
    [Length(70)] public readonly int[] PVE_Attack_Info;
}
