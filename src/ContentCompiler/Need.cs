namespace ContentCompiler;

/// <summary>An asset that a line of a source refers to.</summary>
internal sealed record Need(string File, int Line, string AssetPath);
