using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Game;

/// <summary>Reads web answers. A member that is missing or of another type leaves the default.</summary>
internal static class JsonFields
{
    /// <summary>Null for what is no JSON.</summary>
    public static JsonElement? Parse(byte[] body)
    {
        try
        {
            return JsonElement.Parse(Encoding.UTF8.GetString(body).TrimStart('\uFEFF'));
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public static JsonElement? Member(this JsonElement json, string name) =>
        json.ValueKind == JsonValueKind.Object && json.TryGetProperty(name, out var member) ? member : null;

    public static IEnumerable<JsonProperty> Members(this JsonElement json) => json.ValueKind == JsonValueKind.Object ? json.EnumerateObject() : [];

    public static string? Text(this JsonElement json, string name)
    {
        try
        {
            return json.Member(name) is { ValueKind: JsonValueKind.String } text ? text.GetString() : null;
        }
        catch (InvalidOperationException)
        {
            // Escapes of half a character.
            return null;
        }
    }

    public static int Number(this JsonElement json, string name) =>
        json.Member(name) is { ValueKind: JsonValueKind.Number } member && member.TryGetInt32(out var number) ? number : 0;

    public static bool Flag(this JsonElement json, string name, bool unless = false) =>
        json.Member(name) is { ValueKind: JsonValueKind.True or JsonValueKind.False } flag ? flag.GetBoolean() : unless;

    /// <summary>An id of 64 bits, which some services write as a number and others as text.</summary>
    public static ulong Uid(this JsonElement json, string name) =>
        json.Member(name) is { } uid && ulong.TryParse(uid.ToString(), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public static DateTime Date(this JsonElement json, string name) =>
        DateTime.TryParse(json.Text(name), CultureInfo.InvariantCulture, out var date) ? date : default;

    /// <summary>The objects of a list that are not empty.</summary>
    public static IEnumerable<JsonElement> Objects(this JsonElement json) => json.ValueKind == JsonValueKind.Array
        ? json.EnumerateArray().Where(static item => item.ValueKind == JsonValueKind.Object && item.EnumerateObject().Any())
        : [];
}
