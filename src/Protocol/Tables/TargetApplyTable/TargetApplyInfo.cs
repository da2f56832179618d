namespace TBL.TargetApplyTable;

/// <summary>Whom a hit without a collider finds.</summary>
[Sheet]
public sealed partial class TargetApplyInfo
{
    [Key] public readonly int ID;
    public readonly eTargetApplyType TargetApply;
    public readonly eTargetType TargetType;
    public readonly int TargetCount;
    public readonly eTargetApplyTiming TargetApplyTiming;
    public readonly int TargetRange;
}
