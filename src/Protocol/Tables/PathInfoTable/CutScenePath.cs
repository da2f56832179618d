namespace TBL.PathInfoTable;

/// <summary>Cut scenes.</summary>
[Sheet]
public sealed partial class CutScenePath
{
    [Key] public readonly int ID;
    public readonly string GameCutScenePath;
    public readonly bool IsBoss;
}
