using System.Numerics;

namespace MultiGame;

/// <summary>How a hit throws its victim.</summary>
[Wire]
public partial struct KnockBackData
{
    public eKnockBackMotionType knockBackMotionType;
    public float knockBackPowerTimeRemain;
    public Vector3 knockBackVelocity;
    public Vector3 colliderCenter;
    public Vector3 targetPosition;
    public float knockBackDamping;
    public float YAcc;

    /// <summary>How long the victim lies on the ground.</summary>
    public float downIdleRemainTime;
}
