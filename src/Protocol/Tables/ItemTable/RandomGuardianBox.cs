namespace TBL.ItemTable;

/// <summary>Boxes with random guardians.</summary>
[Sheet]
public sealed partial class RandomGuardianBox
{
    [Key] public readonly int ID;
    public readonly int GuardianRandomGroup;
    public readonly short AdjustMax;
}
