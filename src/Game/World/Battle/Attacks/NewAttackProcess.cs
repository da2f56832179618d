using System.Numerics;

namespace Game;

/// <summary>The character strikes. The own one turns to its target with each stroke if that is near enough.</summary>
public partial class NewAttackProcess : QXComponent
{
    private const string FirstStroke = "ACombo01";
    private const float BareReach = 2, FarReach = 10;

    /// <summary>The stroke that plays. The next one begins before it ends.</summary>
    private AttackState? _stroke;

    public override int StateID => AttackState;

    private bool IsLocalPlayer => Owner && Owner.IsMyPlayerCommander();

    public void BeginAttackProcess(AttackState state)
    {
        _stroke = state;
        if (IsOnState()) OnEnterProcess();
        else Process();
    }

    public void EndAttackProcess(AttackState state)
    {
        if (_stroke == state) ExitProcess();
    }

    public override void OnEnterProcess()
    {
        if (!IsLocalPlayer) return;
        Owner!.PlayerController.Live()?.FindNextTarget();
        if (Owner.TargetCharacter is not { Battle.IsTargetDisableState: false } target || Battle!.IsDodgeState) return;
        if (Vector3.Distance(Owner.TF.Position, target.TF.Position) <= Reach()) Battle.StartAttackDirecting(Owner.GetAttackDirection(), 0);
    }

    public override void OnExitProcess() => _stroke = null;

    /// <summary>From where a stroke is worth aiming.</summary>
    private float Reach() => Battle!.FindAttack(FirstStroke)?.Info._tblAttack is { validMaxDistance: var reach }
        ? reach * (reach > FarReach ? 1.5f : 2)
        : BareReach;
}
