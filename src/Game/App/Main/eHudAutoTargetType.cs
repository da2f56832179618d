namespace Game;

/// <summary>How the camera turns to the target.</summary>
public enum eHudAutoTargetType
{
    None = 0,
    CameraOnTarget = 1,
    CameraFreeTarget = 2,
}
