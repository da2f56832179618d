/*
 * Gathers the numbered material columns of a recipe into two arrays, each built on first read and
 * then kept.
 */
namespace TBL.ItemMakeInfo;

public sealed partial class ItemMakeInfo
{
    public const int MaterialItemID_Length = 5;
    public const int Count_Length = 5;

    public int[] MaterialItemID => field ??= [MaterialItemID0, MaterialItemID1, MaterialItemID2, MaterialItemID3, MaterialItemID4];
    public int[] Count => field ??= [Count0, Count1, Count2, Count3, Count4];
}
