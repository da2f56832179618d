namespace Engine;

/// <summary>
/// Bundles that a server lists together: one set for all resources, and one for the tables of each language. Folders tell which
/// asset lies in which bundle.
/// </summary>
public sealed class BundleSet
{
    private const string Root = "assets__editor__resources";
    private const string Tables = "table-bundle";
    private const string TableFolder = "scripttable/";
    private const string ListFolder = "bundles/";
    private readonly ILookup<string, string> _assets;

    private BundleSet(string name, IEnumerable<string> paths)
    {
        Name = name;
        _assets = paths.ToLookup(BundleOf);
    }

    /// <summary>"resources", or a language.</summary>
    public string Name { get; }

    /// <summary>Where the content keeps the set's manifest.</summary>
    public string ListPath => ListFolder + Name;

    public IEnumerable<string> Bundles => _assets.Select(bundle => bundle.Key).Order(StringComparer.Ordinal);

    public IEnumerable<string> Assets(string bundle) => _assets[bundle].Order(StringComparer.Ordinal);

    /// <summary>The bundle in which an asset lies: each folder has one, and all tables share one.</summary>
    public static string BundleOf(string assetPath)
    {
        var path = assetPath.ToLowerInvariant();
        if (path.Contains("scripttable")) return Tables;
        var slash = path.LastIndexOf('/');
        return slash < 0 ? Root : $"{Root}__{path[..slash].Replace("/", "__")}";
    }

    /// <summary>Divides assets into sets by their paths.</summary>
    public static IEnumerable<BundleSet> Of(IEnumerable<string> paths) =>
        from path in paths
        let lower = path.ToLowerInvariant()
        where !lower.StartsWith(ListFolder, StringComparison.Ordinal)
        group path by lower.StartsWith(TableFolder, StringComparison.Ordinal) ? lower[TableFolder.Length..].Split('/')[0] : "resources" into set
        select new BundleSet(set.Key, set);
}
