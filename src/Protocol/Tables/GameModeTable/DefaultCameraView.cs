namespace TBL.GameModeTable;

/// <summary>Cameras by view.</summary>
[Sheet]
public sealed partial class DefaultCameraView
{
    [Key] public readonly short ID;
    public readonly float Latitude; // camera angle above the horizon
    public readonly float Longitude; // camera angle around the target
    public readonly float Distance; // camera distance
}
