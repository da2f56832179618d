namespace TBL.PveDailyDungeon;

/// <summary>A stage of a daily dungeon.</summary>
[Sheet]
public sealed partial class DungeonPlayInfo
{
    [Key] public readonly int ID;
    /// <summary>Kind of the stage.</summary>
    public readonly eDailyDungeonType DailyDungeonType;
    /// <summary>Text id of the stage name.</summary>
    public readonly int Title;
    /// <summary>Message id of the stage description.</summary>
    public readonly int PlayDesc;
    /// <summary>Lowest character level for the stage.</summary>
    public readonly short NeedLevel;
    /// <summary>Monster level of the stage.</summary>
    public readonly short MonsterLevel;
    /// <summary>Area-path id of the stage's scene and level-design group.</summary>
    public readonly int ScenePathID;
    /// <summary>Fixed reward by clear grade: element 0 for grade 3, 1 for grade 2, 2 for grade 1.</summary>
    [Length(3)] public readonly int[] ClearReward;
}
