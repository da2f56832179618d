namespace TBL.ItemTable;

/// <summary>What wearing several pieces of a set gives.</summary>
[Sheet]
public sealed partial class SetItem
{
    [Key] public readonly int SetID;
    public readonly int SetName;
    [Length(3)] public readonly short[] SetCount;
    [Length(3)] public readonly eStatType[] StatType;
    [Length(3)] public readonly float[] StatValue;
}
