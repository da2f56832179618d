namespace TBL.ContentsTable;

/// <summary>A part of the game that menus and quests open, and what unlocks it.</summary>
[Sheet]
public sealed partial class Contents
{
    [Key] public readonly int ID;
    public readonly int TitleName; // text id of the content's title
    public readonly string UIMainClassName; // class name of the widget that the content opens
    public readonly string UISubClassName; // name of the content's page within that widget
    public readonly int SelectTabIndex; // tab selected when the widget opens as a scene
    public readonly string DivisionDataSheet; // sub-division handed to the scene when it opens
    public readonly bool IsQuickMenu; // a quest task that opens this content opens it at once
    [Length(5)] public readonly eCostType[] HeaderCostType; // currencies of the header displays, in slot order
    [Length(4)] public readonly int[] ContentsLinkZoneID; // world-map zones of the link points
    [Length(4)] public readonly int[] ContentsLinkSpecialNodeID;
    public readonly string TutorialPrefab; // name of the content's tutorial widget template
    public readonly string ContentsLockType; // "Deactivated", "Level", "Quest", or any other text for no lock
    public readonly int ContentsLockValue; // the level (Level) or the quest id (Quest) of the lock
}
