namespace ContentCompiler;

/// <summary>A source as it was when a job read it.</summary>
/// <param name="Content">Its digest; empty when it was missing.</param>
internal sealed record Stamp(string Path, string Content);
