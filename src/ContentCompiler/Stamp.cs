namespace ContentCompiler;

/// <summary>A source as it was when a job read it; size −1 when it was missing.</summary>
internal sealed record Stamp(string Path, long Size, long Written);
