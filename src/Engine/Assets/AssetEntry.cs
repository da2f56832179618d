namespace Engine;

/// <summary>The files that share one extensionless path, and the assets already made from them, one for each type asked for.</summary>
internal sealed class AssetEntry
{
    private readonly List<AssetFile> _files = [];
    private readonly List<(Type Type, object? Asset)> _loaded = [];
    private readonly List<(Type Type, WeakReference Asset)> _loosened = [];
    private readonly List<(Type Type, Task<object?> Task)> _loading = [];

    /// <summary>What other threads read at the moment.</summary>
    private readonly Dictionary<Type, Task<object?>> _reading = [];

    public IEnumerable<EngineObject> Loaded => _loaded.Select(loaded => loaded.Asset).OfType<EngineObject>().Where(asset => asset);

    public void Add(AssetFile file)
    {
        file.Entry = this;
        _files.Add(file);
    }

    public bool Has(string extension) => _files.Exists(file => file.Extension == extension);

    public AssetFile? FindUnread(string extension) => _loaded.Count > 0 ? null : _files.Find(file => file.Extension == extension);

    public object? Load(Type type)
    {
        if (TryGet(type, out var asset)) return asset;
        // To read it again would take longer than to wait for the rest.
        if (_reading.TryGetValue(type, out var reading)) return Keep(type, reading.Result);
        return Find(type) is var (file, loader, _) ? Keep(type, Read(file, loader, type)) : null;
    }

    /// <summary>Shares one read among all who ask while it runs. Called and continued on the main thread.</summary>
    public Task<object?> LoadAsync(Type type)
    {
        if (TryGet(type, out var asset)) return Task.FromResult(asset);
        foreach (var running in _loading)
            if (running.Type == type) return running.Task;
        if (Find(type) is not var (file, loader, parallel)) return Task.FromResult<object?>(null);

        var task = ReadAsync(file, loader, type, parallel);
        if (!task.IsCompleted) _loading.Add((type, task));
        return task;
    }

    /// <summary>True when the other files give everything, too, that is held of these.</summary>
    public bool IsGivenBy(AssetEntry others)
    {
        foreach (var (type, asset) in _loaded.ToArray())
            if (asset is not (null or EngineObject { Gone: true }) && others.Load(type) is null) return false;
        return true;
    }

    /// <summary>Holds the assets only as long as others do, until <see cref="Tighten"/>.</summary>
    public void Loosen()
    {
        foreach (var (type, asset) in _loaded)
            if (asset is not null) _loosened.Add((type, new WeakReference(asset)));
        _loaded.Clear();
    }

    public void Tighten()
    {
        foreach (var (type, asset) in _loosened)
            if (asset.Target is { } alive) _loaded.Add((type, alive));
        _loosened.Clear();
    }

    public void Destroy()
    {
        foreach (var (_, asset) in _loaded)
            if (asset is EngineObject destroyable) EngineObject.DestroyNow(destroyable);
        _loaded.Clear();
    }

    private async Task<object?> ReadAsync(AssetFile file, AssetLoader loader, Type type, bool parallel)
    {
        object? made = null;
        if (parallel)
        {
            made = await (_reading[type] = Task.Run(() => Read(file, loader, type)));
            _reading.Remove(type);
        }
        else await Task.Run(() => TryReadBytes(file));

        _loading.RemoveAll(running => running.Type == type);
        // A direct load may have been quicker.
        if (TryGet(type, out var asset)) return asset;
        return Keep(type, parallel ? made : Read(file, loader, type));
    }

    private bool TryGet(Type type, out object? asset)
    {
        foreach (var loaded in _loaded)
        {
            if (loaded.Type != type) continue;
            asset = loaded.Asset;
            // A destroyed asset is read anew.
            return asset is not EngineObject { Gone: true } || !_loaded.Remove(loaded);
        }
        asset = null;
        return false;
    }

    /// <summary>Broken files are kept as missing, so that they are reported once.</summary>
    private object? Keep(Type type, object? asset)
    {
        if (asset is EngineObject { Name: "" } unnamed) unnamed.Name = Path.GetFileName(_files[0].Path);
        _loaded.Add((type, asset));
        return asset;
    }

    private (AssetFile File, AssetLoader Loader, bool Parallel)? Find(Type type)
    {
        foreach (var file in _files)
            if (AssetLoaders.Find(type, file.Extension) is var (loader, parallel)) return (file, loader, parallel);
        return null;
    }

    private static object? Read(AssetFile file, AssetLoader loader, Type type)
    {
        try
        {
            return loader.Read(file, type);
        }
        catch (Exception error)
        {
            Log.Error($"{file.Path}{file.Extension} cannot be read: {error.Message}");
            return null;
        }
        finally
        {
            file.Forget();
        }
    }

    private static void TryReadBytes(AssetFile file)
    {
        try
        {
            _ = file.Bytes;
        }
        catch (IOException)
        {
            // The loader meets the same error and reports it.
        }
    }
}
