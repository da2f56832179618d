namespace TBL.ItemConvert;

/// <summary>A recipe of the converter.</summary>
[Sheet]
public sealed partial class ConvertInfo
{
    [Key] public readonly int ID;
    /// <summary>Tab under which the recipe is listed (matched against CategoryInfo.CategoryType).</summary>
    public readonly eItemConvertCategory Category;
    /// <summary>Seconds one conversion takes on the convert screen's progress gauge.</summary>
    public readonly float ConvertTime;
    /// <summary>Class that sees the recipe.</summary>
    public readonly eCharacterClassType isShowClass;
    /// <summary>Base success rate of the recipe.</summary>
    public readonly int DefaultProb;
    /// <summary>Success rate of the recipe.</summary>
    public readonly int SuccessProb;
    /// <summary>Currency of cost slot i.</summary>
    [Length(3)] public readonly eCostType[] MaterialCostType;
    /// <summary>Amount of cost slot i charged per conversion.</summary>
    [Length(3)] public readonly int[] CostValue;
    /// <summary>Amount of cost slot i paid back.</summary>
    [Length(3)] public readonly int[] CostPaybackValue;
    /// <summary>Material slot j.</summary>
    [Length(4)] public readonly int[] MaterialContentsUseLinkID;
    /// <summary>Count of material slot j needed per conversion.</summary>
    [Length(4)] public readonly int[] ItemCount;
    /// <summary>Item of payback slot j.</summary>
    [Length(4)] public readonly int[] PaybackItemID;
    /// <summary>Count of payback slot j.</summary>
    [Length(4)] public readonly int[] ItemPaybackCount;
    public readonly int ConvertItemID;
    /// <summary>Count received per conversion.</summary>
    public readonly int ConvertItemCount;
    /// <summary>Server-wide number of conversions the recipe allows.</summary>
    public readonly int ServerConvertLimitCount;
    public readonly bool ServerNotify;
    /// <summary>Message-popup row used to announce a completed conversion of this recipe.</summary>
    public readonly int NotifyPopupID;
}
