namespace TBL.ItemTable;

/// <summary>Boxes with random guardians.</summary>
[Sheet]
public sealed partial class RandomGuardianBox
{
    /// <summary>Item id of the box.</summary>
    [Key] public readonly int ID;
    public readonly int GuardianRandomGroup;
    /// <summary>Most boxes opened at once.</summary>
    public readonly short AdjustMax;
}
