namespace TBL.ItemMake;

/// <summary>A recipe.</summary>
[Sheet]
public sealed partial class MakeInfo
{
    [Key] public readonly int ID;
    public readonly int Name;
    public readonly eMakeItemType MakeItemType;
    public readonly eMakeItemSubType SubCategoryType;
    public readonly short RequireLevel;
    public readonly bool isShow;
    public readonly float MakeTime;
    public readonly short MakeEnchantConditionID;
    public readonly eCostType CostType;
    public readonly int CostValue;
    public readonly bool isPaperUse;
    public readonly int MaterialEquipItemID;
    public readonly int MaterialEquipContentsUseLinkID;
    [Length(5)] public readonly int[] MaterialItemID;
    [Length(5)] public readonly int[] MaterialContentsUseLinkID;
    [Length(5)] public readonly short[] Count;
    [Length(5)] public readonly bool[] isPaperApply;
    [Length(5)] public readonly bool[] isSpecialMaterial;
    public readonly int CompleteItemID;
    public readonly short CompleteItemCount;
    public readonly int DropInitializeID;
}
