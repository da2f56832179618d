namespace TBL.DungeonTable;

/// <summary>A dungeon or raid; arrays by difficulty.</summary>
[Sheet]
public sealed partial class DungeonInfo
{
    [Key] public readonly int DungeonID;
    public readonly bool IsTest;
    /// <summary>A story dungeon.</summary>
    public readonly bool IsStoryMode;
    /// <summary>World-map chapter of the dungeon.</summary>
    public readonly int AreaID;
    /// <summary>Game-mode row of the dungeon.</summary>
    public readonly int GameModeID;
    /// <summary>Text id of the dungeon name.</summary>
    public readonly int Title;
    /// <summary>Message id of the dungeon description.</summary>
    public readonly int Desc;
    /// <summary>Monster id of the dungeon's boss.</summary>
    public readonly int BossID;
    /// <summary>Text id of the boss name.</summary>
    public readonly int BossName;
    /// <summary>Icon sprite name of the boss.</summary>
    public readonly string BossImageName;
    /// <summary>By difficulty: the DungeonLevelInfo id.</summary>
    [Length(2)] public readonly int[] LevelInfoID;
    public readonly short PartyUserMax;
    public readonly int Need_ItemID;
    /// <summary>Fixed-reward id shown as the first-clear reward.</summary>
    public readonly int FirstClearRewardID;
    /// <summary>By difficulty: the lowest character level allowed in.</summary>
    [Length(2)] public readonly short[] RequireLevel;
    /// <summary>By difficulty: the lowest average level of the equipped items.</summary>
    [Length(2)] public readonly short[] RequireItemLevel;
    /// <summary>By difficulty: the dungeon that must have been cleared first.</summary>
    [Length(2)] public readonly int[] ClearDungeonID;
    /// <summary>By difficulty: the quest that must have been completed first.</summary>
    [Length(2)] public readonly int[] ClearQuestID;
    public readonly DayOfWeek Open_DayofWeek;
    /// <summary>Opening hour of the day on the server clock.</summary>
    public readonly int Open_Time;
    public readonly DayOfWeek Close_DayofWeek;
    /// <summary>Closing hour, exclusive: entry is open while Open_Time ≤ hour &lt; Close_Time.</summary>
    public readonly int Close_Time;
    /// <summary>A party dungeon, not a raid.</summary>
    public readonly bool isDungeon;
    /// <summary>Special node of the path-finding graph at the dungeon's entrance.</summary>
    public readonly int SpecialNodeID;
    /// <summary>Icon sprite of the dungeon on the chapter map and in the boss list.</summary>
    public readonly string WorldImageName;
    /// <summary>Background sprite of the raid lobby and the raid selection page.</summary>
    public readonly string BackgroundImagePaht;
}
