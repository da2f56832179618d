using System.Text.Json.Nodes;

namespace Service;

/// <summary>
/// Lets a test see somebody fall without a long fight: takes all but the last breath of the character with this name, or with "/others" after it of
/// all whom he meets in a battle between players.
/// </summary>
internal sealed class WeakenCharacter : IWebHandler
{
    public static string Path => "/test/weaken/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, .. var others]) return null;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name)?.Field is not { } field) return null;
        Contender[] fighters = others is ["others"] ? [.. field.Hero.Channel.Contenders.Where(field.Hero.IsFoeOf)] : [field.Hero];
        foreach (var fighter in fighters)
            if (fighter.IsAlive) fighter.Burn(fighter.Health - 1, fighter);
        return WebAnswer.Of(new JsonObject { ["health"] = fighters.Sum(static fighter => fighter.Health) });
    }
}
