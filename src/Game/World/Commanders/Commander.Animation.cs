using DB;
using DB.game;

namespace Game;

// How a character's body moves and what it wears.
public partial class Commander
{
    /// <summary>Set by an attack's animation until the next one begins; 0 for none.</summary>
    private float _motionSlomoSpeed;

    // The state that the body reported last.
    protected int stateFullHash;
    protected int stateHash;
    protected float normalizedTime;

    public float AttackMotionSpeed => _motionSlomoSpeed != 0 ? _motionSlomoSpeed : Stat.AttackSpeedRatio;

    public float MovingMotionSpeed => Stat.MovingSpeedRatio;

    /// <summary>How fast the shown body moves; other clients are told when this one drives it.</summary>
    public float AnimatorSpeed
    {
        get => ShownAnimator?.Speed ?? 1;
        set
        {
            if (ShownAnimator is not { } animator || animator.Speed == value) return;
            animator.Speed = value;
            if (Stat.HasAuthority) Proxy?.ChangeAnimSpeed(NetworkSceneId, value);
        }
    }

    /// <summary>The field server, while there is one.</summary>
    protected static MultiGame.ServerPrx? Proxy => Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>().Live()?.MultiGameProxy;

    private Animator? ShownAnimator => Anim?.BaseAnimator.Live();

    public virtual void SetAuthority(bool isAuthority)
    {
        if (_actorObject.Live()?._animationModule.Live() is { } animation) animation.HasAuthority = isAuthority;
    }

    /// <summary>A body that this client drives entered a state; the others are told.</summary>
    public void OnAnimStateChange(int stateFullHash, int stateHash, float normalizedTime)
    {
        _motionSlomoSpeed = 0;
        (this.stateFullHash, this.stateHash, this.normalizedTime) = (stateFullHash, stateHash, normalizedTime);
        Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>().Live()?.SendAnimState(
            this, stateHash, normalizedTime, TF.Position, TF.EulerAngles.Y * Rotation.Radians);
    }

    /// <summary>Begins all counts of what the body is doing anew.</summary>
    public void ResetMotionStates()
    {
        Stat.ResetMotionStates();
        if (Anim is not { } animation) return;
        animation.ActivateLocalTransformRestorers();
        if (!animation.BaseAnimator) return;
        foreach (var state in animation.BaseAnimator.GetBehaviours<MotionState>()) state.Initialize(this);
    }

    public void InterruptAnimState() => Anim?.InterruptAnimState();

    public virtual void VisibleSkin(bool enable)
    {
        if (!enable) InterruptAnimState();
        _actorObject.Live()?.VisibleSkin(enable);
    }

    /// <summary>Dresses the body as the character in play is dressed.</summary>
    public void UpdateEquipParts() => UpdateEquipParts(RecordHost.Player.equipment, RecordHost.Player.costume_equipment);

    public void UpdateEquipParts(List<t_equip_item> equipItems, List<t_costume_equip_item> costumes) =>
        _actorObject.Live()?.UpdateEquipParts(equipItems, costumes);

    public void UpdateEquipItemList(List<t_equip_item> equipItems) => _actorObject.Live()?.UpdateEquipItemList(equipItems);

    public void UpdateCostume(List<t_costume_equip_item> costumes) => _actorObject.Live()?.UpdateCostume(costumes);

    /// <summary>Whether this client may steer the body; <paramref name="isPassAuth"/> is for what the server asked for.</summary>
    public bool CheckAnim(bool isPassAuth) => Anim is { } animation && (isPassAuth || IsNPC || Stat.HasAuthority && animation.IsInitializingAnimator);

    public void SetActingAnim(int stateHash, float normalizedTime, bool isPassAuth)
    {
        if (CheckAnim(isPassAuth)) Anim!.PlayAnimState(stateHash, normalizedTime);
    }

    public void SetActingTrigger(int paramNameHash, bool isPassAuth)
    {
        if (CheckAnim(isPassAuth)) Anim!.SetAnimatorTrigger(paramNameHash, isPassAuth);
    }

    public void SetActingBool(int parameterHash, bool parameterValue, bool sendToNetworkImmediately, bool isPassAuth)
    {
        if (CheckAnim(isPassAuth)) Anim!.SetAnimatorBool(parameterHash, parameterValue, isPassAuth);
    }

    public void SetActingInteger(int parameterHash, int parameterValue, bool sendToNetworkImmediately, bool isPassAuth)
    {
        if (CheckAnim(isPassAuth)) Anim!.SetAnimatorInteger(parameterHash, parameterValue, isPassAuth);
    }

    public void SetActingFloat(int parameterHash, float parameterValue, bool sendToNetworkImmediately, bool isPassAuth)
    {
        if (CheckAnim(isPassAuth)) Anim!.SetAnimatorFloat(parameterHash, parameterValue, isPassAuth);
    }

    public void SetResetActingTrigger(int paramNameHash)
    {
        if (MayReset) Anim!.ResetAnimatorTrigger(paramNameHash);
    }

    /// <summary>Takes out of the list what the body does not know.</summary>
    public void SetResetActingTrigger(List<int> paramNameHash)
    {
        if (MayReset) Anim!.ResetAnimatorTrigger(paramNameHash);
    }

    private bool MayReset => Anim is { } animation && (Stat.HasAuthority || animation.IsInitializingAnimator);
}
