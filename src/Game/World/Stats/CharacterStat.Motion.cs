namespace Game;

/// <summary>What the movement that a character's body shows means for the character.</summary>
public sealed partial class CharacterStat
{
    public StateRefCount stateRefCount { get; } = new();

    /// <summary>Begins to count anew, as for another body.</summary>
    public void ResetMotionStates()
    {
        stateRefCount.ResetRefCount();
        On(CMState.NoControl, static (stat, isOn) =>
        {
            Log.Info("ResetMotionStates - NoControl");
            if (isOn) stat._owner!.Battle.StopAllActions(null, gotoIdle: false, skillCancel: false);
        });
        On(CMState.IgnoreCollider, static (stat, isOn) => stat.Find<IgnoreAndTrackSkillProcess>()?.IngoreCollider(isOn));
        On(CMState.Skill, static (stat, isOn) =>
        {
            if (!isOn && stat._owner is Player) stat.Find<SkillProcess>()?.ExitProcess();
        });
        On(CMState.PoseChange, static (stat, isOn) =>
        {
            if (stat.IsOwnPlayer) stat._owner!.Movement.LockMovement = isOn;
        });
        On(CMState.Appear, static (stat, isOn) =>
        {
            if (stat.HasAuthority) stat._owner!.Movement.LockMovement = isOn;
        });
        OnDriven<QXCharActionDodge>(CMState.Dodge, OnDodge);
        OnDriven<DamageProcess>(CMState.Damage, static (damage, isOn) =>
        {
            if (isOn) damage.BeginProcess();
            else damage.EndProcess();
        });
        OnDriven<QXCharActionKnockback>(CMState.AirUp, static (knockback, isOn) => knockback.AirUpState(isOn));
        OnDriven<QXCharActionKnockback>(CMState.AirDown, static (knockback, isOn) => knockback.AirDownState(isOn));
        OnDriven<QXCharActionKnockback>(CMState.KnockDown, static (knockback, isOn) => knockback.KnockDownState(isOn));
        OnDriven<QXCharActionKnockback>(CMState.KnockBack, static (knockback, isOn) => knockback.KnockBackState(isOn));
        OnDriven<QXCharActionKnockback>(CMState.StandUp, static (knockback, isOn) => knockback.StandUpState(isOn));
    }

    /// <summary>A dodge ends with its movement, and gets a character that was thrown into the air out of that.</summary>
    private void OnDodge(QXCharActionDodge dodge, bool isOn)
    {
        if (!isOn) dodge.ExitProcess();
        else if (_owner!.Battle.IsAirUpState) Find<QXCharActionKnockback>()?.ExitProcess();
    }

    private void On(CMState state, Action<CharacterStat, bool> react) => stateRefCount.OnChange(state, (_, isOn) =>
    {
        if (_owner) react(this, isOn);
    });

    /// <summary>Only for a character that this client drives, and that has the component.</summary>
    private void OnDriven<T>(CMState state, Action<T, bool> react) where T : QXComponent => On(state, (stat, isOn) =>
    {
        if (stat.HasAuthority && stat.Find<T>() is { } component) react(component, isOn);
    });
}
