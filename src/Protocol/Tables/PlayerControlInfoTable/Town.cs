namespace TBL.PlayerControlInfoTable;

/// <summary>What differs from PlayerControlInfo in towns.</summary>
[Sheet]
public sealed partial class Town
{
    [Key] public readonly int PlayerControlInfo_ID;
    /// <summary>Town free view: anchor height.</summary>
    public readonly float freeViewCameraAnchorHeight;
    /// <summary>Town free view: sideways offset of the anchor.</summary>
    public readonly float freeViewCameraAnchorRightOffset;
    /// <summary>Town free view: smallest view distance.</summary>
    public readonly float freeViewMinViewDistance;
    /// <summary>Town free view: largest view distance.</summary>
    public readonly float freeViewMaxViewDistance;
    /// <summary>Town free view: sensitivity of the distance change.</summary>
    public readonly float freeViewViewDistanceSensitivity;
    /// <summary>Town free view: rotation sensitivity.</summary>
    public readonly float freeViewRotationSensitivity;
}
