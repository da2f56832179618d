using System.Text.Json.Serialization;

namespace Engine;

/// <summary>What the preference file holds; a name stands in one of the three.</summary>
[method: JsonConstructor]
internal sealed record PreferenceValues(Dictionary<string, int> Ints, Dictionary<string, float> Floats, Dictionary<string, string> Texts)
{
    public PreferenceValues() : this([], [], []) { }
}
