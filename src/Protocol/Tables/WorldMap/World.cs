namespace TBL.WorldMap;

/// <summary>A world with its towns.</summary>
[Sheet]
public sealed partial class World
{
    [Key] public readonly short WorldID;
    /// <summary>Text id of the world's name.</summary>
    public readonly int Title;
    // The world's town zones (ZoneIDs), shown as the town slots of the world map in this order.
    [Length(4)] public readonly int[] TownZoneID;
    /// <summary>Zones offered as shortcuts on the world map.</summary>
    [Length(7)] public readonly int[] ShortCutZoneID;
}
