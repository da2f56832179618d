using LevelDesign;
using TBL.DungeonTable;
using TBL.GuildTable;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>What maps call the places of the world.</summary>
internal static class PlaceNames
{
    /// <summary>The zone of a portal at which the player chooses where to go.</summary>
    public const int AnyZone = -1;

    private const int UnknownPlace = 410020, Guildhall = 53000074, GuildArena = 53000085, GuildMine = 53000100, OwnMine = 917000063, OthersMine = 917000064;

    /// <summary>Where a portal leads; none when the tables do not know the place.</summary>
    public static string? Behind(LDOperateLoadScene way) => way switch
    {
        { _zoneID: AnyZone } => TextExtension.GetText(UnknownPlace),
        { _worldType: eWorldType.Guild } => GuildZone.Map_.GetValueOrDefault(way._zoneID) switch
        {
            null => null,
            { ZoneType: eGuildZoneType.Mine } => Text(way._targetWarpGateID == 0 ? OwnMine : OthersMine),
            { ZoneType: var type } => Of(type) ?? "",
        },
        { _worldType: eWorldType.Dungeon } => Text(DungeonInfo.Map_.GetValueOrDefault(way._zoneID)?.Title),
        _ => OfZone(way._zoneID),
    };

    public static string? OfZone(int zoneId) => Text(Zone.Map_.GetValueOrDefault(zoneId)?.Title);

    /// <summary>Those who are inside know a dungeon by its master, and a story by its name: it has yet to tell who comes at its end.</summary>
    public static string? OfDungeon(int id) => Text(DungeonInfo.Map_.GetValueOrDefault(id) is { } dungeon ? dungeon.IsStoryMode ? dungeon.Title : dungeon.BossName : null);

    public static string? OfGuildZone(int id) => Of(GuildZone.Map_.GetValueOrDefault(id)?.ZoneType);

    private static string? Of(eGuildZoneType? type) => Text(type switch
    {
        eGuildZoneType.Agit => Guildhall,
        eGuildZoneType.PvP => GuildArena,
        eGuildZoneType.Mine => GuildMine,
        _ => null,
    });

    private static string? Text(int? id) => id is { } known ? TextExtension.GetText(known) : null;
}
