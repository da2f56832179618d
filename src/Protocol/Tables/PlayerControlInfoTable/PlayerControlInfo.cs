namespace TBL.PlayerControlInfoTable;

/// <summary>How a class moves and how its camera follows.</summary>
[Sheet]
public sealed partial class PlayerControlInfo
{
    [Key] public readonly int PlayerControlInfo_ID;
    public readonly float recognizeMaxDistance;
    public readonly float recognizeDistanceIgnoreAngle;
    public readonly float recognizeAngle;
    public readonly float recognizeMinHeight;
    public readonly float recognizeMaxHeight;
    public readonly float reviveEnableUpdateCycleTime;
    public readonly float targetNearFarRatioScale;
    public readonly float cameraAnchorNearHeight;
    public readonly float cameraAnchorFarHeight;
    public readonly float cameraAnchorRightOffset;
    public readonly float cameraNearViewAngle;
    public readonly float cameraFarViewAngle;
    public readonly float cameraMinViewAngle;
    public readonly float cameraMaxViewAngle;
    public readonly float frontViewDistance;
    public readonly float frontViewMaxDistance;
    public readonly float backViewDistance;
    public readonly float minViewDistance;
    public readonly float aimingSensitivity;
    public readonly float freeViewCameraAnchorHeight;
    public readonly float freeViewCameraAnchorRightOffset;
    public readonly float freeViewMinViewDistance;
    public readonly float freeViewMaxViewDistance;
    public readonly float freeViewViewDistanceSensitivity;
    public readonly float freeViewRotationSensitivity;
}
