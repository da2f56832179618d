namespace TBL.DeviceSpecInfoTable;

/// <summary>Graphics devices that start with high quality or image effects off; the name is a part of the device's own.</summary>
[Sheet]
public sealed partial class DeviceSpecInfo
{
    [Key] public readonly string GraphicsDeviceName;
    public readonly bool DisableHighGraphicQuality;
    public readonly bool DisableImageEffect;
}
