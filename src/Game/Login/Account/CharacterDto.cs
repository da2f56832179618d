/*
 * Reads each property from the JSON member of the same name, so renaming a property also changes
 * which member is read.
 */
using System.Text.Json;

namespace Game;

/// <summary>A character as the account service knows it.</summary>
public sealed class CharacterDto(JsonElement json)
{
    public eCharacterClassType class_type { get; } = (eCharacterClassType)json.Number(nameof(class_type));

    /// <summary>
    /// Null when missing, whereas a missing number becomes 0.
    /// </summary>
    public string? name { get; } = json.Text(nameof(name));

    public int level { get; } = json.Number(nameof(level));

    public ulong character_uid { get; } = json.Uid(nameof(character_uid));

    public DateTime logout_date { get; } = json.Date(nameof(logout_date));
}
