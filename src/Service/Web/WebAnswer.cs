using System.Text;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>A body and its type.</summary>
internal sealed record WebAnswer(byte[] Body, string Type)
{
    /// <summary>A result in the envelope that all web services share.</summary>
    public static WebAnswer Of(JsonNode result) =>
        new(Encoding.UTF8.GetBytes(new JsonObject { ["statuscode"] = 200, ["result"] = result }.ToJsonString()), "application/json; charset=utf-8");
}
