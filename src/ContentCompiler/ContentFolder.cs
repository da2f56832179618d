namespace ContentCompiler;

/// <summary>The sources as they were found when the run began.</summary>
public sealed class ContentFolder
{
    private readonly string _root;
    private readonly SortedDictionary<string, SourceFile> _files = new(StringComparer.Ordinal);

    public ContentFolder(string root)
    {
        _root = Path.GetFullPath(root);
        foreach (var path in Directory.EnumerateFiles(_root, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(_root, path).Replace('\\', '/');
            // Editors and the system leave hidden files about.
            if (name.StartsWith('.') || name.Contains("/.")) continue;
            _files.Add(name, new SourceFile(name, path));
        }
    }

    public IEnumerable<SourceFile> Files => _files.Values;

    public SourceFile? Find(string path) => _files.GetValueOrDefault(path);

    /// <summary>Tells whether a source has changed, without reading it.</summary>
    internal Stamp StampOf(string path)
    {
        var file = new FileInfo(Path.Combine(_root, path));
        return file.Exists ? new Stamp(path, file.Length, file.LastWriteTimeUtc.Ticks) : new Stamp(path, -1, 0);
    }
}
