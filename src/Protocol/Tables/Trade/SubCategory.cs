namespace TBL.Trade;

/// <summary>A sub-tab of the market.</summary>
[Sheet]
public sealed partial class SubCategory
{
    [Key] public readonly short ID;
    /// <summary>The main tab's group.</summary>
    public readonly short SubCategoryGroupID;
    /// <summary>Text id of the sub tab's label.</summary>
    public readonly int SubCategoryName;
    /// <summary>Item kinds that the sub tab lists.</summary>
    [Length(10)] public readonly eInvenItemType[] ViewItemType;
    /// <summary>Gem grades that the sub tab lists.</summary>
    [Length(10)] public readonly short[] GemGrade;
}
