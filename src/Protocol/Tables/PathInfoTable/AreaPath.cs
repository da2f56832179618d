namespace TBL.PathInfoTable;

/// <summary>The scene of an area with its sounds and level design.</summary>
[Sheet]
public sealed partial class AreaPath
{
    [Key] public readonly int Path_ID;
    public readonly string ScenePath; // scene loaded for the area
    public readonly string LevelPath; // name of the area's level-design file
    public readonly string BGM; // music of the area
    public readonly int Title; // text id of the area name shown by the zone sign
    public readonly int SubTitle; // text id of the zone-type line of the zone sign
    public readonly bool ExportNaviAll;
}
