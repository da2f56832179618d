using TBL;

namespace Game;

public sealed partial class DataManager
{
    private readonly LevelDesignDataManager _levelDesignData = new();

    public LevelDesignDataManager LevelDesignData => _levelDesignData;

    /// <summary>
    /// Reads a table in a language. One that the content lacks keeps its rows; one that cannot be read ends in a
    /// <see cref="TableException"/> which names its loader.
    /// </summary>
    public bool ReadTable<T>(DeviceLanguage language, bool isResourceLoad) where T : ILoader, new()
    {
        var loader = new T();
        Read(loader, Find(loader, language, isResourceLoad));
        return true;
    }

    /// <summary>Adds a step that reads a table, named like its loader.</summary>
    public void ReadTableInfo<T>(ReadTableList list, DeviceLanguage language, bool isResourceLoad) where T : ILoader, new() =>
        list.Add(new ReadTableInfo(typeof(T).FullName!, () => ReadTable<T>(language, isResourceLoad))
        {
            Begin = () =>
            {
                var loader = new T();
                var file = Find(loader, language, isResourceLoad);
                return () => Read(loader, file);
            },
        });

    /// <summary>The asset store belongs to the main thread; <see cref="Read"/> may run on any.</summary>
    private static byte[]? Find(ILoader loader, DeviceLanguage language, bool isResourceLoad) =>
        isResourceLoad || Global.AssetBundleManager.UseAssetBundle
            ? Global.ResourceManager.LoadAsset<byte[]>($"ScriptTable/{language}/{loader.GetFileName()}", isResourceLoad)
            : null;

    private static void Read(ILoader loader, byte[]? file)
    {
        if (file is null) return;
        try
        {
            using var stream = new MemoryStream(file);
            loader.ReadStream(stream);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            throw new TableException(loader.GetType().FullName!, error);
        }
    }
}
