using System.Numerics;

namespace Game;

/// <summary>A shake of the camera that waits for a hit.</summary>
public readonly record struct DamagedShakeCameraEffect(
    float shakeTime, Vector3 shakeVector, float friction, QXCameraEffectShake.RandomType shakeType, float shakePurlse);
