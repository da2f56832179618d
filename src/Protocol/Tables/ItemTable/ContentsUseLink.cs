namespace TBL.ItemTable;

/// <summary>A material that several items satisfy.</summary>
[Sheet]
public sealed partial class ContentsUseLink
{
    [Key] public readonly int ID;
    [Length(2)] public readonly int[] TradeableItemID;
    [Length(2)] public readonly int[] NonTradeableItemID;
}
