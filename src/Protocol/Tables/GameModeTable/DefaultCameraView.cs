namespace TBL.GameModeTable;

/// <summary>Cameras by view.</summary>
[Sheet]
public sealed partial class DefaultCameraView
{
    [Key] public readonly short ID;
    public readonly float Latitude;
    public readonly float Longitude;
    public readonly float Distance;
}
