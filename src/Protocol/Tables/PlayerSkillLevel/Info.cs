namespace TBL.PlayerSkillLevel;

/// <summary>A level of a player skill.</summary>
[Sheet]
public sealed partial class Info
{
    [Key] public readonly int Index;
    public readonly int PlayerSkillID; // the player skill (Skill of PlayerSkill)
    public readonly int TriggerSkillID; // the SkillInfo id that the player skill uses at this level
    public readonly short Level; // skill level of this row
    public readonly short SkillLearnLevel; // character level needed to reach this level
    public readonly int OpenPlayerSkillID; // not 0: the player skill that reaching this level opens
    public readonly int NeedSkillPoint; // skill points that reaching this level costs
    public readonly int NeedGold; // gold that reaching this level costs, before the VIP level's gold ratio
    public readonly string SmallskillIconPath; // property mark of the level on the skill page
    public readonly int SkillEnchantDesc; // text id of the level's enchant description
    public readonly int SkillDetailDesc; // text id of the skill's detailed description at this level
    // Enchant kinds of this level, paired by position with ApplyTypeValue.
    [Length(5)] public readonly eSkillEnchantApplyType[] SkillEnchantApplyType;
    [Length(5)] public readonly float[] ApplyTypeValue;
}
