using System.Numerics;

namespace Game;

/// <summary>Lets a character close the gap to its target before it strikes.</summary>
public partial class QXAttackDashComponent : QXComponent
{
    /// <summary>So near to the reach counts as there.</summary>
    private const float AtReach = 0.01f;

    /// <summary>At whom the character dashes.</summary>
    public Commander? Target { get; private set; }

    /// <summary>The attack for which it does.</summary>
    public Attack? dashAttack { get; private set; }

    private bool HasTarget => Target && !Target.Battle.IsDeathState;

    /// <summary>Tells the animator whether the target is out of the attack's reach, but near enough for a dash.</summary>
    public void CheckAttackDash(Attack attack)
    {
        Target = Owner.Live()?.TargetCharacter;
        var isNeeded = HasTarget && attack.Info._tblAttack is { DashRange: > 0 } row && Owner!.GetDistanceCommander(Target) is var distance
            && row.validMaxDistance < distance && distance < row.DashRange;
        SetAnimatorBool(CharacterAnimatorHash.DashAttack, isNeeded, sendToNetworkImmediately: false, isPassAuth: false);
    }

    public void AttackDash(string triggerName)
    {
        dashAttack = Battle?.FindAttack(triggerName);
        if (dashAttack is null) Log.Error($"There is no attack Data {triggerName}.");
        else Process();
    }

    public void AttackDashCancel()
    {
        if (IsOnState()) ExitProcess();
    }

    public void EndDash()
    {
        (Target, dashAttack) = (null, null);
        ExitProcess();
        SetAnimatorTrigger(CharacterAnimatorHash.SkillNext, isPassAuth: false);
    }

    public override void LateUpdate(float deltaTime)
    {
        var gap = HasTarget && dashAttack?.Info._tblAttack is { } row ? Owner!.GetDistanceCommander(Target) - row.validMaxDistance : -1;
        if (gap <= AtReach)
        {
            EndDash();
            return;
        }
        var direction = ((Target!.TF.Position - Owner!.TF.Position) with { Y = 0 }).Unit();
        // The last step ends at the reach.
        Owner.UpdateDelta(direction * MathF.Min(dashAttack!.Info._tblAttack!.DashSpeed * deltaTime, gap), Quaternion.Identity);
        if (direction != Vector3.Zero) Owner.SetRotation(Rotation.Look(direction));
    }

    public override void OnExitProcess() =>
        SetAnimatorBool(CharacterAnimatorHash.DashAttack, false, sendToNetworkImmediately: false, isPassAuth: false);
}
