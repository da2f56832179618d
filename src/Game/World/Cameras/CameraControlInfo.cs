/*
 * Holds the numbers that place and limit a camera, in two groups: those used while it looks at a
 * target, and those whose names begin with freeView. The two methods each copy one group from
 * another instance, so a caller can take the target view from one source and the free view from
 * another. The values are plain numbers, so later changes to the source don't reach the copy.
 * Nothing here checks ranges or that a minimum lies below its maximum.
 */
namespace Game;

/// <summary>How the camera of a class stands: for looking at a target and for looking around.</summary>
[Authored]
public sealed partial class CameraControlInfo
{
    public float targetNearFarRatioScale = 2;
    public float cameraAnchorNearHeight = 1.5f;
    public float cameraAnchorFarHeight = 2.5f;
    public float cameraAnchorRightOffset;
    public float cameraNearViewAngle = -10;
    public float cameraFarViewAngle = -10;
    public float cameraMinViewAngle = -89;
    public float cameraMaxViewAngle = 89;
    public float frontViewDistance = 7;
    /// <summary>
    /// Stays as it is when SetControlDefaultValue runs, so this instance can end up with its own
    /// limit beside a frontViewDistance taken from the other one.
    /// </summary>
    public float frontViewMaxDistance = 10;
    public float backViewDistance = 7;
    public float minViewDistance = 3;
    public float aimingSensitivity = 3;
    public float freeViewCameraAnchorHeight = 1.5f;
    public float freeViewCameraAnchorRightOffset;
    public float freeViewMinViewDistance = 6;
    public float freeViewMaxViewDistance = 35;
    /// <summary>
    /// Starts equal to freeViewMinViewDistance, so by default the free view begins at its nearest.
    /// </summary>
    public float freeViewViewDistance = 6;
    public float freeViewViewDistanceSensitivity = 3;
    public float freeViewRotationSensitivity = 3;
    public float freeViewOrbitLongitude;
    public float freeViewOrbitLatitude = 160;

    /// <summary>Takes over how it looks at a target, the farthest front view excepted.</summary>
    public void SetControlDefaultValue(CameraControlInfo other)
    {
        // Copied field by field: a new field for looking at a target has to be added here too, or
        // it silently keeps its old value.
        targetNearFarRatioScale = other.targetNearFarRatioScale;
        cameraAnchorNearHeight = other.cameraAnchorNearHeight;
        cameraAnchorFarHeight = other.cameraAnchorFarHeight;
        cameraAnchorRightOffset = other.cameraAnchorRightOffset;
        cameraNearViewAngle = other.cameraNearViewAngle;
        cameraFarViewAngle = other.cameraFarViewAngle;
        cameraMinViewAngle = other.cameraMinViewAngle;
        cameraMaxViewAngle = other.cameraMaxViewAngle;
        frontViewDistance = other.frontViewDistance;
        backViewDistance = other.backViewDistance;
        minViewDistance = other.minViewDistance;
        aimingSensitivity = other.aimingSensitivity;
    }

    /// <summary>Takes over how it looks around.</summary>
    public void SetFreeView(CameraControlInfo other)
    {
        // The whole free view group is copied, limits together with the distance and orbit they
        // belong to.
        freeViewCameraAnchorHeight = other.freeViewCameraAnchorHeight;
        freeViewCameraAnchorRightOffset = other.freeViewCameraAnchorRightOffset;
        freeViewMinViewDistance = other.freeViewMinViewDistance;
        freeViewMaxViewDistance = other.freeViewMaxViewDistance;
        freeViewViewDistance = other.freeViewViewDistance;
        freeViewViewDistanceSensitivity = other.freeViewViewDistanceSensitivity;
        freeViewRotationSensitivity = other.freeViewRotationSensitivity;
        freeViewOrbitLongitude = other.freeViewOrbitLongitude;
        freeViewOrbitLatitude = other.freeViewOrbitLatitude;
    }
}
