using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test see what monsters do when they have lost much: "/test/halve/NAME" leaves less than half of their health to those around a character.</summary>
internal sealed class HalveMonsters : IWebHandler
{
    private const float Left = 0.45f;

    public static string Path => "/test/halve/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest) return null;
        var field = service.Online.Values.FirstOrDefault(player => player.Selected?.Name == request.Rest)?.Field;
        if (field?.Hero is not { } hero) return null;
        var found = hero.Channel.Monsters.Where(monster => monster.IsAlive && monster.Health > monster.MaxHealth * Left).ToArray();
        foreach (var monster in found) monster.Burn(monster.Health - (int)(monster.MaxHealth * Left), hero);
        return WebAnswer.Of(new JsonObject { ["monsters"] = found.Length });
    }
}
