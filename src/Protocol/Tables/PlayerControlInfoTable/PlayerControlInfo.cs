namespace TBL.PlayerControlInfoTable;

/// <summary>How a class moves and how its camera follows.</summary>
[Sheet]
public sealed partial class PlayerControlInfo
{
    [Key] public readonly int PlayerControlInfo_ID;
    /// <summary>Target recognition: farthest distance.</summary>
    public readonly float recognizeMaxDistance;
    /// <summary>Target recognition: distance within which the angle is ignored.</summary>
    public readonly float recognizeDistanceIgnoreAngle;
    /// <summary>Target recognition: angle.</summary>
    public readonly float recognizeAngle;
    /// <summary>Target recognition: lowest height.</summary>
    public readonly float recognizeMinHeight;
    /// <summary>Target recognition: highest height.</summary>
    public readonly float recognizeMaxHeight;
    /// <summary>Interval of the check whether reviving is possible.</summary>
    public readonly float reviveEnableUpdateCycleTime;
    /// <summary>Camera: scale of the near/far ratio for targets.</summary>
    public readonly float targetNearFarRatioScale;
    /// <summary>Camera: anchor height when near.</summary>
    public readonly float cameraAnchorNearHeight;
    /// <summary>Camera: anchor height when far.</summary>
    public readonly float cameraAnchorFarHeight;
    /// <summary>Camera: sideways offset of the anchor.</summary>
    public readonly float cameraAnchorRightOffset;
    /// <summary>Camera: view angle when near.</summary>
    public readonly float cameraNearViewAngle;
    /// <summary>Camera: view angle when far.</summary>
    public readonly float cameraFarViewAngle;
    /// <summary>Camera: smallest view angle.</summary>
    public readonly float cameraMinViewAngle;
    /// <summary>Camera: largest view angle.</summary>
    public readonly float cameraMaxViewAngle;
    /// <summary>Camera: front view distance.</summary>
    public readonly float frontViewDistance;
    /// <summary>Camera: largest front view distance.</summary>
    public readonly float frontViewMaxDistance;
    /// <summary>Camera: back view distance.</summary>
    public readonly float backViewDistance;
    /// <summary>Camera: smallest view distance.</summary>
    public readonly float minViewDistance;
    /// <summary>Camera: aiming sensitivity.</summary>
    public readonly float aimingSensitivity;
    /// <summary>Free view: anchor height.</summary>
    public readonly float freeViewCameraAnchorHeight;
    /// <summary>Free view: sideways offset of the anchor.</summary>
    public readonly float freeViewCameraAnchorRightOffset;
    /// <summary>Free view: smallest view distance.</summary>
    public readonly float freeViewMinViewDistance;
    /// <summary>Free view: largest view distance.</summary>
    public readonly float freeViewMaxViewDistance;
    /// <summary>Free view: sensitivity of the distance change.</summary>
    public readonly float freeViewViewDistanceSensitivity;
    /// <summary>Free view: rotation sensitivity.</summary>
    public readonly float freeViewRotationSensitivity;
}
