namespace TBL.TargetApplyTable;

/// <summary>Whom a hit without a collider finds.</summary>
[Sheet]
public sealed partial class TargetApplyInfo
{
    [Key] public readonly int ID;
    public readonly eTargetApplyType TargetApply;
    /// <summary>How targets are chosen.</summary>
    public readonly eTargetType TargetType;
    /// <summary>MULTITARGET: most targets taken.</summary>
    public readonly int TargetCount;
    public readonly eTargetApplyTiming TargetApplyTiming;
    /// <summary>MULTITARGET: a candidate counts only when its distance from the caster is below this, in world units.</summary>
    public readonly int TargetRange;
}
