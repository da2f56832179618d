namespace TBL.ItemTable;

/// <summary>Boxes with random items.</summary>
[Sheet]
public sealed partial class RandomNormalBox
{
    [Key] public readonly int ID; // item id of the box
    public readonly int ItemDropID;
    public readonly short AdjustMax; // most boxes opened at once
}
