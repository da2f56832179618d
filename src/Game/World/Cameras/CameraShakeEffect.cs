/*
 * Passes its fields as one shake to the camera man of the running level each time the component is
 * enabled, so enabling it again adds another.
 */
using System.Numerics;

namespace Game;

/// <summary>Shakes the camera whenever the effect that carries it appears.</summary>
[Waiting("For scenes; none needs it yet.")]
public partial class CameraShakeEffect : Component
{
    public Vector3 shakeVector = Vector3.One;
    public float shakeTime;

    /// <summary>Seconds before it begins.</summary>
    public float statTime;
    public QXCameraEffectShake.RandomType shakeType;
    public float shakePurlse = 1;
    public float friction = 1;

    protected override void OnEnabled()
    {
        // Outside the game, or when the level, its manager or the camera man is missing, the shake
        // is dropped and not made up for later.
        if (!Global.IsInGame || Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.CameraMan.Live() is not { } cameraMan) return;
        cameraMan.AddShake(statTime, shakeTime, shakeVector, friction, shakeType, shakePurlse);
    }
}
