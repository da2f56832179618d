/*
 * Holds one region as the region service describes it, filled from a JSON object or, for a local
 * server, built without any. Its server_list_url leads to the servers, and its region_index is
 * what the lobby sign-in remembers as the last region.
 */
using System.Text.Json;

namespace Game;

/// <summary>A group of servers that a player chooses.</summary>
public sealed class Region
{
    /// <summary>
    /// Without this a region built from no JSON would forbid new characters, since a bool starts as
    /// false.
    /// </summary>
    public Region() => valid_create_character = true;

    public Region(JsonElement json)
    {
        region_index = json.Number(nameof(region_index));
        national_code = json.Number(nameof(national_code));
        language = json.Number(nameof(language));
        server_list_url = json.Text(nameof(server_list_url));
        character_list_url = json.Text(nameof(character_list_url));
        is_new = json.Flag(nameof(is_new));
        is_event = json.Flag(nameof(is_event));
        is_recommendation = json.Flag(nameof(is_recommendation));
        // Passes true as the unless value, in line with the constructor above.
        valid_create_character = json.Flag(nameof(valid_create_character), unless: true);
        status = json.Number(nameof(status));
    }

    public int region_index { get; init; }

    public int national_code { get; init; }

    public int language { get; init; }

    public string? server_list_url { get; init; }

    public string? character_list_url { get; init; }

    public bool is_new { get; init; }

    public bool is_event { get; init; }

    public bool is_recommendation { get; init; }

    public bool valid_create_character { get; init; }

    public int status { get; init; }
}
