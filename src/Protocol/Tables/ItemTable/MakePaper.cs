namespace TBL.ItemTable;

/// <summary>Papers that save material.</summary>
[Sheet]
public sealed partial class MakePaper
{
    /// <summary>Item id of the paper.</summary>
    [Key] public readonly int ID;

    /// <summary>The share of every material that the paper saves, where a recipe lets it.</summary>
    public readonly float MaterialReduceRatio;

    /// <summary>How many pieces a make takes of a material of which so large a share is left.</summary>
    public static int Reduce(int count, float ratio) => (int)MathF.Ceiling(ratio * count);
}
