using System.Text.Json.Serialization;

namespace Engine;

/// <summary>Reads and writes the preferences by code of its own: to look the classes over at run time would hold up the first frame.</summary>
[JsonSourceGenerationOptions(
    WriteIndented = true,
    NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    RespectNullableAnnotations = true,
    RespectRequiredConstructorParameters = true)]
[JsonSerializable(typeof(PreferenceValues))]
internal sealed partial class PreferenceForm : JsonSerializerContext;
