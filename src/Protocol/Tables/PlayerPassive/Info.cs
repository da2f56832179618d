namespace TBL.PlayerPassive;

/// <summary>A level of a passive skill.</summary>
[Sheet]
public sealed partial class Info
{
    [Key] public readonly int Index;
    /// <summary>The skill page lists passives set by set.</summary>
    public readonly int SkillSetID;
    /// <summary>What UIInfo and the records of the character name.</summary>
    public readonly int PassiveID;
    public readonly short Level;
    public readonly eCharacterClassType ClassType;
    /// <summary>The passive that reaching this level opens.</summary>
    public readonly int OpenPassiveID;
    public readonly ePassiveOpenSkillType PassiveOpenSkillType;
    /// <summary>Character level needed to reach this level.</summary>
    public readonly short SkillLearnLevel;
    /// <summary>Skill points that reaching this level costs.</summary>
    public readonly int NeedSkillPoint;
    /// <summary>Gold that reaching this level costs, before the VIP level's gold ratio.</summary>
    public readonly int NeedGold;
    /// <summary>Text id of the level's enchant description.</summary>
    public readonly int PassiveEnchantDesc;
    /// <summary>Text id of the passive's detailed description.</summary>
    public readonly int PassiveDetailDesc;
    /// <summary>Stats the passive adds, paired by position with StatValue.</summary>
    [Length(3)] public readonly eStatType[] StatType;
    [Length(3)] public readonly float[] StatValue;
}
