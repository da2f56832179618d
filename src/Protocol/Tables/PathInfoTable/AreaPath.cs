namespace TBL.PathInfoTable;

/// <summary>The scene of an area with its sounds and level design.</summary>
[Sheet]
public sealed partial class AreaPath
{
    [Key] public readonly int Path_ID;
    /// <summary>Scene loaded for the area.</summary>
    public readonly string ScenePath;
    /// <summary>Name of the area's level-design file.</summary>
    public readonly string LevelPath;
    /// <summary>Music of the area.</summary>
    public readonly string BGM;
    /// <summary>Text id of the area name shown by the zone sign.</summary>
    public readonly int Title;
    /// <summary>Text id of the zone-type line of the zone sign.</summary>
    public readonly int SubTitle;
    public readonly bool ExportNaviAll;
}
