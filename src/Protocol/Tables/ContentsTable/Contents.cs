namespace TBL.ContentsTable;

/// <summary>A part of the game that menus and quests open, and what unlocks it.</summary>
[Sheet]
public sealed partial class Contents
{
    [Key] public readonly int ID;
    public readonly int TitleName;
    public readonly string UIMainClassName;
    public readonly string UISubClassName;
    public readonly int SelectTabIndex;
    public readonly string DivisionDataSheet;
    public readonly bool IsQuickMenu;
    [Length(5)] public readonly eCostType[] HeaderCostType;
    [Length(4)] public readonly int[] ContentsLinkZoneID;
    [Length(4)] public readonly int[] ContentsLinkSpecialNodeID;
    public readonly string TutorialPrefab;
    public readonly string ContentsLockType;
    public readonly int ContentsLockValue;
}
