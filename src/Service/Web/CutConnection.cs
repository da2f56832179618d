using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test lose the connection: "/test/cut/NAME" breaks off that of the character's player.</summary>
internal sealed class CutConnection : IWebHandler
{
    public static string Path => "/test/cut/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || service.Online.Values.FirstOrDefault(player => player.Selected?.Name == request.Rest) is not { } player) return null;
        player.Cut();
        return WebAnswer.Of(new JsonObject { ["cut"] = request.Rest });
    }
}
