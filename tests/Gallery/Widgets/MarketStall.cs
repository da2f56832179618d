/*
 * Answers the market's requests locally, in place of a game server, with offers worked out from
 * simple sums, so the same request brings the same goods and prices. Three requests are
 * overridden: the summary of equipment, the offers of a consumable and the player's trade log.
 * Stack and Piece make single offers, and MarketPages uses them as well for what the player has on
 * sale.
 */
using DB;
using DB.trade;
using DB.trade.Summary;
using Game;
using MultiGame;
using Shared;

namespace Gallery.Widgets;

/// <summary>A market with a few offers of everything.</summary>
internal sealed class MarketStall() : LocalMultiGameServerPrx(null, RecordHost.Player, new(), new())
{
    /// <summary>
    /// MarketPages opens the offers of TideGlass and looks for a stack of it in the bag, so the two
    /// must agree on this id.
    /// </summary>
    public const int TideGlass = 340004, Sword = 1010102;

    /// <summary>
    /// One number serves as trade, item and seller uid, so different offers also come from
    /// different sellers. The sale began 20 hours ago and ends in 52, a span of 72 hours.
    /// </summary>
    public static t_trade_consume_item Stack(ulong uid, int cost, int count, eTradeStatus status, DateTime now) => new()
    {
        trade_uid = uid,
        cost = cost,
        count = count,
        status = status,
        item_id = TideGlass,
        item_uid = uid,
        sale_date = now.AddHours(-20),
        sale_expire_date = now.AddHours(52),
        seller_character_uid = uid,
    };

    /// <summary>
    /// The enchant level runs from 0 to 6 with the uid: 2 gives 2, and 7 gives 0 again. Sockets and
    /// options are arrays of full length with default values, not null.
    /// </summary>
    public static t_trade_equip_item Piece(ulong uid, int cost, eTradeStatus status, DateTime now) => new()
    {
        trade_uid = uid,
        cost = cost,
        status = status,
        item_id = Sword,
        item_uid = uid,
        enchant_level = (short)(uid % 7),
        sale_date = now.AddHours(-20),
        sale_expire_date = now.AddHours(52),
        seller_character_uid = uid,
        gem_socket_type = new eItemGemColorType[2],
        gem_socket_item_id = new int[2],
        option_open_value_id = new int[3],
    };

    /// <summary>
    /// Leaves out ids divisible by 3, so some equipment has no offer. The rest get a price and a
    /// count from their id: 1010102 % 977 is 861, which makes the lowest price 2583, and 1010102 %
    /// 5 + 1 makes 3 offers. The ranges for gems, enchantment and options are ignored, and a null
    /// list of ids throws.
    /// </summary>
    public override ValueTask<TwowayResponseObject_GetTradeSummaryEquipmentItemsFromItemIDs__> GetTradeSummaryEquipmentItemsFromItemIDs(
        ItemId[]? itemIds, byte gemSlotMin, byte gemSlotMax, byte enchantLevelMin, byte enchantLevelMax, byte optionOpenCountMin, byte optionOpenCountMax) => new(new TwowayResponseObject_GetTradeSummaryEquipmentItemsFromItemIDs__
        {
            ret__ = eSERVER_ERROR.SUCCESS,
            outEquipmentItems = new ItemArray { Items = [.. itemIds!.Where(static id => id % 3 > 0).Select(static id => new Item { ItemId = id, LowCost = id % 977 * 3, Count = id % 5 + 1 })] },
        });

    /// <summary>
    /// Returns the same 40 stacks of TideGlass whatever ids, limits or counts are asked for. Prices
    /// rise with the square of the number, from 61 for the first to 1660 for the fortieth, and
    /// counts stay between 1 and 20: the first has 4, the seventh 21 % 20 + 1 = 2.
    /// </summary>
    public override ValueTask<TwowayResponseObject_GetTradeConsumeItemsFromItemIDs__> GetTradeConsumeItemsFromItemIDs(ItemId[]? itemIds, int startLimitIndex, int limitCount, short itemCountMin, short itemCountMax) =>
        new(new TwowayResponseObject_GetTradeConsumeItemsFromItemIDs__
        {
            ret__ = eSERVER_ERROR.SUCCESS,
            outConsumeItems = [.. Enumerable.Range(1, 40).Select(static number => Stack((ulong)number, 60 + number * number, number * 3 % 20 + 1, eTradeStatus.Sale, NetworkDevice.Now))],
        });

    /// <summary>
    /// One purchase from yesterday and one guardian sold three hours ago, enough for both sides of
    /// the history. Other lists in the answer are not set.
    /// </summary>
    public override ValueTask<TwowayResponseObject_GetMyTradeLogList__> GetMyTradeLogList() => new(new TwowayResponseObject_GetMyTradeLogList__
    {
        ret__ = eSERVER_ERROR.SUCCESS,
        outTradeLogBuyConsumeItemList = [new t_trade_log_buy_consume_item { trade_uid = 1, cost = 120, count = 30, item_id = TideGlass, sold_out_date = NetworkDevice.Now.AddDays(-1) }],
        outTradeLogSellGuardianList = [new t_trade_log_sell_guardian { trade_uid = 2, cost = 4800, id = 304, level = 7, passive_level = new byte[2], sold_out_date = NetworkDevice.Now.AddHours(-3) }],
    });
}
