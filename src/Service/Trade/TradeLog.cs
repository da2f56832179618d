/*
 * Keeps for one character up to fifty purchases and fifty sales of each kind of goods, and what
 * the town has paid that character. Market.Close calls NotePurchase on the buyer's log and
 * NoteSale on the seller's, once the buyer and the time of sale stand in the terms. Both pick a
 * list by the type in the terms and leave the rest to Note.
 */
using DB.trade;

namespace Service;

/// <summary>What a character has bought and sold. The oldest gives way.</summary>
[Wire(0x54524C47)]
public sealed partial class TradeLog : RecordSet<TradeLog>
{
    private const int MostOfAKind = 50;

    /// <summary>
    /// Stallholders.Buy keeps its running total here, to limit what the town pays this character.
    /// </summary>
    public TownPurchases town;
    public List<t_trade_log_buy_equip_item> bought_equipment;
    public List<t_trade_log_buy_consume_item> bought_items;
    public List<t_trade_log_buy_guardian> bought_guardians;
    public List<t_trade_log_sell_equip_item> sold_equipment;
    public List<t_trade_log_sell_consume_item> sold_items;
    public List<t_trade_log_sell_guardian> sold_guardians;

    public void NotePurchase(Listing listing)
    {
        switch (listing.terms.type)
        {
            case eTradeType.Equipment: Note(bought_equipment, listing); break;
            case eTradeType.Consume: Note(bought_items, listing); break;
            // Whatever is neither equipment nor consumable counts as a guardian.
            default: Note(bought_guardians, listing); break;
        }
    }

    /// <returns>Tells the seller.</returns>
    public Action<OutGame.ClientCallbackPrx> NoteSale(Listing listing)
    {
        // The sale is logged at once, but the message waits in the returned action, which
        // Market.Close hands to deed.Tell.
        switch (listing.terms.type)
        {
            case eTradeType.Equipment:
                var equipment = Note(sold_equipment, listing);
                return lobby => lobby.OnTradeSellEquipmentItem(equipment);
            case eTradeType.Consume:
                var item = Note(sold_items, listing);
                return lobby => lobby.OnTradeSellConsumeItem(item);
            default:
                var guardian = Note(sold_guardians, listing);
                return lobby => lobby.OnTradeSellGuardian(guardian);
        }
    }

    private static T Note<T>(List<T> log, Listing listing) where T : Record, new()
    {
        // New entries go to the end, so the first is the oldest; dropping it before the add keeps
        // the list at fifty.
        if (log.Count >= MostOfAKind) log.RemoveAt(0);
        log.Add(listing.As<T>());
        return listing.As<T>();
    }
}
