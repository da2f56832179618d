namespace TBL.Guardian;

/// <summary>A passive skill of guardians at a level.</summary>
[Sheet]
public sealed partial class Passive
{
    /// <summary>PassiveGroupID + Level.</summary>
    [Key] public readonly int ID;
    /// <summary>The passive group (named by the guardian row's PassiveGroupID slots).</summary>
    public readonly int PassiveGroupID;
    /// <summary>Text id of the name.</summary>
    public readonly int PassiveName;
    /// <summary>Text id of the description, formatted by TblGuardianPassive.GetDescText.</summary>
    public readonly int PassiveDesc;
    /// <summary>Level of the passive within its group.</summary>
    public readonly short Level;
    public readonly int LevelUpProb;
    /// <summary>Stats that the passive adds.</summary>
    [Length(2)] public readonly eStatType[] StatType;
    /// <summary>Values of StatType, paired by index.</summary>
    [Length(2)] public readonly float[] StatValue;
    /// <summary>Icon sprite name.</summary>
    public readonly string PassiveIconResourcePath;
}
