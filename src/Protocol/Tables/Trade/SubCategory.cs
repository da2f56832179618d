namespace TBL.Trade;

/// <summary>A sub-tab of the market.</summary>
[Sheet]
public sealed partial class SubCategory
{
    [Key] public readonly short ID;
    public readonly short SubCategoryGroupID; // the main tab's group
    public readonly int SubCategoryName; // text id of the sub tab's label
    [Length(10)] public readonly eInvenItemType[] ViewItemType; // item kinds that the sub tab lists
    [Length(10)] public readonly short[] GemGrade; // gem grades that the sub tab lists
}
