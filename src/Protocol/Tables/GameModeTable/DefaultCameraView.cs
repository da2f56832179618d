namespace TBL.GameModeTable;

/// <summary>Cameras by view.</summary>
[Sheet]
public sealed partial class DefaultCameraView
{
    [Key] public readonly short ID;
    /// <summary>Camera angle above the horizon.</summary>
    public readonly float Latitude;
    /// <summary>Camera angle around the target.</summary>
    public readonly float Longitude;
    /// <summary>Camera distance.</summary>
    public readonly float Distance;
}
