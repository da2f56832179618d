namespace TBL.ItemTable;

/// <summary>Papers that save material.</summary>
[Sheet]
public sealed partial class MakePaper
{
    [Key] public readonly int ID; // item id of the paper
    // Factor applied to the count of every material of the chosen make recipe that accepts papers.
    public readonly float MaterialReduceRatio;
}
