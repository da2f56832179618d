using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test see how somebody gets up again: the character with this name falls at once.</summary>
internal sealed class FellCharacter : IWebHandler
{
    public static string Path => "/test/fell/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || service.Online.Values.FirstOrDefault(player => player.Selected?.Name == request.Rest)?.Field?.Hero is not { } hero) return null;
        if (hero.IsAlive) hero.Burn(hero.Health, hero);
        return WebAnswer.Of(new JsonObject { ["health"] = hero.Health });
    }
}
