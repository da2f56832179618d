/*
 * Fires the attack that a motion's trigger names, and hands its collider a callback for the
 * outcome. Shakes wait in a list from DamagedShakeCamera until HitTheTarget plays or drops them.
 */
using System.Numerics;

namespace Game;

/// <summary>Fires a character's attacks, and shakes the camera when one has landed.</summary>
public partial class AttackUpdateProcess : QXComponent
{
    private readonly List<DamagedShakeCameraEffect> _damagedShakeCamera = [];
    private readonly Action<bool> _hitTheTarget;

    /// <summary>
    /// Made once, so that each attack reuses the same delegate.
    /// </summary>
    public AttackUpdateProcess() => _hitTheTarget = HitTheTarget;

    public void ActivateAttack(string triggerName)
    {
        // FindAttack also compares the transform state, so one trigger name can lead to different
        // attacks; without a match nothing is fired or sent.
        if (Owner == null || Battle!.FindAttack(triggerName) is not { } attack || !Battle.IsActionEnableState()) return;
        attack.ActivateAttack();
        if (attack.BareHandAttackCollider) attack.BareHandAttackCollider.beHittheTarget = _hitTheTarget;
        // Only the side with authority over the character reports the attack to the network.
        if (Stat!.HasAuthority)
            Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live()?.SendCharacterNormalAttack(Owner, Owner.TargetCharacter, attack.Info.TableIDX);
    }

    /// <summary>Shakes the camera if the blow that follows hits anybody.</summary>
    public void DamagedShakeCamera(float shakeTime, Vector3 shakeVector, float friction, QXCameraEffectShake.RandomType shakeType, float pulse) =>
        _damagedShakeCamera.Add(new DamagedShakeCameraEffect(shakeTime, shakeVector, friction, shakeType, pulse));

    public void ClearShakeCamera() => _damagedShakeCamera.Clear();

    /// <summary>A blow is over, or has hit.</summary>
    public void HitTheTarget(bool isHit)
    {
        if (isHit && Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.CameraMan.Live() is { } camera)
            foreach (var shake in _damagedShakeCamera)
                camera.AddShake(0, shake.shakeTime, shake.shakeVector, shake.friction, shake.shakeType, shake.shakePurlse);
        // Emptied after a miss too, or the shakes would play on a later blow.
        ClearShakeCamera();
    }
}
