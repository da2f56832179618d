namespace Engine;

/// <summary>
/// A closed set of files by extensionless path, without regard to case. Only what was found when the store was opened can be
/// loaded, so no path leads out of it.
/// </summary>
internal sealed class AssetStore
{
    private readonly Dictionary<string, AssetEntry> _entries = new(StringComparer.OrdinalIgnoreCase);

    public static AssetStore OfFolder(string folder)
    {
        var store = new AssetStore();
        if (!Directory.Exists(folder)) return store;
        var options = new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint };
        // Sorted, so that the same file wins everywhere when names differ only in case.
        foreach (var file in Directory.EnumerateFiles(folder, "*", options).Order(StringComparer.Ordinal))
        {
            var name = Path.GetRelativePath(folder, file).Replace('\\', '/');
            store.Add(name, () => File.ReadAllBytes(file));
        }
        return store;
    }

    public void Add(string name, Func<byte[]> read)
    {
        var extension = Path.GetExtension(name);
        var path = name[..^extension.Length];
        if (!_entries.TryGetValue(path, out var entry)) _entries.Add(path, entry = new AssetEntry());
        entry.Add(new AssetFile(path, extension, read));
    }

    /// <summary>The path of a file of a kind, given as it is or as its last part alone.</summary>
    public string? FindPath(string pathOrName, string extension)
    {
        if (_entries.TryGetValue(pathOrName, out var direct) && direct.Has(extension)) return pathOrName;
        foreach (var (path, entry) in _entries)
            if (Path.GetFileName(path).Equals(pathOrName, StringComparison.OrdinalIgnoreCase) && entry.Has(extension)) return path;
        return null;
    }

    public T? Load<T>(string path) where T : class => _entries.TryGetValue(path, out var entry) ? (T?)entry.Load(typeof(T)) : null;

    public AsyncOperation<T> LoadAsync<T>(string path) where T : class
    {
        var operation = new AsyncOperation<T>();
        _ = Run();
        return operation;

        async Task Run() => operation.Complete(_entries.TryGetValue(path, out var entry) ? await entry.LoadAsync(typeof(T)) : null);
    }
}
