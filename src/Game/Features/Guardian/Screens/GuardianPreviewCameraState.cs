/*
 * From Idle on, values index _cameraPlaces: Idle is 0, Awaken 5.
 */
namespace Game;

public enum GuardianPreviewCameraState
{
    None = 0,
    Idle = 1,
    Select = 2,
    Use = 3,
    Center = 4,
    Transform = 5,
    Awaken = 6,
}
