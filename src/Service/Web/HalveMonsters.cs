using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test see what monsters do when they have lost much: "/test/halve/NAME" leaves less than half of their health to those around a character.</summary>
internal sealed class HalveMonsters : IWebHandler
{
    private const float Left = 0.45f;

    public static string Path => "/test/halve/";

    public static WebAnswer? Answer(GameService service, WebRequest request) => Leave(service, request, static monster => (int)(monster.MaxHealth * Left));

    /// <summary>Leaves so much health to the monsters around the character that is asked about.</summary>
    public static WebAnswer? Leave(GameService service, WebRequest request, Func<Monster, int> left)
    {
        if (!service.Options.IsTest) return null;
        var field = service.Online.Values.FirstOrDefault(player => player.Selected?.Name == request.Rest)?.Field;
        if (field?.Hero is not { } hero) return null;
        var found = hero.Channel.Monsters.Where(monster => monster.IsAlive && monster.Health > left(monster)).ToArray();
        foreach (var monster in found) monster.Burn(monster.Health - left(monster), hero);
        return WebAnswer.Of(new JsonObject { ["monsters"] = found.Length });
    }
}
