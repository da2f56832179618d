namespace Game;

/// <summary>From where the camera follows the character.</summary>
public enum CameraFreesetType
{
    Free = 0,
    Quater = 1,
    Wide = 2,
}
