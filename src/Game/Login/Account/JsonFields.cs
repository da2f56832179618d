using System.Text.Json;

namespace Game;

/// <summary>Reads members of a web answer. One that is missing or of another type leaves the default.</summary>
internal static class JsonFields
{
    public static string? Text(this JsonElement json, string name) =>
        json.TryGetProperty(name, out var member) && member.ValueKind == JsonValueKind.String ? member.GetString() : null;

    public static int Number(this JsonElement json, string name) =>
        json.TryGetProperty(name, out var member) && member.ValueKind == JsonValueKind.Number && member.TryGetInt32(out var number) ? number : 0;

    public static bool Flag(this JsonElement json, string name, bool unless = false) =>
        json.TryGetProperty(name, out var member) && member.ValueKind is JsonValueKind.True or JsonValueKind.False ? member.GetBoolean() : unless;

    /// <summary>The objects of a list that are not empty.</summary>
    public static IEnumerable<JsonElement> Objects(this JsonElement json) => json.ValueKind == JsonValueKind.Array
        ? json.EnumerateArray().Where(static item => item.ValueKind == JsonValueKind.Object && item.EnumerateObject().Any())
        : [];
}
