using System.Text;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>A body and its type. The body can lie in several files, which are read as they are sent.</summary>
internal sealed record WebAnswer(string Type, params IReadOnlyList<WebPart> Body)
{
    public WebAnswer(byte[] body, string type) : this(type, new WebPart(body)) { }

    public long Length => Body.Sum(static part => part.Length);

    /// <summary>A result in the envelope that all web services share.</summary>
    public static WebAnswer Of(JsonNode result) =>
        new(Encoding.UTF8.GetBytes(new JsonObject { ["statuscode"] = 200, ["result"] = result }.ToJsonString()), "application/json; charset=utf-8");

    /// <summary>Writes the body from a byte on.</summary>
    public async Task WriteTo(Stream target, long from)
    {
        foreach (var part in Body)
        {
            if (from < part.Length) await part.WriteTo(target, from);
            from = Math.Max(0, from - part.Length);
        }
    }
}
