namespace TBL.DeviceSpecInfoTable;

/// <summary>Graphics devices that start with high quality or image effects off; the name is a part of the device's own.</summary>
[Sheet]
public sealed partial class DeviceSpecInfo
{
    /// <summary>A piece of a graphics device's name.</summary>
    [Key] public readonly string GraphicsDeviceName;
    /// <summary>The device may not use high graphics quality.</summary>
    public readonly bool DisableHighGraphicQuality;
    /// <summary>The device runs without image effects.</summary>
    public readonly bool DisableImageEffect;
}
