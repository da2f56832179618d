namespace TBL.ItemTable;

/// <summary>Papers that save material.</summary>
[Sheet]
public sealed partial class MakePaper
{
    [Key] public readonly int ID;
    public readonly float MaterialReduceRatio;
}
