namespace TBL.ExpTable;

/// <summary>Looks of experience as a reward.</summary>
[Sheet]
public sealed partial class Exp
{
    /// <summary>The kind of experience.</summary>
    [Key] public readonly eNonCostValueType ID;
    /// <summary>Text id of its name.</summary>
    public readonly int Name;
    /// <summary>Text id of its description.</summary>
    public readonly int Desc;
    /// <summary>The name of its icon image.</summary>
    public readonly string IconName;
}
