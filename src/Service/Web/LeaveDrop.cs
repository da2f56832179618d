using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test find what a monster would leave: says the character's name and the row of the drop.</summary>
internal sealed class LeaveDrop : IWebHandler
{
    public static string Path => "/test/drop/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, var row] || !int.TryParse(row, out var drop)) return null;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { Field: { Client: not null } field } player) return null;
        player.Do(deed => field.Find(deed, drop, field.SceneId));
        return WebAnswer.Of(new JsonObject { ["drop"] = drop });
    }
}
