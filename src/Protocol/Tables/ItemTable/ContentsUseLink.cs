namespace TBL.ItemTable;

/// <summary>A material that several items satisfy.</summary>
[Sheet]
public sealed partial class ContentsUseLink
{
    [Key] public readonly int ID;
    [Length(2)] public readonly int[] TradeableItemID; // item ids of the tradeable items that count as this material
    [Length(2)] public readonly int[] NonTradeableItemID; // item ids of the non-tradeable items that count as it
}
