/*
 * Holds one recipe row: its cost, five material slots and the item it makes. The other part of the
 * class exposes the slots as arrays for use by index.
 */
namespace TBL.ItemMakeInfo;

/// <summary>A recipe of the earlier make screen. The file keeps each material's columns together.</summary>
[Sheet]
public sealed partial class ItemMakeInfo
{
    [Key] public readonly int ID;
    public readonly string Desc1;
    public readonly string Desc2;
    public readonly int Name;
    public readonly eCharacterClassType CharacterID;
    public readonly eMakeItemType MakeItemType;
    public readonly int ItemCategoryID;
    public readonly int ItemQualityGroupID;
    public readonly int MakeGrade;
    public readonly int MakeTime;
    public readonly int GainMakeExp;
    public readonly eCostType CostType;
    public readonly int CostValue;
    /// <summary>
    /// An id and its count belong together by number: MaterialItemID2 goes with Count2, read as
    /// MaterialItemID[2] and Count[2]. A further slot must also be added to both arrays and their
    /// length constants.
    /// </summary>
    public readonly int MaterialItemID0;
    public readonly int Count0;
    public readonly int MaterialItemID1;
    public readonly int Count1;
    public readonly int MaterialItemID2;
    public readonly int Count2;
    public readonly int MaterialItemID3;
    public readonly int Count3;
    public readonly int MaterialItemID4;
    public readonly int Count4;
    public readonly int CompleteItemID;
    public readonly int CompleteItemCount;
}
