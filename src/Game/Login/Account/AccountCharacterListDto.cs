/*
 * Reads the whole answer in its constructor, turning an object keyed by region number into lists
 * of CharacterDto.
 */
using System.Globalization;
using System.Text.Json;

namespace Game;

/// <summary>An account's characters by region.</summary>
public sealed class AccountCharacterListDto
{
    public AccountCharacterListDto(JsonElement json)
    {
        code = (eSERVER_ERROR)json.Number(nameof(code));
        authErrorCodeIndex = json.Number(nameof(authErrorCodeIndex));
        // A missing member leaves the dictionary empty, not null.
        foreach (var region in json.Member(nameof(region_character_list))?.Members() ?? [])
        {
            // A name such as "3" becomes key 3; one that is no whole number is skipped.
            if (!int.TryParse(region.Name, CultureInfo.InvariantCulture, out var index)) continue;
            // A region without an array keeps its key, with an empty list.
            region_character_list[index] = region.Value.ValueKind == JsonValueKind.Array
                ? [.. region.Value.EnumerateArray().Select(static character => new CharacterDto(character))]
                : [];
        }
    }

    public eSERVER_ERROR code { get; }

    public int authErrorCodeIndex { get; }

    public Dictionary<int, List<CharacterDto>> region_character_list { get; } = [];
}
