/*
 * Hands its fields to the present level's camera man as one shake; the actor and trigger play no
 * part.
 */
using System.Numerics;

namespace Game;

public partial class Operate
{
    /// <summary>Shakes the picture.</summary>
    [Authored]
    public sealed partial class OperateCameraShake : OperateItem
    {
        public Vector3 shakeVector = Vector3.One;
        public float shakeTime;

        /// <summary>Seconds until it begins.</summary>
        public float statTime;
        public QXCameraEffectShake.RandomType shakeType;
        public float shakePurlse = 1;
        public float friction = 1;

        /// <summary>
        /// Each step of the chain may be missing, such as a level without a BaseGameManager, and
        /// then nothing shakes.
        /// </summary>
        public override void Do(TriggerBase? trigger, Commander? actor) => Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.CameraMan
            ?.AddShake(statTime, shakeTime, shakeVector, friction, shakeType, shakePurlse);
    }
}
