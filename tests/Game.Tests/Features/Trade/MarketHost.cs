/*
 * Sets up a player on a market whose server is replaced by MarketProxy. The constructor connects
 * the proxy as the channel, puts two offers on it and empties the player's own trade list. Each
 * request overridden in the proxy goes through Answer, which notes it in Asked and then fails,
 * waits, refuses or succeeds as the test has arranged. Tests steer it with Stacks, Refusals,
 * Delays and AnswersNoMore, and read Asked to see what the game really sent.
 */
using System.Collections;
using DB;
using DB.game;
using DB.trade;
using DB.trade.Summary;
using Engine.UI;
using Game.Tests.Features.Shop;
using MultiGame;
using Shared;

namespace Game.Tests.Features.Trade;

/// <summary>A player on the market. It has a few offers of everything that is asked for, and notes what one wants of it.</summary>
public abstract class MarketHost : ShopHost
{
    protected const int Sword = 1010102, TideGlass = 340004, Broth = 310001, Wick = 303;

    protected MarketHost()
    {
        // Connecting is a coroutine, so it is wrapped here and run to its end by Finish before
        // anything else is set up.
        IEnumerator Connect()
        {
            yield return Global.NetworkDevice.SetGameChannelRoomPrx(Market, localServer: true);
        }
        Finish(Connect());
        // The price of one piece is 500 / 4 = 125.00 and 1000 / 3 = 333.33. The tests look for
        // these very texts, so a change here changes them too.
        Market.Stacks = [Stack(1, 500, 4), Stack(2, 1000, 3)];
        Player.character.level = 20;
        Player.vipInfo = new t_vip_info();
        // The second list is the one that takes stacks. Tests fill it when the player should have
        // offers already.
        ItemTradeManager.UpdateMyTradeList([], [], [], []);
    }

    /// <summary>
    /// The initializer runs before the constructor's body, so the proxy exists by the time Connect
    /// hands it over.
    /// </summary>
    private protected MarketProxy Market { get; } = new();

    /// <summary>
    /// Both times are minutes from the present server time. By default a sale began a minute ago
    /// and ends in an hour. A positive start makes an offer that is still waiting, and a negative
    /// end one that is over.
    /// </summary>
    protected static t_trade_consume_item Stack(ulong uid, int cost, int count, eTradeStatus status = eTradeStatus.Sale, int began = -1, int ends = 60) => new()
    {
        trade_uid = uid,
        cost = cost,
        count = count,
        status = status,
        item_id = TideGlass,
        item_uid = uid,
        seller_character_uid = 1_000_000,
        sale_date = NetworkDevice.Now.AddMinutes(began),
        sale_expire_date = NetworkDevice.Now.AddMinutes(ends),
    };

    /// <summary>
    /// The arrays hold two sockets and three options at their default values, so code that walks
    /// them finds entries and not null.
    /// </summary>
    protected static t_equip_item Piece(ulong uid) => new()
    {
        item_uid = uid,
        item_id = Sword,
        gem_socket_type = new eItemGemColorType[2],
        gem_socket_item_id = new int[2],
        option_open_value_id = new int[3],
    };

    /// <summary>
    /// Gathers whole texts into a set. A test can thus ask whether a text is there, but not how
    /// often or where.
    /// </summary>
    protected static HashSet<string> Texts(Component below) => [.. below.Owner.GetComponentsInChildren<TextGraphic>().Select(static text => text.Text)];

    /// <summary>
    /// Requests that are not overridden here fall to the local base class.
    /// </summary>
    private protected sealed class MarketProxy() : LocalMultiGameServerPrx(null, RecordHost.Player, new(), new())
    {
        /// <summary>What was asked for, in order.</summary>
        public List<string> Asked { get; } = [];

        /// <summary>What it says to the next requests that change something.</summary>
        public Queue<eSERVER_ERROR> Refusals { get; } = [];

        /// <summary>Nobody answers any more.</summary>
        public bool AnswersNoMore { get; set; }

        /// <summary>Answers wait until these are over.</summary>
        public Queue<Task> Delays { get; } = [];

        /// <summary>
        /// Handed out as it is for every request for stacks, whatever item or start index is asked
        /// for.
        /// </summary>
        public List<t_trade_consume_item> Stacks { get; set; } = [];

        public override ValueTask<TwowayResponseObject_GetTradeSummaryConsume__> GetTradeSummaryConsume() => Answer("all stacks", new TwowayResponseObject_GetTradeSummaryConsume__
        {
            outConsumeItems = new ItemArray { Items = [new Item { ItemId = TideGlass, LowCost = 12.5f, Count = 2 }] },
        }, changes: false);

        /// <summary>
        /// The noted question holds the three ranges but not the item numbers, so Asked cannot tell
        /// which items were meant.
        /// </summary>
        public override ValueTask<TwowayResponseObject_GetTradeSummaryEquipmentItemsFromItemIDs__> GetTradeSummaryEquipmentItemsFromItemIDs(
            ItemId[]? itemIds, byte gemSlotMin, byte gemSlotMax, byte enchantLevelMin, byte enchantLevelMax, byte optionOpenCountMin, byte optionOpenCountMax) =>
            Answer($"pieces {gemSlotMin}-{gemSlotMax} {enchantLevelMin}-{enchantLevelMax} {optionOpenCountMin}-{optionOpenCountMax}", new TwowayResponseObject_GetTradeSummaryEquipmentItemsFromItemIDs__
            {
                outEquipmentItems = new ItemArray { Items = [new Item { ItemId = Sword, LowCost = 15000, Count = 1 }] },
            }, changes: false);

        /// <summary>
        /// The two entries add up to 3 offers with a lowest price of 54, which is what a row for
        /// their whole group has to show.
        /// </summary>
        public override ValueTask<TwowayResponseObject_GetTradeSummaryGuardian__> GetTradeSummaryGuardian() => Answer("all guardians", new TwowayResponseObject_GetTradeSummaryGuardian__
        {
            outGuardians = new GuardianArray { Guardians = [new DB.trade.Summary.Guardian { GuardianId = Wick - 1, LowCost = 54, Count = 2 }, new DB.trade.Summary.Guardian { GuardianId = Wick, LowCost = 1615, Count = 1 }] },
        }, changes: false);

        /// <summary>
        /// Notes the first item number and the start index, but always answers with the same
        /// stacks, so there is no real paging.
        /// </summary>
        public override ValueTask<TwowayResponseObject_GetTradeConsumeItemsFromItemIDs__> GetTradeConsumeItemsFromItemIDs(
            ItemId[]? itemIds, int startLimitIndex, int limitCount, short itemCountMin, short itemCountMax) =>
            Answer($"stacks of {itemIds![0]} from {startLimitIndex}", new TwowayResponseObject_GetTradeConsumeItemsFromItemIDs__ { outConsumeItems = Stacks }, changes: false);

        /// <summary>
        /// Each guardian costs its own number, so the prices on the screen tell which guardians
        /// were asked for.
        /// </summary>
        public override ValueTask<TwowayResponseObject_GetTradeGuardianFromGuardianIDs__> GetTradeGuardianFromGuardianIDs(int[]? guardianIds, int startLimitIndex, int limitCount) =>
            Answer("guardians", new TwowayResponseObject_GetTradeGuardianFromGuardianIDs__
            {
                outGuardians = [.. guardianIds!.Select(static id => new t_trade_guardian { id = id, cost = id, passive_level = [] })],
            }, changes: false);

        /// <summary>
        /// A new offer always gets number 9, and the question does not mention which item it was
        /// made from.
        /// </summary>
        public override ValueTask<TwowayResponseObject_RegistTradeConsumeItem__> RegistTradeConsumeItem(ItemUid itemUid, int count, int cost) =>
            Answer($"offer {count} for {cost}", new TwowayResponseObject_RegistTradeConsumeItem__ { outConsumeItem = Stack(9, cost, count) });

        public override ValueTask<TwowayResponseObject_CancelTrade__> CancelTrade(TradeUid tradeUid, eTradeType tradeType) =>
            Answer($"cancel {tradeUid.Value} {tradeType}", new TwowayResponseObject_CancelTrade__());

        public override ValueTask<TwowayResponseObject_RewardTradeSoldOutCost__> RewardTradeSoldOutCost(TradeUid tradeUid, eTradeType tradeType) =>
            Answer($"collect {tradeUid.Value} {tradeType}", new TwowayResponseObject_RewardTradeSoldOutCost__());

        /// <summary>
        /// The entry takes its number and cost from the request but always counts 3 pieces, which
        /// suits the second of the default stacks.
        /// </summary>
        public override ValueTask<TwowayResponseObject_BuyTradeConsumeItem__> BuyTradeConsumeItem(TradeUid tradeUid, int cost) =>
            Answer($"buy {tradeUid.Value} for {cost}", new TwowayResponseObject_BuyTradeConsumeItem__
            {
                outBuyLogItem = new t_trade_log_buy_consume_item { trade_uid = tradeUid, cost = cost, count = 3, item_id = TideGlass, sold_out_date = NetworkDevice.Now },
            });

        /// <summary>
        /// Sold two days ago, so it is older than anything bought during a test and comes after it
        /// in the log.
        /// </summary>
        public override ValueTask<TwowayResponseObject_GetMyTradeLogList__> GetMyTradeLogList() => Answer("log", new TwowayResponseObject_GetMyTradeLogList__
        {
            outTradeLogSellConsumeItemList = [new t_trade_log_sell_consume_item { trade_uid = 7, cost = 90, count = 2, item_id = TideGlass, sold_out_date = NetworkDevice.Now.AddDays(-2) }],
        }, changes: false);

        /// <summary>
        /// Only the counts of stacks are noted. Both of these arrays must be present, as a null
        /// would fail here.
        /// </summary>
        public override ValueTask<TwowayResponseObject_RemoveTradeLog__> RemoveTradeLog(
            TradeUid[]? equipBuyTradeUids, TradeUid[]? consumeBuyTradeUids, TradeUid[]? guardianBuyTradeUids, TradeUid[]? equipSellTradeUids, TradeUid[]? consumeSellTradeUids, TradeUid[]? guardianSellTradeUids) =>
            Answer($"delete {consumeBuyTradeUids!.Length} bought, {consumeSellTradeUids!.Length} sold", new TwowayResponseObject_RemoveTradeLog__());

        /// <summary>
        /// The order matters. The question is noted first, so Asked also holds those that get no
        /// answer. A dead connection throws before a delay is used up. A refusal is taken only
        /// after the wait, and only by a request that changes something: a lookup that comes
        /// between leaves it in the queue for the next purchase or cancellation. A refused answer
        /// still carries its contents, with only the result code differing.
        /// </summary>
        private async ValueTask<T> Answer<T>(string question, T answer, bool changes = true) where T : ZozivuVIR.Reply<T, eSERVER_ERROR>, new()
        {
            Asked.Add(question);
            if (AnswersNoMore) throw new IOException("The connection is gone.");
            if (Delays.TryDequeue(out var delay)) await delay;
            answer.ret__ = changes && Refusals.TryDequeue(out var refusal) ? refusal : eSERVER_ERROR.SUCCESS;
            return answer;
        }
    }
}
