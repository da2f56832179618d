namespace ContentCompiler;

/// <summary>The sources as they were found when the run began.</summary>
public sealed class ContentFolder
{
    private readonly string _root;
    private readonly SortedDictionary<string, SourceFile> _files = new(StringComparer.Ordinal);
    private readonly Dictionary<string, SourceFile> _byAnyCase = new(StringComparer.OrdinalIgnoreCase);

    public ContentFolder(string root)
    {
        _root = Path.GetFullPath(root);
        foreach (var path in Directory.EnumerateFiles(_root, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(_root, path).Replace('\\', '/');
            // Editors and the system leave hidden files about; people leave notes.
            if (name.StartsWith('.') || name.Contains("/.") || name.EndsWith("README.md")) continue;
            _files.Add(name, new SourceFile(name, path));
        }
        foreach (var file in _files.Values) _byAnyCase.TryAdd(file.Path, file);
    }

    public IEnumerable<SourceFile> Files => _files.Values;

    /// <summary>Finds a source whatever the case of its path, as the game finds assets.</summary>
    public SourceFile? Find(string path) => _byAnyCase.GetValueOrDefault(path);

    internal IEnumerable<SourceFile> FindAll(string ending) =>
        _files.Values.Where(file => file.Path.EndsWith(ending, StringComparison.OrdinalIgnoreCase));

    /// <summary>Tells whether a source has changed, without reading it; for "*.tsv", whether one has come or gone.</summary>
    internal Stamp StampOf(string path)
    {
        if (path.StartsWith('*')) return new Stamp(path, FindAll(path[1..]).Count(), 0);
        var file = new FileInfo(Path.Combine(_root, path));
        return file.Exists ? new Stamp(path, file.Length, file.LastWriteTimeUtc.Ticks) : new Stamp(path, -1, 0);
    }
}
