/*
 * Mirrors a character's running into its animator: StartMove begins the process, LateUpdate
 * derives the run flag anew from movement and life, and leaving or removal clears it.
 */
namespace Game;

/// <summary>Keeps the body running for as long as its character moves and lives.</summary>
public partial class InputMoveProcess : QXComponent
{
    public void StartMove()
    {
        // Town switches sprinting off even for a character whose stats allow it.
        var maySprint = Global.GameManager.IngameSetting.WorldType != eWorldType.Town && Stat is { EnableSprint: true };
        SetBool(CharacterAnimatorHash.EnableSprint, maySprint);
        Process();
    }

    public void StopMove() => SetBool(CharacterAnimatorHash.Run, false);

    public override void LateUpdate(float deltaTime)
    {
        var isMoving = IsActiveProcess && Movement is { IsMoving: CharacterMovement.eMoveType.Run } && Battle is { IsDeathState: false };
        SetBool(CharacterAnimatorHash.Run, isMoving);
        // Ends itself once the character stops or dies; a new run needs StartMove again.
        if (!isMoving) ExitProcess();
    }

    public override void OnExitProcess() => StopMove();

    public override void OnRemove() => StopMove();

    private void SetBool(int parameter, bool value) => SetAnimatorBool(parameter, value, sendToNetworkImmediately: false, isPassAuth: false);
}
