namespace TBL.CameraShakeInfo;

/// <summary>A shake of the camera.</summary>
[Sheet]
public sealed partial class CameraShake
{
    [Key] public readonly int ID;
    public readonly float ShakeVectorX;
    public readonly float ShakeVectorY;
    public readonly float ShakeVectorZ;
    public readonly float ShakePower;
    public readonly float ShakeTime;
    public readonly float StatTime;
    public readonly short ShakeType;
    public readonly float ShakePurlse;
    public readonly float Friction;
}
