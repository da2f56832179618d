namespace TBL.ItemTable;

/// <summary>What wearing several pieces of a set gives.</summary>
[Sheet]
public sealed partial class SetItem
{
    [Key] public readonly int SetID;
    public readonly int SetName; // text id of the set's name
    [Length(3)] public readonly short[] SetCount; // for bonus k, the number of worn pieces of the set that it needs
    [Length(3)] public readonly eStatType[] StatType; // for bonus k, the stat it raises
    [Length(3)] public readonly float[] StatValue; // for bonus k, the amount
}
