namespace ContentCompiler;

/// <summary>An asset that a line of a source refers to.</summary>
/// <param name="Kind">The name of an <see cref="AssetKind"/>; without one, whatever lies at the path will do.</param>
internal sealed record Need(string File, int Line, string AssetPath, string? Kind = null)
{
    /// <summary>Whether a source would make the asset: it may make several, and some are named without their folder.</summary>
    public bool IsMadeFrom(string sourceAssetPath) =>
        AssetPath.StartsWith(sourceAssetPath, StringComparison.OrdinalIgnoreCase)
        || AssetPath.Equals(Path.GetFileName(sourceAssetPath), StringComparison.OrdinalIgnoreCase);

    public Problem Unmet() => new(File, Line, true, Kind is null ? $"There is no asset {AssetPath}." : $"There is no asset {AssetPath} of the kind {Kind}.");
}
