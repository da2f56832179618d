namespace TBL.ItemOptionOpen;

/// <summary>The stones that changing options of a grade takes; the arrays belong together.</summary>
[Sheet]
public sealed partial class OpenStoneInfo
{
    [Key] public readonly short Grade;
    [Length(3)] public readonly int[] DefaultNeedStoneID;
    [Length(3)] public readonly int[] DefaultNeedRequireContentsUseLinkID;
    [Length(3)] public readonly short[] DefaultNeedCount;
    [Length(3)] public readonly short[] One_LockAddNeedCount;
    [Length(3)] public readonly short[] Two_LockAddCount;
}
