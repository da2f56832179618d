namespace TBL.PlayerCreateTable;

/// <summary>Where characters appear.</summary>
[Sheet]
public sealed partial class SpawnPosition
{
    [Key] public readonly int ID;
    public readonly eWorldType ZoneType; // kind of world of the zone
    public readonly int ZoneID;
    public readonly float X;
    public readonly float Y;
    public readonly float Z;
    public readonly float RadY; // rotation about the vertical axis, in radians
}
