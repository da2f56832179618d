using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test try things that take long to come by: "/test/give/NAME/ITEM" puts one into the character's bag, "/test/give/NAME/ITEM/COUNT" several; item 0 is gold.</summary>
internal sealed class GiveItem : IWebHandler
{
    public static string Path => "/test/give/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, var number, .. var rest] || !int.TryParse(number, CultureInfo.InvariantCulture, out var id)) return null;
        var count = rest is [var several] && int.TryParse(several, CultureInfo.InvariantCulture, out var wished) ? wished : 1;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { } player) return null;
        player.Do(deed =>
        {
            if (id == 0) deed.Mine.Give(eCostType.Gold, count);
            else deed.Mine.Give(id, count);
        });
        return WebAnswer.Of(new JsonObject { ["item"] = id });
    }
}
