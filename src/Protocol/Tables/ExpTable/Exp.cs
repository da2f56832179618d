namespace TBL.ExpTable;

/// <summary>Looks of experience as a reward.</summary>
[Sheet]
public sealed partial class Exp
{
    [Key] public readonly eNonCostValueType ID;
    public readonly int Name;
    public readonly int Desc;
    public readonly string IconName;
}
