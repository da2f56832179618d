namespace TBL.ItemTable;

/// <summary>Boxes with random guardians.</summary>
[Sheet]
public sealed partial class RandomGuardianBox
{
    [Key] public readonly int ID; // item id of the box
    public readonly int GuardianRandomGroup;
    public readonly short AdjustMax; // most boxes opened at once
}
