using System.Text.Json.Nodes;
using ZozivuVIR.StreamExtensions;

namespace Service;

/// <summary>
/// Lets a test compare what a client has seen of others with how they are: "/test/people/NAME" answers with all players around a character, as
/// whoever came now would be told of them.
/// </summary>
internal sealed class TellPeople : IWebHandler
{
    public static string Path => "/test/people/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest) return null;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == request.Rest)?.Field?.Hero is not { } hero) return null;
        var people = new JsonArray();
        foreach (var person in hero.Channel.Objects().OfType<MultiGame.NetPlayer>())
        {
            var writer = new BinaryWriter();
            writer.WriteObject(person);
            people.Add(Convert.ToBase64String(writer.Written));
        }
        return WebAnswer.Of(people);
    }
}
