namespace TBL.ContentsTable;

/// <summary>A part of the game that menus and quests open, and what unlocks it.</summary>
[Sheet]
public sealed partial class Contents
{
    [Key] public readonly int ID;
    /// <summary>Text id of the content's title.</summary>
    public readonly int TitleName;
    /// <summary>Class name of the widget that the content opens.</summary>
    public readonly string UIMainClassName;
    /// <summary>Name of the content's page within that widget.</summary>
    public readonly string UISubClassName;
    /// <summary>Tab selected when the widget opens as a scene.</summary>
    public readonly int SelectTabIndex;
    /// <summary>Sub-division handed to the scene when it opens.</summary>
    public readonly string DivisionDataSheet;
    /// <summary>A quest task that opens this content opens it at once.</summary>
    public readonly bool IsQuickMenu;
    /// <summary>Currencies of the header displays, in slot order.</summary>
    [Length(5)] public readonly eCostType[] HeaderCostType;
    /// <summary>World-map zones of the link points.</summary>
    [Length(4)] public readonly int[] ContentsLinkZoneID;
    [Length(4)] public readonly int[] ContentsLinkSpecialNodeID;
    /// <summary>Name of the content's tutorial widget template.</summary>
    public readonly string TutorialPrefab;
    /// <summary>"Deactivated", "Level", "Quest", or any other text for no lock.</summary>
    public readonly string ContentsLockType;
    /// <summary>The level (Level) or the quest id (Quest) of the lock.</summary>
    public readonly int ContentsLockValue;
}
