using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>
/// The character is thrown back, up, down or nearer. Its own client works the flight out: the speed over the ground wears off, and the
/// body falls again. Others see where it goes.
/// </summary>
public partial class QXCharActionKnockback : QXComponent
{
    /// <summary>What pulls the thrown down again.</summary>
    public const float downGravity = 49;

    /// <summary>Slower than this counts as standing.</summary>
    private const float AtRest = 0.01f, Slowest = 0.001f;

    private eKnockBackMotionType motionType;
    private Vector3 _knockBackVelocity;

    /// <summary>Seconds for which the speed does not wear off.</summary>
    private float _knockBackPowerTimeRemain;
    private float _knockBackDamping;

    /// <summary>Seconds that the character still lies.</summary>
    private float _downIdleRemainTime;

    /// <summary>The height and how fast it grows.</summary>
    private float _YPos, _YAcc;

    /// <summary>The body does not know yet that it is falling.</summary>
    private bool isHighPointTrigger;

    private AwaitedMotion _motion;

    public override int StateID => KnockbackState;

    public override int PriorityID => 3;

    private bool IsStill => _knockBackVelocity.LengthSquared() < AtRest;

    /// <summary>The body falls, lies or gets up.</summary>
    private bool IsBodyDown => Stat!.stateRefCount is var motions
        && (motions.IsState(CMState.AirUp) || motions.IsState(CMState.AirDown) || motions.IsState(CMState.KnockDown) || motions.IsState(CMState.Down)
            || motions.IsState(CMState.StandUp));

    public void KnockBack(Commander? attacker, KnockBackData knockBackData)
    {
        if (Owner is not { Stat.HasAuthority: true } owner || Battle is not { } battle) return;
        owner.ExitProcess<DamageProcess>();
        owner.ExitProcess<QXCharActionDodge>();
        battle.IsKnockBackState = true;
        battle.BreakOff();

        motionType = knockBackData.knockBackMotionType;
        (_knockBackVelocity, _knockBackDamping) = (knockBackData.knockBackVelocity, knockBackData.knockBackDamping);
        (_knockBackPowerTimeRemain, _YPos, _YAcc) = (knockBackData.knockBackPowerTimeRemain, 0, knockBackData.YAcc);
        _downIdleRemainTime = motionType == eKnockBackMotionType.KnockDown ? knockBackData.downIdleRemainTime : 0;
        isHighPointTrigger = motionType == eKnockBackMotionType.AirBorne;
        owner.SetRotation(FacingOf(owner, attacker));
        battle.PlayReaction(motionType switch
        {
            eKnockBackMotionType.KnockBack or eKnockBackMotionType.Pulling => CharacterAnimatorHash.KnockbackIndex,
            eKnockBackMotionType.AirBorne => CharacterAnimatorHash.AirborneIndex,
            eKnockBackMotionType.KnockDown => CharacterAnimatorHash.KnockdownIndex,
            _ => CharacterAnimatorHash.NormalDamageIndex,
        });
        Process();
    }

    public override void OnEnterProcess()
    {
        _motion.Begin();
        Movement!.StopMoving();
    }

    public override void LateUpdate(float deltaTime)
    {
        LieOn(deltaTime);
        WearOff(deltaTime);
        Fly(deltaTime);
        Owner!.SetLocalPosition(_YPos);
        if (_YAcc == 0 && IsStill && _downIdleRemainTime == 0)
        {
            Trigger(CharacterAnimatorHash.Trigger_DamageEnd);
            // Whoever fell gets up first: the body tells when it has, unless it was given something else to do.
            if (_motion.IsMissing(IsBodyDown, deltaTime) || motionType is not (eKnockBackMotionType.AirBorne or eKnockBackMotionType.KnockDown))
            {
                ExitProcess();
                return;
            }
        }
        Owner.UpdateDelta(_knockBackVelocity * deltaTime, Quaternion.Identity);
        if (motionType == eKnockBackMotionType.AirBorne) TellHeight(_YPos);
    }

    public override void OnExitProcess()
    {
        if (Owner.Live() is not { } owner || Battle is not { } battle) return;
        battle.IsKnockBackState = false;
        Movement!.StopMoving();
        var wasMoving = _YAcc != 0 || _knockBackVelocity != Vector3.Zero || _downIdleRemainTime != 0;
        if (_YPos != 0 || motionType == eKnockBackMotionType.AirBorne)
        {
            owner.SetLocalPosition(0);
            TellHeight(0);
        }
        (_knockBackVelocity, _YPos, _YAcc, _downIdleRemainTime, isHighPointTrigger) = (Vector3.Zero, 0, 0, 0, false);
        SetAnimatorInteger(CharacterAnimatorHash.DamageTriggerIndex, -1, sendToNetworkImmediately: false, isPassAuth: false);
        ResetAnimatorTrigger(CharacterAnimatorHash.Trigger_Damage);
        if (wasMoving && !battle.IsDeathState)
        {
            Trigger(CharacterAnimatorHash.Trigger_DamageEnd);
            Trigger(CharacterAnimatorHash.Trigger_HighPoint);
        }
        battle.SetLowPriorityBuffAction();
    }

    /// <summary>The body has begun or ended to rise. Nobody strikes on in the air.</summary>
    public void AirUpState(bool isOn)
    {
        if (isOn || Owner.Live() is not { } owner) return;
        owner.ExitProcess<NewAttackProcess>();
        owner.ExitProcess<SkillProcess>();
        owner.ExitProcess<ChargingSkillProcess>();
    }

    public void AirDownState(bool isOn) { }

    public void KnockDownState(bool isOn) { }

    public void KnockBackState(bool isOn) => EndWith(isOn);

    public void StandUpState(bool isOn) => EndWith(isOn);

    /// <summary>The body stands again: nothing is left that it would have to be told.</summary>
    private void EndWith(bool isOn)
    {
        if (isOn || !IsOnState()) return;
        (_knockBackVelocity, _YAcc, _downIdleRemainTime) = (Vector3.Zero, 0, 0);
        ResetAnimatorTrigger(CharacterAnimatorHash.Trigger_DamageEnd);
        ResetAnimatorTrigger(CharacterAnimatorHash.Trigger_HighPoint);
        ExitProcess();
    }

    private void LieOn(float deltaTime)
    {
        if (_downIdleRemainTime <= 0) return;
        _downIdleRemainTime = MathF.Max(0, _downIdleRemainTime - deltaTime);
        if (_downIdleRemainTime == 0) Trigger(CharacterAnimatorHash.Trigger_DamageEnd);
    }

    private void WearOff(float deltaTime)
    {
        if (_knockBackPowerTimeRemain > 0)
        {
            _knockBackPowerTimeRemain = MathF.Max(0, _knockBackPowerTimeRemain - deltaTime);
            return;
        }
        var speed = _knockBackVelocity.Length() - _knockBackDamping * deltaTime;
        _knockBackVelocity = speed > Slowest ? _knockBackVelocity.Unit() * speed : Vector3.Zero;
    }

    private void Fly(float deltaTime)
    {
        _YPos += _YAcc * deltaTime;
        _YAcc -= downGravity * deltaTime;
        if (_YAcc < 0) PassHighPoint();
        if (_YPos > 0) return;
        (_YPos, _YAcc) = (0, 0);
        if (!IsStill || motionType == eKnockBackMotionType.KnockDown) return;
        PassHighPoint();
        Trigger(CharacterAnimatorHash.Trigger_DamageEnd);
    }

    private void PassHighPoint()
    {
        if (isHighPointTrigger) Trigger(CharacterAnimatorHash.Trigger_HighPoint);
        isHighPointTrigger = false;
    }

    /// <summary>The thrown look at who threw them, those in the air along the way that they came.</summary>
    private Quaternion FacingOf(Commander owner, Commander? attacker)
    {
        if (motionType == eKnockBackMotionType.Pulling) return Quaternion.Identity;
        var direction = motionType == eKnockBackMotionType.AirBorne && _knockBackVelocity != Vector3.Zero ? -_knockBackVelocity
            : attacker ? attacker.TF.Position - owner.TF.Position
            : Vector3.Zero;
        direction = (direction with { Y = 0 }).Unit();
        return direction == Vector3.Zero ? owner.TF.WorldRotation : Rotation.Look(direction);
    }

    private void Trigger(int trigger) => SetAnimatorTrigger(trigger, isPassAuth: false);

    private void TellHeight(float height) => Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live()?.SendAirBorneHeight(Owner!, height);
}
