namespace TBL.WorldMap;

/// <summary>A town or hunting field. The zones of a chapter stand in ascending priority.</summary>
[Sheet]
public sealed partial class Zone
{
    [Key] public readonly int ZoneID;
    public readonly short ChapterID; // the chapter that holds the zone
    public readonly short Priority; // order of the zone inside its chapter, ascending
    public readonly int GameModeID; // the game-mode row of the zone's scene
    public readonly bool IsPvP; // player-versus-player field
    public readonly eWorldType WorldType; // Town or HuntingField
    public readonly int DungeonID; // a dungeon reached from this zone, > 0 when present
    public readonly bool IsPrivate;
    public readonly bool IsMinimapFunction; // whether the minimap's functions (auto move among them) work in this zone
    public readonly int Title; // text id of the zone's name
    public readonly int ScenePathID; // key of the area-path row and selector of the zone's level-design scene
    public readonly short MonsterLevel; // monster level of the zone, shown on the chapter map and stored as the scene's monster level
    public readonly int ClearQuestID; // quest that opens the zone
    public readonly int NeedTitleID;
    [Length(4)] public readonly int[] ExceptTitleID;
    // Entering needs an entrance ticket and is possible only inside the windows of the zone's ZoneScheduler row.
    public readonly bool NeedTicket; // open only with a ticket, inside the windows of the zone's ZoneScheduler row
    public readonly int NormalStateQuantity;
    public readonly bool ForgeDropGuide; // a hunting field is listed as a drop source in the forge's quick-move guide only when true
    public readonly int ReturnTownID; // the town zone used by the revive-in-town choice when no open town zone can be reached by path
}
