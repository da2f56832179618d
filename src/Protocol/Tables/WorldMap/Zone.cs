namespace TBL.WorldMap;

/// <summary>A town or hunting field. The zones of a chapter stand in ascending priority.</summary>
[Sheet]
public sealed partial class Zone
{
    [Key] public readonly int ZoneID;
    public readonly short ChapterID;
    public readonly short Priority;
    public readonly int GameModeID;
    public readonly bool IsPvP;
    public readonly eWorldType WorldType;
    public readonly int DungeonID;
    public readonly bool IsPrivate;
    public readonly bool IsMinimapFunction;
    public readonly int Title;
    public readonly int ScenePathID;
    public readonly short MonsterLevel;
    public readonly int ClearQuestID;
    public readonly int NeedTitleID;
    [Length(4)] public readonly int[] ExceptTitleID;
    public readonly bool NeedTicket;
    public readonly int NormalStateQuantity;
    public readonly bool ForgeDropGuide;
    public readonly int ReturnTownID;
}
