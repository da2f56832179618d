/*
 * Takes an amount of one currency from the selected character of an online player in a test
 * service, by calling Pay within a deed.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test pay for nothing: "/test/pay/NAME/Cash/60".</summary>
internal sealed class SpendMoney : IWebHandler
{
    public static string Path => "/test/pay/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, var currency, var amount]) return null;
        // The currency is parsed with regard to case, so it must be written as in eCostType;
        // nothing is paid unless both parts can be read.
        if (!Enum.TryParse(currency, out eCostType type) || !int.TryParse(amount, CultureInfo.InvariantCulture, out var price)) return null;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { } player) return null;
        player.Do(deed => deed.Mine.Pay(type, price));
        return WebAnswer.Of(new JsonObject { ["paid"] = price });
    }
}
