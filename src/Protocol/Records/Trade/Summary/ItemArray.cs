namespace DB.trade.Summary;

/// <summary>What the market offers by item.</summary>
[Wire]
public partial struct ItemArray
{
    public Item[]? Items;
}
