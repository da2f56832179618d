namespace TBL.DungeonTable;

/// <summary>A dungeon or raid; arrays by difficulty.</summary>
[Sheet]
public sealed partial class DungeonInfo
{
    [Key] public readonly int DungeonID;
    public readonly bool IsTest;
    public readonly bool IsStoryMode; // a story dungeon
    public readonly int AreaID; // world-map chapter of the dungeon
    public readonly int GameModeID; // game-mode row of the dungeon
    public readonly int Title; // text id of the dungeon name
    public readonly int Desc; // message id of the dungeon description
    public readonly int BossID; // monster id of the dungeon's boss
    public readonly int BossName; // text id of the boss name
    public readonly string BossImageName; // icon sprite name of the boss
    [Length(2)] public readonly int[] LevelInfoID; // by difficulty: the DungeonLevelInfo id
    public readonly short PartyUserMax;
    public readonly int Need_ItemID;
    public readonly int FirstClearRewardID; // fixed-reward id shown as the first-clear reward
    [Length(2)] public readonly short[] RequireLevel; // by difficulty: the lowest character level allowed in
    [Length(2)] public readonly short[] RequireItemLevel; // by difficulty: the lowest average level of the equipped items
    [Length(2)] public readonly int[] ClearDungeonID; // by difficulty: the dungeon that must have been cleared first
    [Length(2)] public readonly int[] ClearQuestID; // by difficulty: the quest that must have been completed first
    public readonly DayOfWeek Open_DayofWeek;
    public readonly int Open_Time; // opening hour of the day on the server clock
    public readonly DayOfWeek Close_DayofWeek;
    public readonly int Close_Time; // closing hour, exclusive: entry is open while Open_Time ≤ hour < Close_Time
    public readonly bool isDungeon; // a party dungeon, not a raid
    public readonly int SpecialNodeID; // special node of the path-finding graph at the dungeon's entrance
    public readonly string WorldImageName; // icon sprite of the dungeon on the chapter map and in the boss list
    public readonly string BackgroundImagePaht; // background sprite of the raid lobby and the raid selection page
}
