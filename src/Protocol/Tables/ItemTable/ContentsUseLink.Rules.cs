namespace TBL.ItemTable;

public sealed partial class ContentsUseLink
{
    private HashSet<int> ItemIds => field ??= [.. TradeableItemID.Concat(NonTradeableItemID).Where(id => id > 0)];

    /// <summary>Whether an item counts as this material.</summary>
    public bool Contains(int itemId) => ItemIds.Contains(itemId);

    /// <summary>The item that stands for the material, if possible one that can be traded; 0 without any.</summary>
    public int GetDisplayItemId() => TradeableItemID.Concat(NonTradeableItemID).FirstOrDefault(id => id > 0);
}
