using System.Numerics;

namespace Game;

/// <summary>Shakes the camera for a while. The records of a camera are used again.</summary>
public sealed class QXCameraEffectShake
{
    /// <summary>Seconds left until it begins.</summary>
    public float startTime;
    public float shakeTime;
    public bool shakeEnd;

    /// <summary>How far it swings along each axis.</summary>
    public Vector3 shakeVector = Vector3.One;

    /// <summary>Swings a second.</summary>
    public float shakePurlse = 1;
    public float friction;

    /// <summary>The offset of the present frame.</summary>
    public Vector3 shakeVectorResult;
    public RandomType shakeType;

    /// <summary>Seconds it has been shaking.</summary>
    public float remainShakeTime;

    public enum RandomType
    {
        /// <summary>Jumps between the middle and one end.</summary>
        Random = 0,
        SinPerSec = 1,

        /// <summary>Swells and drops back, four times a swing.</summary>
        UpSinPerSec = 2,
    }

    public void StartShake() => (shakeEnd, remainShakeTime) = (false, 0);

    /// <summary>False when there is no offset in this frame.</summary>
    public bool Update(float deltaTime)
    {
        if (startTime > 0)
        {
            startTime -= deltaTime;
            shakeEnd = false;
            return false;
        }
        shakeEnd = remainShakeTime >= shakeTime;
        if (shakeEnd) return false;
        CalculateShake();
        remainShakeTime += deltaTime;
        return true;
    }

    public void CalculateShake()
    {
        var swing = 2 * MathF.PI * shakePurlse * remainShakeTime;
        shakeVectorResult = shakeVector * shakeType switch
        {
            RandomType.Random => Dice.Range(-1, 1),
            RandomType.SinPerSec => MathF.Sin(swing),
            RandomType.UpSinPerSec => MathF.Sin(swing - MathF.Floor(swing / (MathF.PI / 2)) * (MathF.PI / 2)),
            _ => 0,
        };
    }
}
