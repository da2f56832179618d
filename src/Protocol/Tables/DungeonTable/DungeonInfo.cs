namespace TBL.DungeonTable;

/// <summary>A dungeon or raid; arrays by difficulty.</summary>
[Sheet]
public sealed partial class DungeonInfo
{
    [Key] public readonly int DungeonID;
    public readonly bool IsTest;
    public readonly bool IsStoryMode;
    public readonly int AreaID;
    public readonly int GameModeID;
    public readonly int Title;
    public readonly int Desc;
    public readonly int BossID;
    public readonly int BossName;
    public readonly string BossImageName;
    [Length(2)] public readonly int[] LevelInfoID;
    public readonly short PartyUserMax;
    public readonly int Need_ItemID;
    public readonly int FirstClearRewardID;
    [Length(2)] public readonly short[] RequireLevel;
    [Length(2)] public readonly short[] RequireItemLevel;
    [Length(2)] public readonly int[] ClearDungeonID;
    [Length(2)] public readonly int[] ClearQuestID;
    public readonly DayOfWeek Open_DayofWeek;
    public readonly int Open_Time;
    public readonly DayOfWeek Close_DayofWeek;
    public readonly int Close_Time;
    public readonly bool isDungeon;
    public readonly int SpecialNodeID;
    public readonly string WorldImageName;
    public readonly string BackgroundImagePaht;
}
