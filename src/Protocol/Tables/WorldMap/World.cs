namespace TBL.WorldMap;

/// <summary>A world with its towns.</summary>
[Sheet]
public sealed partial class World
{
    [Key] public readonly short WorldID;
    public readonly int Title; // text id of the world's name
    // The world's town zones (ZoneIDs), shown as the town slots of the world map in this order.
    [Length(4)] public readonly int[] TownZoneID;
    [Length(7)] public readonly int[] ShortCutZoneID; // zones offered as shortcuts on the world map
}
