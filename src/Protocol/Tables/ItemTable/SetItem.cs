namespace TBL.ItemTable;

/// <summary>What wearing several pieces of a set gives.</summary>
[Sheet]
public sealed partial class SetItem
{
    [Key] public readonly int SetID;
    /// <summary>Text id of the set's name.</summary>
    public readonly int SetName;
    /// <summary>For bonus k, the number of worn pieces of the set that it needs.</summary>
    [Length(3)] public readonly short[] SetCount;
    /// <summary>For bonus k, the stat it raises.</summary>
    [Length(3)] public readonly eStatType[] StatType;
    /// <summary>For bonus k, the amount.</summary>
    [Length(3)] public readonly float[] StatValue;
}
