using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test win without a long fight: "/test/exhaust/NAME" leaves a last breath to the monsters around a character.</summary>
internal sealed class ExhaustMonsters : IWebHandler
{
    public static string Path => "/test/exhaust/";

    public static WebAnswer? Answer(GameService service, WebRequest request) => HalveMonsters.Leave(service, request, static _ => 1);
}
