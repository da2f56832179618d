namespace TBL.ItemMake;

/// <summary>A recipe.</summary>
[Sheet]
public sealed partial class MakeInfo
{
    [Key] public readonly int ID;
    /// <summary>Text id of the recipe name on its list slot.</summary>
    public readonly int Name;
    public readonly eMakeItemType MakeItemType;
    public readonly eMakeItemSubType SubCategoryType;
    /// <summary>Character level needed to make the recipe.</summary>
    public readonly short RequireLevel;
    /// <summary>True: listed at any level.</summary>
    public readonly bool isShow;
    /// <summary>Seconds one make takes on the progress gauge of automatic making.</summary>
    public readonly float MakeTime;
    /// <summary>Key of the MakeEnchantCondition row that applies.</summary>
    public readonly short MakeEnchantConditionID;
    /// <summary>Currency of the make cost.</summary>
    public readonly eCostType CostType;
    /// <summary>Cost of one make, unless an enchant condition applies.</summary>
    public readonly int CostValue;
    /// <summary>Whether a make paper can be applied to this recipe.</summary>
    public readonly bool isPaperUse;
    public readonly int MaterialEquipItemID;
    /// <summary>ContentsUseLink row of the one equipment item consumed as material.</summary>
    public readonly int MaterialEquipContentsUseLinkID;
    [Length(5)] public readonly int[] MaterialItemID;
    /// <summary>Consumable material slot j: a ContentsUseLink row.</summary>
    [Length(5)] public readonly int[] MaterialContentsUseLinkID;
    /// <summary>Needed count of material slot j.</summary>
    [Length(5)] public readonly short[] Count;
    /// <summary>Whether an applied make paper lowers the needed count of a material.</summary>
    [Length(5)] public readonly bool[] isPaperApply;
    /// <summary>Whether a material is shown in the special-material frame.</summary>
    [Length(5)] public readonly bool[] isSpecialMaterial;
    public readonly int CompleteItemID;
    /// <summary>Count made per make.</summary>
    public readonly short CompleteItemCount;
    public readonly int DropInitializeID;
}
