namespace TBL.Guardian;

/// <summary>An active skill of guardians.</summary>
[Sheet(IsNamed = true)]
public sealed partial class Active
{
    [Key] public readonly int ID;
    /// <summary>Text id of the name.</summary>
    public readonly int ActiveName;
    /// <summary>Text id of the description, formatted by TblGuardianActive.GetDescText.</summary>
    public readonly int ActiveDesc;
    /// <summary>ActiveCoolTimeGroup row of the skill's cool-down.</summary>
    public readonly byte CoolTimeGroupID;
    /// <summary>Seconds that the effect lasts.</summary>
    public readonly float DurationTime;
    /// <summary>Stats raised while the effect lasts.</summary>
    [Length(3)] public readonly eStatType[] StatType;
    /// <summary>Values of StatType, paired by index.</summary>
    [Length(3)] public readonly float[] StatValue;
    public readonly int TransformApplyBuffID;
    public readonly byte TransformApplyImmuneID;
    [Length(2)] public readonly int[] BuffGroupID;
    [Length(2)] public readonly int[] BuffGroupApplyID;
    /// <summary>Icon sprite name (in the HUD atlas).</summary>
    public readonly string ActiveIconResourcePath;
    /// <summary>Buff (by buff id) that the owner receives while the effect lasts.</summary>
    public readonly int StatHudBuffID;
}
