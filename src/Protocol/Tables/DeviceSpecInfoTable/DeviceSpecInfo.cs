namespace TBL.DeviceSpecInfoTable;

/// <summary>Graphics devices that start with high quality or image effects off; the name is a part of the device's own.</summary>
[Sheet]
public sealed partial class DeviceSpecInfo
{
    [Key] public readonly string GraphicsDeviceName; // a piece of a graphics device's name
    public readonly bool DisableHighGraphicQuality; // the device may not use high graphics quality
    public readonly bool DisableImageEffect; // the device runs without image effects
}
