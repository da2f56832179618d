using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test see somebody fall without a long fight: takes all but the last breath of the character with this name.</summary>
internal sealed class WeakenCharacter : IWebHandler
{
    public static string Path => "/test/weaken/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest) return null;
        var field = service.Online.Values.FirstOrDefault(player => player.Selected?.Name == request.Rest)?.Field;
        if (field?.Hero is not { } hero) return null;
        if (hero.IsAlive) hero.Burn(hero.Health - 1, hero);
        return WebAnswer.Of(new JsonObject { ["health"] = hero.Health });
    }
}
