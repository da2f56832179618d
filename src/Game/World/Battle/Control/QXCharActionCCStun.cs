/*
 * Holds a character in its stun for as long as the buff lasts. With authority, Execute halts it
 * and enters the process, whose entry sets the stun flag and whose exit clears it.
 */
namespace Game;

/// <summary>The character is stunned.</summary>
public partial class QXCharActionCCStun : CrowdControlAction
{
    public override int StateID => StunState;

    protected override eActiveBuffType Cause => eActiveBuffType.Stun;

    public void Execute()
    {
        // Without authority the process is not entered here, so neither the reaction nor the flag
        // is set from here.
        if (!IsDriven)
        {
            Battle!.CallOff();
            return;
        }
        Battle!.BreakOff();
        Movement!.StopMoving();
        Process();
    }

    public override void OnEnterProcess()
    {
        Battle!.PlayReaction(CharacterAnimatorHash.StunIndex);
        SetAnimatorBool(CharacterAnimatorHash.Stun, true, sendToNetworkImmediately: false, isPassAuth: false);
    }

    public override void Update(float deltaTime) => ExitWithCause();

    public override void OnExitProcess()
    {
        SetAnimatorBool(CharacterAnimatorHash.Stun, false, sendToNetworkImmediately: false, isPassAuth: false);
        SetAnimatorTrigger(CharacterAnimatorHash.Trigger_DamageEnd, isPassAuth: false);
    }
}
