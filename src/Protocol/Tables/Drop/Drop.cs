namespace TBL.Drop;

/// <summary>What can drop.</summary>
[Sheet(IsNamed = true)]
public sealed partial class Drop
{
    /// <summary>Drop id, referenced by other tables (for example an exploration's drop).</summary>
    [Key] public readonly int ID;
    /// <summary>Least experience given.</summary>
    public readonly long EXPMin;
    /// <summary>Most experience given.</summary>
    public readonly long EXPMax;
    /// <summary>Currencies given.</summary>
    [Length(2)] public readonly eCostType[] CostType;
    [Length(2)] public readonly int[] CostMin;
    [Length(2)] public readonly int[] CostMax;
    public readonly int NormalDefaultProb;
    /// <summary>Ids of NormalDrop rows.</summary>
    [Length(20)] public readonly int[] NormalDropID;
    [Length(20)] public readonly int[] NormalProb;
    /// <summary>Probability value of the class drop part.</summary>
    public readonly int ClassDefaultProb;
    /// <summary>Ids of ClassDrop rows.</summary>
    [Length(5)] public readonly int[] ClassDropID;
    [Length(5)] public readonly int[] ClassProb;
}
