namespace TBL.CameraShakeInfo;

/// <summary>A shake of the camera.</summary>
[Sheet]
public sealed partial class CameraShake
{
    [Key] public readonly int ID;
    public readonly float ShakeVectorX; // shake direction and amplitude, x
    public readonly float ShakeVectorY; // shake direction and amplitude, y
    public readonly float ShakeVectorZ; // shake direction and amplitude, z
    public readonly float ShakePower; // power of the shake
    public readonly float ShakeTime; // duration of the shake
    public readonly float StatTime; // time at which the shake begins
    public readonly short ShakeType; // kind of shake motion
    public readonly float ShakePurlse; // pulse (frequency) of the shake
    public readonly float Friction; // damping of the shake over time
}
