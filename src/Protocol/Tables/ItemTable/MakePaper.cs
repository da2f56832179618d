namespace TBL.ItemTable;

/// <summary>Papers that save material.</summary>
[Sheet]
public sealed partial class MakePaper
{
    /// <summary>Item id of the paper.</summary>
    [Key] public readonly int ID;
    // Factor applied to the count of every material of the chosen make recipe that accepts papers.
    public readonly float MaterialReduceRatio;
}
