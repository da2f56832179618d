namespace TBL.PlayerControlInfoTable;

/// <summary>What differs from PlayerControlInfo in towns.</summary>
[Sheet]
public sealed partial class Town
{
    [Key] public readonly int PlayerControlInfo_ID;
    public readonly float freeViewCameraAnchorHeight; // town free view: anchor height
    public readonly float freeViewCameraAnchorRightOffset; // town free view: sideways offset of the anchor
    public readonly float freeViewMinViewDistance; // town free view: smallest view distance
    public readonly float freeViewMaxViewDistance; // town free view: largest view distance
    public readonly float freeViewViewDistanceSensitivity; // town free view: sensitivity of the distance change
    public readonly float freeViewRotationSensitivity; // town free view: rotation sensitivity
}
