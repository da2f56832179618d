namespace TBL.Drop;

/// <summary>What can drop.</summary>
[Sheet]
public sealed partial class Drop
{
    [Key] public readonly int ID; // drop id, referenced by other tables (for example an exploration's drop)
    public readonly long EXPMin; // least experience given
    public readonly long EXPMax; // most experience given
    [Length(2)] public readonly eCostType[] CostType; // currencies given
    [Length(2)] public readonly int[] CostMin;
    [Length(2)] public readonly int[] CostMax;
    public readonly int NormalDefaultProb;
    [Length(20)] public readonly int[] NormalDropID; // ids of NormalDrop rows
    [Length(20)] public readonly int[] NormalProb;
    public readonly int ClassDefaultProb; // probability value of the class drop part
    [Length(5)] public readonly int[] ClassDropID; // ids of ClassDrop rows
    [Length(5)] public readonly int[] ClassProb;
}
