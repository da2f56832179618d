namespace Game;

public partial class CharacterBattle
{
    public bool IsDeathState => Is(QXComponent.DeathState);

    public bool IsGroggyState => Is(QXComponent.GroggyState);

    public bool IsDamageMotionState => Is(QXComponent.DamageState);

    public bool IsKnockBackMotionState => Is(QXComponent.KnockbackState);

    public bool IsStunState => Is(QXComponent.StunState);

    public bool IsFreezingState => Is(QXComponent.FreezingState);

    public bool IsTauntState => Is(QXComponent.TauntState);

    public bool IsChaosState => Is(QXComponent.ChaosState);

    public bool IsSilentState => Is(QXComponent.SilentState);

    public bool IsFearState => Is(QXComponent.FearState);

    public bool IsSkillMotionState => Is(QXComponent.SkillState);

    public bool IsChargingState => Is(QXComponent.SkillChargingState);

    /// <summary>The body is thrown up or down.</summary>
    public bool IsAirUpState => Stat is { stateRefCount: var states } && (states.IsState(CMState.AirUp) || states.IsState(CMState.KnockDown));

    public bool IsAttackMotionState => AttackMotionStateRefCount > 0;

    /// <summary>Nobody may aim at the character now.</summary>
    public bool IsTargetDisableState => !IsTargetPossible || IsDeathState;

    /// <summary>Free to walk: nothing else keeps the body busy.</summary>
    public bool IsMovingState() => !Is(
        QXComponent.DeathState | QXComponent.SkillState | QXComponent.AttackState | QXComponent.DodgeState | QXComponent.KnockbackState
        | QXComponent.GroggyState);

    public bool IsActionEnableState() => !Is(
        QXComponent.DeathState | QXComponent.GroggyState | QXComponent.DamageState | QXComponent.KnockbackState | QXComponent.StunState
        | QXComponent.FreezingState | QXComponent.ChaosState);

    public bool IsEnableMove() => IsActionEnableState();

    /// <summary>Whether the player may steer the character.</summary>
    public bool IsEnableInputMove() => !Is(
        QXComponent.DeathState | QXComponent.FreezingState | QXComponent.StunState | QXComponent.KnockbackState | QXComponent.TauntState
        | QXComponent.ChaosState);

    public bool IsEnableInputAttack() => IsEnableInputMove() && !IsFearState;

    public bool IsEnableSkill() => IsEnableInputMove() && !IsSilentState;

    private bool Is(int states) => Owner.Live()?.IsOnState(states) == true;
}
