namespace TBL.PveDailyDungeon;

/// <summary>A stage of a daily dungeon.</summary>
[Sheet]
public sealed partial class DungeonPlayInfo
{
    [Key] public readonly int ID;
    public readonly eDailyDungeonType DailyDungeonType;
    public readonly int Title;
    public readonly int PlayDesc;
    public readonly short NeedLevel;
    public readonly short MonsterLevel;
    public readonly int ScenePathID;
    [Length(3)] public readonly int[] ClearReward;
}
