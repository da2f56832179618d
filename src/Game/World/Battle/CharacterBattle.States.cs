namespace Game;

public partial class CharacterBattle
{
    public bool IsDeathState => Is(QXComponent.DeathState);

    public bool IsGroggyState => Is(QXComponent.GroggyState);

    public bool IsArmorBrokenMotionState => IsGroggyState;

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
    public bool IsAirUpState => IsMotion(CMState.AirUp) || IsMotion(CMState.KnockDown);

    public bool IsAttackMotionState => AttackMotionStateRefCount > 0;

    /// <summary>The body moves as it must, not as anybody wants.</summary>
    public bool IsNoControlMotionState => IsMotion(CMState.NoControl) || Animation?.GetAnimatorBool(CharacterAnimatorHash.Trigger_Damage) == true;

    public bool IsNoControlState => IsNoControlMotionState;

    public bool IsDodgeState => IsMotion(CMState.Dodge);

    /// <summary>Nothing pushes the character.</summary>
    public bool IsKnockBackImmune
    {
        get => isKnockBackImmune || IsUsingKnockBackImmuneSkill;
        set => isKnockBackImmune = value;
    }

    /// <summary>The main skill is channelled and still has charges.</summary>
    public bool IsChannellingState => GetCurrentUsingSkill(0) is { IsChanneling: true, RemainChannelingCount: > 0 };

    /// <summary>Nobody may aim at the character now: it is dead, out of everybody's reach, or a boss in a phase of its own.</summary>
    public bool IsTargetDisableState => !IsTargetPossible || IsDeathState || IsMotion(CMState.IgnoreCollider)
        || _owner.Live()?.IsEnableCommander() == false || _owner.Live()?.AiController.Live()?.CurrentBattlePhase is { isTargetDisable: true };

    /// <summary>Free to walk: nothing else keeps the body busy.</summary>
    public bool IsMovingState() => !Is(
        QXComponent.DeathState | QXComponent.SkillState | QXComponent.AttackState | QXComponent.DodgeState | QXComponent.KnockbackState
        | QXComponent.GroggyState);

    public bool IsActionEnableState() => Movement?.IsDownMotionState != true && !Is(
        QXComponent.DeathState | QXComponent.GroggyState | QXComponent.DamageState | QXComponent.KnockbackState | QXComponent.StunState
        | QXComponent.FreezingState | QXComponent.ChaosState);

    public bool IsEnableMove() => IsActionEnableState();

    /// <summary>Whether the player may steer the character.</summary>
    public bool IsEnableInputMove() => !Is(
        QXComponent.DeathState | QXComponent.FreezingState | QXComponent.StunState | QXComponent.KnockbackState | QXComponent.TauntState
        | QXComponent.ChaosState);

    public bool IsEnableSkill() => IsEnableInputMove() && !IsSilentState;

    private bool IsMotion(CMState state) => Stat?.stateRefCount.IsState(state) == true;

    private bool Is(int states) => Owner.Live()?.IsOnState(states) == true;
}
