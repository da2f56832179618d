namespace Game;

/// <summary>The character strikes. The own one turns to its target with each stroke if that is near enough.</summary>
public partial class NewAttackProcess : QXComponent
{
    private const string FirstStroke = "ACombo01";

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
        if (Owner.TargetCharacter is { Battle.IsTargetDisableState: false } && !Battle!.IsDodgeState) Battle.AimIfNear(Battle.FindAttack(FirstStroke));
    }

    public override void OnExitProcess() => _stroke = null;
}
