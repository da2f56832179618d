namespace TBL.Guardian;

/// <summary>An active skill of guardians.</summary>
[Sheet]
public sealed partial class Active
{
    [Key] public readonly int ID;
    public readonly int ActiveName; // text id of the name
    public readonly int ActiveDesc; // text id of the description, formatted by TblGuardianActive.GetDescText
    public readonly byte CoolTimeGroupID; // ActiveCoolTimeGroup row of the skill's cool-down
    public readonly float DurationTime; // seconds that the effect lasts
    [Length(3)] public readonly eStatType[] StatType; // stats raised while the effect lasts
    [Length(3)] public readonly float[] StatValue; // values of StatType, paired by index
    public readonly int TransformApplyBuffID;
    public readonly byte TransformApplyImmuneID;
    [Length(2)] public readonly int[] BuffGroupID;
    [Length(2)] public readonly int[] BuffGroupApplyID;
    public readonly string ActiveIconResourcePath; // icon sprite name (in the HUD atlas)
    public readonly int StatHudBuffID; // buff (by buff id) that the owner receives while the effect lasts
}
