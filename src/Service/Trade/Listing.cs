using DB.game;
using DB.trade;

namespace Service;

/// <summary>One thing on the market, as its seller had it. While it is here, it is in nobody's bag.</summary>
[Wire(0x4C495354)]
public sealed partial class Listing : RecordSet<Listing>
{
    public ListingTerms terms;
    public List<t_equip_item> equipment;
    public List<t_consume_item> items;
    public List<t_guardian> guardians;

    /// <summary>When somebody of the town buys it; null as long as nobody has looked.</summary>
    public DateTime? WantedAt { get; set; }

    public TradeUid Uid => terms.trade_uid;

    public CharacterUid Seller => terms.seller_character_uid;

    /// <summary>The row of the tables that it is of.</summary>
    public (eTradeType Type, int Id) Kind => terms.type switch
    {
        eTradeType.Equipment => (eTradeType.Equipment, equipment[0].item_id),
        eTradeType.Consume => (eTradeType.Consume, items[0].item_id),
        _ => (eTradeType.Guardian, guardians[0].id),
    };

    public int Count => items is [var stack, ..] ? stack.count : 1;

    public float CostOfOne => (float)terms.cost / Count;

    private Record Goods => terms.type switch
    {
        eTradeType.Equipment => equipment[0],
        eTradeType.Consume => items[0],
        _ => guardians[0],
    };

    public bool IsOnSale(DateTime now) => terms.status == eTradeStatus.Sale && terms.sale_date <= now && terms.sale_expire_date > now;

    /// <summary>One of the records in which the market tells of it; ready to be sent.</summary>
    public T As<T>() where T : Record, new()
    {
        var told = new T();
        told.TakeColumns(Goods);
        told.TakeColumns(terms);
        told.eflag = eDirtyFlag.TRANSPORT;
        return told;
    }
}
