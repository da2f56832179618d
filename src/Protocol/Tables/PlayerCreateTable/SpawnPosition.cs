namespace TBL.PlayerCreateTable;

/// <summary>Where characters appear.</summary>
[Sheet]
public sealed partial class SpawnPosition
{
    [Key] public readonly int ID;
    /// <summary>Kind of world of the zone.</summary>
    public readonly eWorldType ZoneType;
    public readonly int ZoneID;
    public readonly float X;
    public readonly float Y;
    public readonly float Z;
    /// <summary>Rotation about the vertical axis, in radians.</summary>
    public readonly float RadY;
}
