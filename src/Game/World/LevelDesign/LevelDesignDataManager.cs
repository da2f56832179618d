using LevelDesign;
using TBL.PathInfoTable;
using ZozivuVIR;

namespace Game;

/// <summary>What the designers placed in every area. Loaded with the tables, only read afterwards.</summary>
public sealed partial class LevelDesignDataManager
{
    private LDSceneList? _ldList;

    /// <summary>The levels in the order in which they were loaded; none before.</summary>
    public LDSceneList? LDList => _ldList;

    private List<LDScene> Levels => _ldList?._SceneList ?? [];

    /// <summary>Reads the level of every area path. One that cannot be read is logged and left out.</summary>
    public bool ReadData(DeviceLanguage language, bool isResourceLoad)
    {
        Read(Files(language, isResourceLoad));
        return true;
    }

    /// <summary>Does the same beside the frames. The files are found here, since the asset store belongs to the main thread.</summary>
    public IEnumerable<object?> ReadAhead(DeviceLanguage language, bool isResourceLoad)
    {
        List<(string Name, byte[]? File)> files = [];
        foreach (var file in Files(language, isResourceLoad))
        {
            files.Add(file);
            yield return null;
        }
        yield return Task.Run(() => Read(files));
    }

    /// <summary>Reads one file; none when it is missing, empty or damaged.</summary>
    public LDScene? ReadLDData(string filename, DeviceLanguage language, bool isResourceLoad) =>
        Read(filename, Find(filename, language, isResourceLoad));

    private static IEnumerable<(string Name, byte[]? File)> Files(DeviceLanguage language, bool isResourceLoad) =>
        from name in AreaPath.Array_.Select(area => area.LevelPath).Distinct()
        where name.Length > 0
        select (name, Find(name, language, isResourceLoad));

    private static byte[]? Find(string filename, DeviceLanguage language, bool isResourceLoad)
    {
        var folder = isResourceLoad ? $"ScriptTable/{language}/LevelDesign" : $"ScriptTable/{language}";
        return isResourceLoad || Global.AssetBundleManager.UseAssetBundle
            ? Global.ResourceManager.LoadAsset<byte[]>($"{folder}/{filename.ToLowerInvariant()}", isResourceLoad)
            : null;
    }

    private void Read(IEnumerable<(string Name, byte[]? File)> files)
    {
        var levels = new LDSceneList();
        foreach (var (name, file) in files)
            if (Read(name, file) is { } level) levels._SceneList.Add(level);
        _ldList = levels;
    }

    private static LDScene? Read(string filename, byte[]? file)
    {
        try
        {
            // A missing file has been named in the log already.
            return file is null or [] ? null : Read(file);
        }
        catch (Exception error)
        {
            Log.Exception(error, filename);
            return null;
        }
    }

    private static LDScene Read(byte[] file)
    {
        var reader = new BinaryReader(file);
        reader.ReadInt32();
        var level = new LDScene();
        level.Read(ref reader);
        return level;
    }
}
