namespace TBL.ItemConvert;

/// <summary>A recipe of the fourth field converter.</summary>
[Sheet]
public sealed partial class ConvertInfoField4
{
    [Key] public readonly int ID;
    public readonly eItemConvertCategory Category;
    public readonly float ConvertTime;
    public readonly eCharacterClassType isShowClass;
    public readonly int DefaultProb;
    public readonly int SuccessProb;
    [Length(3)] public readonly eCostType[] MaterialCostType;
    [Length(3)] public readonly int[] CostValue;
    [Length(3)] public readonly int[] CostPaybackValue;
    [Length(4)] public readonly int[] MaterialContentsUseLinkID;
    [Length(4)] public readonly int[] ItemCount;
    [Length(4)] public readonly int[] PaybackItemID;
    [Length(4)] public readonly int[] ItemPaybackCount;
    public readonly int ConvertItemID;
    public readonly int ConvertItemCount;
    public readonly int ServerConvertLimitCount;
    public readonly bool ServerNotify;
    public readonly int NotifyPopupID;
}
