namespace TBL.ItemTable;

/// <summary>Boxes with random items.</summary>
[Sheet]
public sealed partial class RandomNormalBox
{
    /// <summary>Item id of the box.</summary>
    [Key] public readonly int ID;
    public readonly int ItemDropID;
    /// <summary>Most boxes opened at once.</summary>
    public readonly short AdjustMax;
}
