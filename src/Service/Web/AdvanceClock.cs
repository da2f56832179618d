using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test wait for days: a path such as 1.00:00:00 moves the clock on.</summary>
internal sealed class AdvanceClock : IWebHandler
{
    public static string Path => "/test/advance/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || !TimeSpan.TryParse(request.Rest, CultureInfo.InvariantCulture, out var time) || time < TimeSpan.Zero) return null;
        service.Clock.Advance(time);
        return WebAnswer.Of(new JsonObject { ["now"] = service.Now });
    }
}
