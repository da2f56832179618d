namespace TBL.PathInfoTable;

/// <summary>Cut scenes.</summary>
[Sheet]
public sealed partial class CutScenePath
{
    [Key] public readonly int ID;
    public readonly string GameCutScenePath; // resource path of the cut-scene object, which holds the timeline to play
    public readonly bool IsBoss; // a boss cut scene: played by the dungeon game manager at the boss's spawn position and rotation
}
