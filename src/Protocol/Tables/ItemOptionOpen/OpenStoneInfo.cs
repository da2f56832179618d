namespace TBL.ItemOptionOpen;

/// <summary>The stones that changing options of a grade takes; the arrays belong together.</summary>
[Sheet]
public sealed partial class OpenStoneInfo
{
    [Key] public readonly short Grade; // item grade
    [Length(3)] public readonly int[] DefaultNeedStoneID;
    // Per stone kind, the key of the ContentsUseLink row that lists the items accepted as that stone.
    [Length(3)] public readonly int[] DefaultNeedRequireContentsUseLinkID;
    [Length(3)] public readonly short[] DefaultNeedCount; // stones of that kind needed for one option change with no line locked
    [Length(3)] public readonly short[] One_LockAddNeedCount; // stones added to the need when one line is locked
    [Length(3)] public readonly short[] Two_LockAddCount; // stones added to the need when two lines are locked
}
