using System.Net;
using DB;
using TBL.CostTable;
using TBL.ItemTable;
using TBL.TokenExchange;

namespace Game;

/// <summary>The rules of the exchange that the client knows, too.</summary>
internal static class ExchangeOffice
{
    /// <summary>
    /// Whether a password may go to the server. Whoever stands between could read it, so it leaves this machine only when the player has said so.
    /// </summary>
    public static bool IsOpen => Global.NetworkDevice.Setting.SendsWalletPasswords || Global.Instance is { LocalServer: true }
        || IPAddress.TryParse(Global.NetworkDevice.GetMultiGameServerPrx().Value?.Endpoint.IP, out var address) && IPAddress.IsLoopback(address);

    public static Goods GoodsOf(eMWalletTokenExchangeArrayIndexType type, int item) => type.IsAmber()
        ? Cost.Map_.TryGetValue(eCostType.YellowCash, out var amber) ? Goods.Of(amber) : default
        : Item.Map_.TryGetValue(item, out var row) ? Goods.Of(row) : default;

    public static Goods GoodsOf(eTokenUIType token) => TokenInfo.Map_.TryGetValue(token, out var row) ? Goods.Of(row) : default;

    /// <summary>How much the player has of what an offer takes.</summary>
    public static long Held(ExchangeToToken row) => row.InputType.IsAmber()
        ? RecordHost.Player.GetCostType(eCostType.YellowCash)
        : RecordHost.Player.consume_inventory.Where(stack => stack.item_id == row.InputItemID).Sum(static stack => (long)stack.count);

    /// <summary>How often the offer can still be taken today; without a limit as often as one likes.</summary>
    public static int LeftToday(ExchangeToToken row)
    {
        if (row.DailyOutputLimit < 1) return int.MaxValue;
        var (limit, place) = (RecordHost.Player.mwallet_exchange_to_token_limit, (int)row.InputType);
        return row.DailyOutputLimit - (limit.reset_date[place] > NetworkDevice.Now ? limit.exchange_count[place] : 0);
    }
}
