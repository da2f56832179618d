namespace TBL.PlayerControlInfoTable;

/// <summary>What differs from PlayerControlInfo in towns.</summary>
[Sheet]
public sealed partial class Town
{
    [Key] public readonly int PlayerControlInfo_ID;
    public readonly float freeViewCameraAnchorHeight;
    public readonly float freeViewCameraAnchorRightOffset;
    public readonly float freeViewMinViewDistance;
    public readonly float freeViewMaxViewDistance;
    public readonly float freeViewViewDistanceSensitivity;
    public readonly float freeViewRotationSensitivity;
}
