/*
 * Reads a region's index and characters out of one JSON object, with the property names serving as
 * the JSON keys.
 */
using System.Text.Json;

namespace Game;

/// <summary>An account's characters in one region.</summary>
public sealed class RegionCharacterList
{
    public int region_index { get; init; }

    public List<CharacterDto> character_list { get; init; } = [];

    public static bool LoadRegionCharacterJson(JsonElement data, out RegionCharacterList list)
    {
        // A missing character_list becomes an empty list, so the result is true either way.
        list = new RegionCharacterList
        {
            region_index = data.Number(nameof(region_index)),
            character_list = [.. data.Member(nameof(character_list))?.Objects().Select(static character => new CharacterDto(character)) ?? []],
        };
        return true;
    }
}
