namespace TBL.ItemOptionOpen;

/// <summary>The stones that changing options of a grade takes; the arrays belong together.</summary>
[Sheet]
public sealed partial class OpenStoneInfo
{
    /// <summary>Item grade.</summary>
    [Key] public readonly short Grade;
    [Length(3)] public readonly int[] DefaultNeedStoneID;
    // Per stone kind, the key of the ContentsUseLink row that lists the items accepted as that stone.
    [Length(3)] public readonly int[] DefaultNeedRequireContentsUseLinkID;
    /// <summary>Stones of that kind needed for one option change with no line locked.</summary>
    [Length(3)] public readonly short[] DefaultNeedCount;
    /// <summary>Stones added to the need when one line is locked.</summary>
    [Length(3)] public readonly short[] One_LockAddNeedCount;
    /// <summary>Stones added to the need when two lines are locked.</summary>
    [Length(3)] public readonly short[] Two_LockAddCount;
}
