namespace TBL.ItemTable;

public sealed partial class ContentsUseLink
{
    private HashSet<int> ItemIds => field ??= [.. TradeableItemID.Concat(NonTradeableItemID).Where(id => id > 0)];

    /// <summary>Whether an item counts as this material.</summary>
    public bool Contains(int itemId) => ItemIds.Contains(itemId);
}
