namespace TBL.Guardian;

/// <summary>An active skill of guardians.</summary>
[Sheet]
public sealed partial class Active
{
    [Key] public readonly int ID;
    public readonly int ActiveName;
    public readonly int ActiveDesc;
    public readonly byte CoolTimeGroupID;
    public readonly float DurationTime;
    [Length(3)] public readonly eStatType[] StatType;
    [Length(3)] public readonly float[] StatValue;
    public readonly int TransformApplyBuffID;
    public readonly byte TransformApplyImmuneID;
    [Length(2)] public readonly int[] BuffGroupID;
    [Length(2)] public readonly int[] BuffGroupApplyID;
    public readonly string ActiveIconResourcePath;
    public readonly int StatHudBuffID;
}
