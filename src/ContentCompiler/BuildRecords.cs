using System.Text.Json.Serialization;

namespace ContentCompiler;

/// <summary>Writes and reads the records of all jobs, by their keys.</summary>
[JsonSerializable(typeof(Dictionary<string, BuildRecord>), TypeInfoPropertyName = "Records")]
internal sealed partial class BuildRecords : JsonSerializerContext;
