/*
 * Regroups the numbered material columns of a recipe into three arrays, in which index i stands
 * for the same material.
 */
namespace TBL.EquipItemMakeTable;

public sealed partial class EquipItemMake
{
    public const int MaterialType_Length = 4;
    public const int MaterialID_Length = 4;
    public const int MaterialQuantity_Length = 4;

    /// <summary>
    /// Built on first read and kept in the row, so later readers get the same array and would see
    /// any write to it.
    /// </summary>
    public eMaterialType[] MaterialType => field ??= [MaterialType0, MaterialType1, MaterialType2, MaterialType3];
    public int[] MaterialID => field ??= [MaterialID0, MaterialID1, MaterialID2, MaterialID3];
    public int[] MaterialQuantity => field ??= [MaterialQuantity0, MaterialQuantity1, MaterialQuantity2, MaterialQuantity3];
}
