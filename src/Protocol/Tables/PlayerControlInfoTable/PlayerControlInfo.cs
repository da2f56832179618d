namespace TBL.PlayerControlInfoTable;

/// <summary>How a class moves and how its camera follows.</summary>
[Sheet]
public sealed partial class PlayerControlInfo
{
    [Key] public readonly int PlayerControlInfo_ID;
    public readonly float recognizeMaxDistance; // target recognition: farthest distance
    public readonly float recognizeDistanceIgnoreAngle; // target recognition: distance within which the angle is ignored
    public readonly float recognizeAngle; // target recognition: angle
    public readonly float recognizeMinHeight; // target recognition: lowest height
    public readonly float recognizeMaxHeight; // target recognition: highest height
    public readonly float reviveEnableUpdateCycleTime; // interval of the check whether reviving is possible
    public readonly float targetNearFarRatioScale; // camera: scale of the near/far ratio for targets
    public readonly float cameraAnchorNearHeight; // camera: anchor height when near
    public readonly float cameraAnchorFarHeight; // camera: anchor height when far
    public readonly float cameraAnchorRightOffset; // camera: sideways offset of the anchor
    public readonly float cameraNearViewAngle; // camera: view angle when near
    public readonly float cameraFarViewAngle; // camera: view angle when far
    public readonly float cameraMinViewAngle; // camera: smallest view angle
    public readonly float cameraMaxViewAngle; // camera: largest view angle
    public readonly float frontViewDistance; // camera: front view distance
    public readonly float frontViewMaxDistance; // camera: largest front view distance
    public readonly float backViewDistance; // camera: back view distance
    public readonly float minViewDistance; // camera: smallest view distance
    public readonly float aimingSensitivity; // camera: aiming sensitivity
    public readonly float freeViewCameraAnchorHeight; // free view: anchor height
    public readonly float freeViewCameraAnchorRightOffset; // free view: sideways offset of the anchor
    public readonly float freeViewMinViewDistance; // free view: smallest view distance
    public readonly float freeViewMaxViewDistance; // free view: largest view distance
    public readonly float freeViewViewDistanceSensitivity; // free view: sensitivity of the distance change
    public readonly float freeViewRotationSensitivity; // free view: rotation sensitivity
}
