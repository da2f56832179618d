namespace TBL.PveDailyDungeon;

/// <summary>A stage of a daily dungeon.</summary>
[Sheet]
public sealed partial class DungeonPlayInfo
{
    [Key] public readonly int ID;
    public readonly eDailyDungeonType DailyDungeonType; // kind of the stage
    public readonly int Title; // text id of the stage name
    public readonly int PlayDesc; // message id of the stage description
    public readonly short NeedLevel; // lowest character level for the stage
    public readonly short MonsterLevel; // monster level of the stage
    public readonly int ScenePathID; // area-path id of the stage's scene and level-design group
    [Length(3)] public readonly int[] ClearReward; // fixed reward by clear grade: element 0 for grade 3, 1 for grade 2, 2 for grade 1
}
