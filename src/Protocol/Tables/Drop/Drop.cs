namespace TBL.Drop;

/// <summary>What can drop.</summary>
[Sheet]
public sealed partial class Drop
{
    [Key] public readonly int ID;
    public readonly long EXPMin;
    public readonly long EXPMax;
    [Length(2)] public readonly eCostType[] CostType;
    [Length(2)] public readonly int[] CostMin;
    [Length(2)] public readonly int[] CostMax;
    public readonly int NormalDefaultProb;
    [Length(20)] public readonly int[] NormalDropID;
    [Length(20)] public readonly int[] NormalProb;
    public readonly int ClassDefaultProb;
    [Length(5)] public readonly int[] ClassDropID;
    [Length(5)] public readonly int[] ClassProb;
}
