namespace TBL.Guardian;

/// <summary>A passive skill of guardians at a level.</summary>
[Sheet]
public sealed partial class Passive
{
    [Key] public readonly int ID;
    public readonly int PassiveGroupID;
    public readonly int PassiveName;
    public readonly int PassiveDesc;
    public readonly short Level;
    public readonly int LevelUpProb;
    [Length(2)] public readonly eStatType[] StatType;
    [Length(2)] public readonly float[] StatValue;
    public readonly string PassiveIconResourcePath;
}
