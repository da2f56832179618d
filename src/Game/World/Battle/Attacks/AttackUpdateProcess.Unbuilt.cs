using System.Numerics;

namespace Game;

/// <summary>Keeps a character's attacks going.</summary>
public partial class AttackUpdateProcess : QXComponent
{
    /// <summary>Shakes the camera the next time that the character is hit.</summary>
    public void DamagedShakeCamera(float shakeTime, Vector3 shakeVector, float friction, QXCameraEffectShake.RandomType shakeType, float pulse) =>
        Unbuilt.Tell();
}
