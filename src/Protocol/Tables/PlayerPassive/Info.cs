namespace TBL.PlayerPassive;

/// <summary>A level of a passive skill.</summary>
[Sheet]
public sealed partial class Info
{
    [Key] public readonly int Index;
    public readonly int PlayerSkillID;
    public readonly int TriggerSkillID;
    public readonly short Level;
    public readonly short SkillLearnLevel;
    public readonly int OpenPlayerSkillID;
    public readonly int NeedSkillPoint;
    public readonly int NeedGold;
    public readonly string SmallskillIconPath;
    public readonly int SkillEnchantDesc;
    public readonly int SkillDetailDesc;
    [Length(5)] public readonly eSkillEnchantApplyType[] SkillEnchantApplyType;
    [Length(5)] public readonly float[] ApplyTypeValue;
}
