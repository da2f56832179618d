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
        _ldList = new LDSceneList();
        foreach (var name in AreaPath.Array_.Select(area => area.LevelPath).Distinct())
            if (name.Length > 0 && ReadLDData(name, language, isResourceLoad) is { } level) _ldList._SceneList.Add(level);
        return true;
    }

    /// <summary>Reads one file; none when it is missing, empty or damaged.</summary>
    public LDScene? ReadLDData(string filename, DeviceLanguage language, bool isResourceLoad)
    {
        try
        {
            var folder = isResourceLoad ? $"ScriptTable/{language}/LevelDesign" : $"ScriptTable/{language}";
            var file = isResourceLoad || Global.AssetBundleManager.UseAssetBundle
                ? Global.ResourceManager.LoadAsset<byte[]>($"{folder}/{filename.ToLowerInvariant()}", isResourceLoad)
                : null;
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
