namespace TBL.WorldMap;

/// <summary>A town or hunting field. The zones of a chapter stand in ascending priority.</summary>
[Sheet]
public sealed partial class Zone
{
    [Key] public readonly int ZoneID;
    /// <summary>The chapter that holds the zone.</summary>
    public readonly short ChapterID;
    /// <summary>Order of the zone inside its chapter, ascending.</summary>
    public readonly short Priority;
    /// <summary>The game-mode row of the zone's scene.</summary>
    public readonly int GameModeID;
    /// <summary>Player-versus-player field.</summary>
    public readonly bool IsPvP;
    /// <summary>Town or HuntingField.</summary>
    public readonly eWorldType WorldType;
    /// <summary>A dungeon reached from this zone, &gt; 0 when present.</summary>
    public readonly int DungeonID;
    public readonly bool IsPrivate;
    /// <summary>Whether the minimap's functions (auto move among them) work in this zone.</summary>
    public readonly bool IsMinimapFunction;
    /// <summary>Text id of the zone's name.</summary>
    public readonly int Title;
    /// <summary>Key of the area-path row and selector of the zone's level-design scene.</summary>
    public readonly int ScenePathID;
    /// <summary>Monster level of the zone, shown on the chapter map and stored as the scene's monster level.</summary>
    public readonly short MonsterLevel;
    /// <summary>Quest that opens the zone.</summary>
    public readonly int ClearQuestID;
    public readonly int NeedTitleID;
    [Length(4)] public readonly int[] ExceptTitleID;
    /// <summary>Open only with a ticket, inside the windows of the zone's ZoneScheduler row.</summary>
    public readonly bool NeedTicket;
    public readonly int NormalStateQuantity;
    /// <summary>A hunting field is listed as a drop source in the forge's quick-move guide only when true.</summary>
    public readonly bool ForgeDropGuide;
    /// <summary>The town zone used by the revive-in-town choice when no open town zone can be reached by path.</summary>
    public readonly int ReturnTownID;
}
