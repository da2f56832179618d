namespace Game;

/// <summary>How steeply, in degrees, and from how far a camera looks down on whom it follows.</summary>
public sealed partial class QXCameraSettingOrbit : QXCameraSetting
{
    public float minLatitude = 10;
    public float maxLatitude = 50;
    public float defaultLatitude = 30;
    public float orbitMinDistance = 10;
    public float orbitMaxDistance = 15;
}
