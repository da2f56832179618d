namespace TBL.ItemConvert;

/// <summary>A recipe of the converter.</summary>
[Sheet]
public sealed partial class ConvertInfo
{
    [Key] public readonly int ID;
    public readonly eItemConvertCategory Category; // tab under which the recipe is listed (matched against CategoryInfo.CategoryType)
    public readonly float ConvertTime; // seconds one conversion takes on the convert screen's progress gauge
    public readonly eCharacterClassType isShowClass; // class that sees the recipe
    public readonly int DefaultProb; // base success rate of the recipe
    public readonly int SuccessProb; // success rate of the recipe
    [Length(3)] public readonly eCostType[] MaterialCostType; // currency of cost slot i
    [Length(3)] public readonly int[] CostValue; // amount of cost slot i charged per conversion
    [Length(3)] public readonly int[] CostPaybackValue; // amount of cost slot i paid back
    [Length(4)] public readonly int[] MaterialContentsUseLinkID; // material slot j
    [Length(4)] public readonly int[] ItemCount; // count of material slot j needed per conversion
    [Length(4)] public readonly int[] PaybackItemID; // item of payback slot j
    [Length(4)] public readonly int[] ItemPaybackCount; // count of payback slot j
    public readonly int ConvertItemID;
    public readonly int ConvertItemCount; // count received per conversion
    public readonly int ServerConvertLimitCount; // server-wide number of conversions the recipe allows
    public readonly bool ServerNotify;
    public readonly int NotifyPopupID; // message-popup row used to announce a completed conversion of this recipe
}
