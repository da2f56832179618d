/*
 * Gives a title to the selected character of an online player in a test service; the number must
 * fit a short, so 40000 is answered with null and changes nothing.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>The same with titles: "/test/title/NAME/TITLE".</summary>
internal sealed class GiveTitle : IWebHandler
{
    public static string Path => "/test/title/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, var number] || !short.TryParse(number, CultureInfo.InvariantCulture, out var id)) return null;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { } player) return null;
        player.Do(deed => { deed.Mine.GiveTitle(id); });
        return WebAnswer.Of(new JsonObject { ["title"] = id });
    }
}
