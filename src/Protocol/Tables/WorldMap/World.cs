namespace TBL.WorldMap;

/// <summary>A world with its towns.</summary>
[Sheet]
public sealed partial class World
{
    [Key] public readonly short WorldID;
    public readonly int Title;
    [Length(4)] public readonly int[] TownZoneID;
    [Length(7)] public readonly int[] ShortCutZoneID;
}
