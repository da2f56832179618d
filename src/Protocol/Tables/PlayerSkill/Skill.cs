namespace TBL.PlayerSkill;

/// <summary>A skill as a player learns, links and equips it.</summary>
[Sheet]
public sealed partial class Skill
{
    [Key] public readonly int PlayerSkillID;
    public readonly short PlayerSkillFamilyID;
    public readonly int SkillLinkCount;
    public readonly eCharacterPostureType PostureType;
    public readonly eCharacterClassType ClassType;
    public readonly eSkillUseType SkillUseType;
    public readonly short SkillLinkIconID;
    public readonly short SkillLearnLevel;
    public readonly int StackID;
    public readonly int StackPoint;
    public readonly float CheckTime01;
    public readonly float CheckTime02;
}
