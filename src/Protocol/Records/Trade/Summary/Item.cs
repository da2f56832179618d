namespace DB.trade.Summary;

/// <summary>The listings of one item: their lowest price and their number.</summary>
[Wire]
public partial struct Item
{
    public ItemId ItemId;
    public float LowCost;
    public int Count;
}
