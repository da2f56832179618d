namespace TBL.Trade;

/// <summary>A sub-tab of the market.</summary>
[Sheet]
public sealed partial class SubCategory
{
    [Key] public readonly short ID;
    public readonly short SubCategoryGroupID;
    public readonly int SubCategoryName;
    [Length(10)] public readonly eInvenItemType[] ViewItemType;
    [Length(10)] public readonly short[] GemGrade;
}
