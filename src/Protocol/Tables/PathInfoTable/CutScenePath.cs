namespace TBL.PathInfoTable;

/// <summary>Cut scenes.</summary>
[Sheet]
public sealed partial class CutScenePath
{
    [Key] public readonly int ID;
    /// <summary>Resource path of the cut-scene object, which holds the timeline to play.</summary>
    public readonly string GameCutScenePath;
    /// <summary>A boss cut scene: played by the dungeon game manager at the boss's spawn position and rotation.</summary>
    public readonly bool IsBoss;
}
