namespace ContentCompiler;

/// <summary>What a job read and wrote when it last succeeded.</summary>
internal sealed record BuildRecord(string Version, int SourceCount, Stamp[] Read, string[] Written, Need[] Needs);
