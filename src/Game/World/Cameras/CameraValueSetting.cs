namespace Game;

/// <summary>The limits of a camera in a viewer's scene.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class CameraValueSetting : Component
{
    public float minFov = 50;
    public float maxFov = 60;
    public float defaultFov = 50;
    public float minLatitude = 10;
    public float maxLatitude = 50;
    public float defaultLatitude = 30;
    public float orbitMinDistance = 10;
    public float orbitMaxDistance = 15;
}
