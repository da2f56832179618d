namespace TBL.ItemMake;

/// <summary>A recipe.</summary>
[Sheet]
public sealed partial class MakeInfo
{
    [Key] public readonly int ID;
    public readonly int Name; // text id of the recipe name on its list slot
    public readonly eMakeItemType MakeItemType;
    public readonly eMakeItemSubType SubCategoryType;
    public readonly short RequireLevel; // character level needed to make the recipe
    public readonly bool isShow; // true: listed at any level
    public readonly float MakeTime; // seconds one make takes on the progress gauge of automatic making
    public readonly short MakeEnchantConditionID; // key of the MakeEnchantCondition row that applies
    public readonly eCostType CostType; // currency of the make cost
    public readonly int CostValue; // cost of one make, unless an enchant condition applies
    public readonly bool isPaperUse; // whether a make paper can be applied to this recipe
    public readonly int MaterialEquipItemID;
    public readonly int MaterialEquipContentsUseLinkID; // ContentsUseLink row of the one equipment item consumed as material
    [Length(5)] public readonly int[] MaterialItemID;
    [Length(5)] public readonly int[] MaterialContentsUseLinkID; // consumable material slot j: a ContentsUseLink row
    [Length(5)] public readonly short[] Count; // needed count of material slot j
    [Length(5)] public readonly bool[] isPaperApply; // whether an applied make paper lowers the needed count of a material
    [Length(5)] public readonly bool[] isSpecialMaterial; // whether a material is shown in the special-material frame
    public readonly int CompleteItemID;
    public readonly short CompleteItemCount; // count made per make
    public readonly int DropInitializeID;
}
