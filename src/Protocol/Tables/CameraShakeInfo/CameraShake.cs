namespace TBL.CameraShakeInfo;

/// <summary>A shake of the camera.</summary>
[Sheet]
public sealed partial class CameraShake
{
    [Key] public readonly int ID;
    /// <summary>Shake direction and amplitude, x.</summary>
    public readonly float ShakeVectorX;
    /// <summary>Shake direction and amplitude, y.</summary>
    public readonly float ShakeVectorY;
    /// <summary>Shake direction and amplitude, z.</summary>
    public readonly float ShakeVectorZ;
    /// <summary>Power of the shake.</summary>
    public readonly float ShakePower;
    /// <summary>Duration of the shake.</summary>
    public readonly float ShakeTime;
    /// <summary>Time at which the shake begins.</summary>
    public readonly float StatTime;
    /// <summary>Kind of shake motion.</summary>
    public readonly short ShakeType;
    /// <summary>Pulse (frequency) of the shake.</summary>
    public readonly float ShakePurlse;
    /// <summary>Damping of the shake over time.</summary>
    public readonly float Friction;
}
