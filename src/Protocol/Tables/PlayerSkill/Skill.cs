namespace TBL.PlayerSkill;

/// <summary>A skill as a player learns, links and equips it.</summary>
[Sheet]
public sealed partial class Skill
{
    [Key] public readonly int PlayerSkillID;
    public readonly short PlayerSkillFamilyID; // family of linked skills that share one skill button
    public readonly int SkillLinkCount; // place of the skill in its family's chain, counted from 1
    public readonly eCharacterPostureType PostureType;
    public readonly eCharacterClassType ClassType; // class that owns the skill
    public readonly eSkillUseType SkillUseType; // how the skill is used (call, charging, channeling and the rest)
    public readonly short SkillLinkIconID; // link arrow on the skill page's slot: 0 none, n (from 1) the n-th arrow image
    public readonly short SkillLearnLevel;
    public readonly int StackID; // player-skill id whose stack points this skill adds to
    public readonly int StackPoint; // stack points held at most, and needed for use
    public readonly float CheckTime01; // charging and ChargingStack: charge time of this stage (the full charge is the sum over the family)
    public readonly float CheckTime02; // input window that opens when the active time ends
}
