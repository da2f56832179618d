/*
 * Answers for towns and fields from the Zone table, where an id is the row of a zone. That row
 * leads on to the game mode, the scene, the monster level and whether players may fight;
 * subclasses add the managers and the level for unknown zones.
 */
using MultiGame;
using TBL.GameModeTable;
using TBL.PathInfoTable;
using TBL.WorldMap;

namespace Game;

/// <summary>A place of the open world, where characters come and go.</summary>
internal abstract class ZoneWorld(eWorldType type) : WorldKind(type)
{
    public override int Title => 0;

    public override bool IsZone => true;

    public override Sides Sides => Sides.InTheOpen;

    public override bool IsMeasured => false;

    public override bool HasSign => true;

    /// <summary>How strong the monsters are where the tables do not know the zone.</summary>
    protected abstract short LevelWithoutZone { get; }

    public override GameMode? FindMode(int id) => ModeAt(Zone.Find(id)?.GameModeID);

    public override WorldEntrance? FindEntrance(int id, int level)
    {
        // An unknown zone still yields an entrance, without an area and with the level of the
        // subclass: 0 for fields, -1 for towns.
        if (!Zone.Map_.TryGetValue(id, out var zone)) return new(null, LevelWithoutZone);
        var area = AreaPath.Map_.GetValueOrDefault(zone.ScenePathID);
        // A missing area is only logged; level and PvP still come from the zone, so this method
        // never returns null.
        if (area is null) Log.Warning($"zoneID:{id}");
        return new(area, zone.MonsterLevel, zone.IsPvP);
    }

    /// <summary>
    /// Replaces the inherited rule, which gives a level only where LeadsOn is true: each known zone
    /// has one here, and the difficulty plays no part.
    /// </summary>
    public override int? FindLevel(int id, int level) => Zone.Map_.GetValueOrDefault(id)?.ScenePathID;

    public override string? NameOf(int id) => PlaceNames.OfZone(id);

    public override UIMinimap.IconType IconOf(Commander player) => player.Stat.Kind switch
    {
        EPlayerKind.Enemy => UIMinimap.IconType.OtherPC,
        EPlayerKind.Our => UIMinimap.IconType.PartyPC,
        _ => UIMinimap.IconType.NeutralPC,
    };
}
