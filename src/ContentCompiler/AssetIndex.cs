namespace ContentCompiler;

/// <summary>Finds compiled files in the ways in which the game does.</summary>
internal sealed class AssetIndex
{
    private readonly HashSet<string> _files = new(StringComparer.OrdinalIgnoreCase);
    private readonly HashSet<string> _paths = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, string> _pathsByName = new(StringComparer.OrdinalIgnoreCase);

    public AssetIndex(IEnumerable<string> files)
    {
        foreach (var file in files.Order(StringComparer.Ordinal))
        {
            var path = file[..^Path.GetExtension(file).Length];
            _files.Add(file);
            _paths.Add(path);
            // Of two files with one name the first counts. Tables and levels have no names of this kind.
            if (!path.StartsWith("ScriptTable/", StringComparison.OrdinalIgnoreCase)) _pathsByName.TryAdd(Path.GetFileName(path), path);
        }
    }

    public bool Meets(Need need)
    {
        if (AssetKind.Find(need.Kind) is not { } kind) return _paths.Contains(need.AssetPath.Split(':')[0]);
        var path = kind.IsNamedInFolder ? kind.Folder + need.AssetPath : _pathsByName.GetValueOrDefault(need.AssetPath, need.AssetPath);
        return path.StartsWith(kind.Folder, StringComparison.OrdinalIgnoreCase) && kind.Extensions.Any(extension => _files.Contains(path + extension));
    }
}
