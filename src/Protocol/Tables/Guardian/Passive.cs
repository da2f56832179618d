namespace TBL.Guardian;

/// <summary>A passive skill of guardians at a level.</summary>
[Sheet]
public sealed partial class Passive
{
    [Key] public readonly int ID; // PassiveGroupID + Level
    public readonly int PassiveGroupID; // the passive group (named by the guardian row's PassiveGroupID slots)
    public readonly int PassiveName; // text id of the name
    public readonly int PassiveDesc; // text id of the description, formatted by TblGuardianPassive.GetDescText
    public readonly short Level; // level of the passive within its group
    public readonly int LevelUpProb;
    [Length(2)] public readonly eStatType[] StatType; // stats that the passive adds
    [Length(2)] public readonly float[] StatValue; // values of StatType, paired by index
    public readonly string PassiveIconResourcePath; // icon sprite name
}
