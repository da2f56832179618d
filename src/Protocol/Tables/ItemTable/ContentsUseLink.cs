namespace TBL.ItemTable;

/// <summary>A material that several items satisfy.</summary>
[Sheet(IsNamed = true)]
public sealed partial class ContentsUseLink
{
    [Key] public readonly int ID;
    /// <summary>Item ids of the tradeable items that count as this material.</summary>
    [Length(2)] public readonly int[] TradeableItemID;
    /// <summary>Item ids of the non-tradeable items that count as it.</summary>
    [Length(2)] public readonly int[] NonTradeableItemID;
}
