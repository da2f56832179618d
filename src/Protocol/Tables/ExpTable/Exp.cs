namespace TBL.ExpTable;

/// <summary>Looks of experience as a reward.</summary>
[Sheet]
public sealed partial class Exp
{
    [Key] public readonly eNonCostValueType ID; // the kind of experience
    public readonly int Name; // text id of its name
    public readonly int Desc; // text id of its description
    public readonly string IconName; // the name of its icon image
}
