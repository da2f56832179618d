namespace TBL.PlayerSkillLevel;

/// <summary>A level of a player skill.</summary>
[Sheet]
public sealed partial class Info
{
    [Key] public readonly int Index;
    /// <summary>The player skill (Skill of PlayerSkill).</summary>
    public readonly int PlayerSkillID;
    /// <summary>The SkillInfo id that the player skill uses at this level.</summary>
    public readonly int TriggerSkillID;
    /// <summary>Skill level of this row.</summary>
    public readonly short Level;
    /// <summary>Character level needed to reach this level.</summary>
    public readonly short SkillLearnLevel;
    /// <summary>Not 0: the player skill that reaching this level opens.</summary>
    public readonly int OpenPlayerSkillID;
    /// <summary>Skill points that reaching this level costs.</summary>
    public readonly int NeedSkillPoint;
    /// <summary>Gold that reaching this level costs, before the VIP level's gold ratio.</summary>
    public readonly int NeedGold;
    /// <summary>Property mark of the level on the skill page.</summary>
    public readonly string SmallskillIconPath;
    /// <summary>Text id of the level's enchant description.</summary>
    public readonly int SkillEnchantDesc;
    /// <summary>Text id of the skill's detailed description at this level.</summary>
    public readonly int SkillDetailDesc;
    // Enchant kinds of this level, paired by position with ApplyTypeValue.
    [Length(5)] public readonly eSkillEnchantApplyType[] SkillEnchantApplyType;
    [Length(5)] public readonly float[] ApplyTypeValue;
}
