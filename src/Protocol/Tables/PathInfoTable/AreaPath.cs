namespace TBL.PathInfoTable;

/// <summary>The scene of an area with its sounds and level design.</summary>
[Sheet]
public sealed partial class AreaPath
{
    [Key] public readonly int Path_ID;
    public readonly string ScenePath;
    public readonly string LevelPath;
    public readonly string BGM;
    public readonly int Title;
    public readonly int SubTitle;
    public readonly bool ExportNaviAll;
}
