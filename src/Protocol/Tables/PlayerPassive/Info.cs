namespace TBL.PlayerPassive;

/// <summary>A level of a passive skill.</summary>
[Sheet]
public sealed partial class Info
{
    [Key] public readonly int Index;
    public readonly int SkillSetID; // the skill page lists passives set by set
    public readonly int PassiveID; // what UIInfo and the records of the character name
    public readonly short Level;
    public readonly eCharacterClassType ClassType;
    public readonly int OpenPassiveID; // the passive that reaching this level opens
    public readonly ePassiveOpenSkillType PassiveOpenSkillType;
    public readonly short SkillLearnLevel; // character level needed to reach this level
    public readonly int NeedSkillPoint; // skill points that reaching this level costs
    public readonly int NeedGold; // gold that reaching this level costs, before the VIP level's gold ratio
    public readonly int PassiveEnchantDesc; // text id of the level's enchant description
    public readonly int PassiveDetailDesc; // text id of the passive's detailed description
    [Length(3)] public readonly eStatType[] StatType; // stats the passive adds, paired by position with StatValue
    [Length(3)] public readonly float[] StatValue;
}
