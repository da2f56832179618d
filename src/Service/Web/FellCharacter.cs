using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test see how somebody gets up again: the character with this name falls at once, but in no town, where nothing hurts anybody.</summary>
internal sealed class FellCharacter : IWebHandler
{
    public static string Path => "/test/fell/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || service.Online.Values.FirstOrDefault(player => player.Selected?.Name == request.Rest)?.Field is not { Hero: var hero } field) return null;
        if (hero.IsAlive && field.Zone?.WorldType != eWorldType.Town) hero.Burn(hero.Health, hero);
        return WebAnswer.Of(new JsonObject { ["health"] = hero.Health });
    }
}
