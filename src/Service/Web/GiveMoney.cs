using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test buy what takes long to earn, "/test/money/NAME/Gold/500", and pay for nothing, "/test/money/NAME/Cash/-60". Nobody loses more than he has.</summary>
internal sealed class GiveMoney : IWebHandler
{
    public static string Path => "/test/money/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, var currency, var number]) return null;
        if (!Enum.TryParse(currency, out eCostType type) || !int.TryParse(number, CultureInfo.InvariantCulture, out var amount)) return null;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { } player) return null;
        player.Do(deed =>
        {
            if (amount < 0) deed.Mine.Pay(type, Math.Min(-amount, deed.Mine.Tables.GetCostType(type)));
            else deed.Mine.Give(type, amount);
        });
        return WebAnswer.Of(new JsonObject { ["given"] = amount });
    }
}
