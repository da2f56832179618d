using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test try things that take long to come by: "/test/give/NAME/ITEM" puts one into the character's bag.</summary>
internal sealed class GiveItem : IWebHandler
{
    public static string Path => "/test/give/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, var number] || !int.TryParse(number, CultureInfo.InvariantCulture, out var id)) return null;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { } player) return null;
        player.Do(deed => deed.Mine.Give(id, 1));
        return WebAnswer.Of(new JsonObject { ["item"] = id });
    }
}
