using System.Runtime;

namespace Engine;

/// <summary>
/// A closed set of files by extensionless path, without regard to case. Only what was found when the store was opened can be
/// loaded, so no path leads out of it.
/// </summary>
internal sealed class AssetStore
{
    private readonly Dictionary<string, AssetEntry> _entries = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>What was here before it was covered; none where there was nothing.</summary>
    private readonly Dictionary<string, AssetEntry?> _covered = new(StringComparer.OrdinalIgnoreCase);

    public static AssetStore Empty { get; } = new();

    public IEnumerable<string> Paths => _entries.Keys;

    public IEnumerable<EngineObject> Loaded => _entries.Values.SelectMany(entry => entry.Loaded);

    public static AssetStore OfFolder(string folder)
    {
        var store = new AssetStore();
        if (!Directory.Exists(folder)) return store;
        var options = new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint };
        // Sorted, so that the same file wins everywhere when names differ only in case.
        foreach (var file in Directory.EnumerateFiles(folder, "*", options).Order(StringComparer.Ordinal))
        {
            var asset = new AssetFile(Path.GetRelativePath(folder, file).Replace('\\', '/'), () => File.ReadAllBytes(file)) { Place = file };
            store.Add(asset.Path, asset);
        }
        return store;
    }

    /// <summary>Assets of another store by their last names alone, shared with it.</summary>
    public AssetStore Share(IEnumerable<string> paths)
    {
        var shared = new AssetStore();
        foreach (var path in paths) shared._entries.TryAdd(Path.GetFileName(path), _entries[path]);
        return shared;
    }

    public void Add(string path, AssetFile file)
    {
        if (!_entries.TryGetValue(path, out var entry)) _entries.Add(path, entry = new AssetEntry());
        entry.Add(file);
    }

    /// <summary>Gives the assets of another store in the place of those with the same paths, until they are uncovered.</summary>
    public void Cover(AssetStore with)
    {
        foreach (var (path, entry) in with._entries)
        {
            _covered.TryAdd(path, _entries.GetValueOrDefault(path));
            _entries[path] = entry;
        }
    }

    public void Uncover(AssetStore with)
    {
        foreach (var (path, entry) in with._entries)
        {
            if (_entries.GetValueOrDefault(path) != entry || !_covered.Remove(path, out var before)) continue;
            if (before is null) _entries.Remove(path);
            else _entries[path] = before;
        }
    }

    /// <summary>False when something in use cannot be read from what covers it.</summary>
    public bool CanReadCover() => _covered.All(covered => covered.Value is not { } before || before.IsGivenBy(_entries[covered.Key]));

    /// <summary>The path of a file of a kind, given as it is or as its last part alone.</summary>
    public string? FindPath(string pathOrName, string extension)
    {
        if (_entries.TryGetValue(pathOrName, out var direct) && direct.Has(extension)) return pathOrName;
        foreach (var (path, entry) in _entries)
            if (Path.GetFileName(path).Equals(pathOrName, StringComparison.OrdinalIgnoreCase) && entry.Has(extension)) return path;
        return null;
    }

    /// <summary>A file of which nothing has been made yet.</summary>
    public AssetFile? FindUnread(string path, string extension) => _entries.TryGetValue(path, out var entry) ? entry.FindUnread(extension) : null;

    public T? Load<T>(string path) where T : class
    {
        if (_entries.TryGetValue(path, out var entry)) return (T?)entry.Load(typeof(T));
        var colon = path.IndexOf(':');
        return colon < 0 ? null : Load<IAssetParts>(path[..colon])?.Find(path[(colon + 1)..]) as T;
    }

    public AsyncOperation<T> LoadAsync<T>(string path) where T : class
    {
        var operation = new AsyncOperation<T>();
        _ = Run();
        return operation;

        async Task Run() => operation.Complete(_entries.TryGetValue(path, out var entry) ? await entry.LoadAsync(typeof(T)) : Load<T>(path));
    }

    /// <summary>Forgets every asset that nothing else refers to.</summary>
    public void FreeUnused()
    {
        // The originals of templates sleep in a scene that would keep them.
        var templates = Scenes.Templates.Roots.Select(static root => new WeakReference<Transform>(root)).ToArray();
        Scenes.Templates.Roots.Clear();
        RestPictures();
        // They hold the sprites that stand on them.
        Host.Current.Layout.Glyphs.Tidy();
        AssetEntry[] all = [.. _entries.Values, .. _covered.Values.OfType<AssetEntry>()];
        foreach (var entry in all) entry.Loosen();
        // Large pictures leave holes that hardly any other fits into.
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        foreach (var entry in all) entry.Tighten();
        foreach (var template in templates)
            if (template.TryGetTarget(out var root)) Scenes.Templates.Roots.Add(root);
    }

    /// <summary>Gives back what the drawing device holds of sprites: pages that have closed drew most of them.</summary>
    private void RestPictures()
    {
        foreach (var atlas in Loaded.OfType<SpriteAtlas>())
            foreach (var sprite in atlas.Sprites) sprite.Texture.Rest();
    }

    public void DestroyAll()
    {
        foreach (var entry in _entries.Values) entry.Destroy();
    }
}
