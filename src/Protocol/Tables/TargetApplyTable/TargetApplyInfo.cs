namespace TBL.TargetApplyTable;

/// <summary>Whom a hit without a collider finds.</summary>
[Sheet]
public sealed partial class TargetApplyInfo
{
    [Key] public readonly int ID;
    public readonly eTargetApplyType TargetApply;
    public readonly eTargetType TargetType; // how targets are chosen
    public readonly int TargetCount; // MULTITARGET: most targets taken
    public readonly eTargetApplyTiming TargetApplyTiming;
    public readonly int TargetRange; // MULTITARGET: a candidate counts only when its distance from the caster is below this, in world units
}
