namespace TBL.PlayerSkill;

/// <summary>A skill as a player learns, links and equips it.</summary>
[Sheet]
public sealed partial class Skill
{
    [Key] public readonly int PlayerSkillID;
    /// <summary>Family of linked skills that share one skill button.</summary>
    public readonly short PlayerSkillFamilyID;
    /// <summary>Place of the skill in its family's chain, counted from 1.</summary>
    public readonly int SkillLinkCount;
    public readonly eCharacterPostureType PostureType;
    /// <summary>Class that owns the skill.</summary>
    public readonly eCharacterClassType ClassType;
    /// <summary>How the skill is used (call, charging, channeling and the rest).</summary>
    public readonly eSkillUseType SkillUseType;
    /// <summary>Link arrow on the skill page's slot: 0 none, n (from 1) the n-th arrow image.</summary>
    public readonly short SkillLinkIconID;
    public readonly short SkillLearnLevel;
    /// <summary>Player-skill id whose stack points this skill adds to.</summary>
    public readonly int StackID;
    /// <summary>Stack points held at most, and needed for use.</summary>
    public readonly int StackPoint;
    /// <summary>Charging and ChargingStack: charge time of this stage (the full charge is the sum over the family).</summary>
    public readonly float CheckTime01;
    /// <summary>Input window that opens when the active time ends.</summary>
    public readonly float CheckTime02;
}
