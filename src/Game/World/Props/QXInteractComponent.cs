/*
 * Holds a character in the interaction state, from the first motion until success, cancellation or
 * interruption. Interact starts the animation, notes the target, enters the state and turns the
 * owner. InteractEnd and CancelInteract leave it and tell a Player whether it succeeded, while
 * Update breaks it off when a skill, attack, dodge or knockback comes up. Apart from Interact and
 * Update, the public methods do nothing outside the state, so a second end is harmless.
 */
using System.Numerics;

namespace Game;

/// <summary>The state of a character that works at a thing or talks.</summary>
public sealed class QXInteractComponent : QXComponent
{
    private const int Interruptions = SkillState | AttackState | DodgeState | KnockbackState;
    private const int Nothing = -1;

    private static readonly int s_interact = TextHash.Of("Interact");
    private static readonly int s_interactEnd = TextHash.Of("InteractEnd");
    private static readonly int s_index = TextHash.Of("InteractTriggerIndex");

    private int _interactObjectNetworkSceneId = Nothing;

    public override int StateID => InteractState;

    /// <summary>The number of the thing; −1 while there is none.</summary>
    public int Target => _interactObjectNetworkSceneId;

    /// <summary>Turns to the thing and begins.</summary>
    public void Interact(int motionType, int interactObjectNetworkSceneId)
    {
        if (IsOnState() || Owner == null) return;
        // The end flag is cleared first, so that one left from the last interaction cannot end
        // this one at once.
        Owner.SetActingBool(s_interactEnd, false, false, false);
        Owner.SetActingTrigger(s_interact, false);
        Owner.SetActingInteger(s_index, motionType, false, false);
        _interactObjectNetworkSceneId = interactObjectNetworkSceneId;
        Process();
        SetLookAtObject(interactObjectNetworkSceneId);
    }

    public void InteractEnd(bool IsSuccess)
    {
        if (!IsOnState()) return;
        if (!IsSuccess)
        {
            // Failure sends no end trigger to the animator; CancelInteractWithAnimator is the way
            // that does.
            CancelInteract();
            return;
        }
        Owner.Live()?.SetActingTrigger(s_interactEnd, false);
        (Owner as Player).Live()?.OnInteractActionCallBack(true);
        Global.AutoInteractManager.OnInteractActionCallBack();
        ExitProcess();
    }

    public void CancelInteract()
    {
        if (!IsOnState()) return;
        (Owner as Player).Live()?.OnInteractActionCallBack(false);
        ExitProcess();
    }

    /// <summary>Something more urgent has come up.</summary>
    public void Interrupt() => CancelInteractWithAnimator();

    public void CancelInteractWithAnimator()
    {
        if (!IsOnState()) return;
        Owner.Live()?.SetActingTrigger(s_interactEnd, false);
        CancelInteract();
    }

    public override void Update(float deltaTime)
    {
        if (!IsOnState(Interruptions)) return;
        // Who was thrown off it did not choose to stop.
        var wasThrown = IsOnState(KnockbackState) && Owner.Live()?.IsMyPlayerCommander() == true;
        CancelInteractWithAnimator();
        if (!wasThrown) return;
        // Owner cannot be null here: wasThrown is true only if a live owner answered.
        Owner!.TellWhyNot(CharacterBattle.Disturbed);
        Global.AutoInteractManager.OnInteractActionCallBack();
    }

    public override void OnExitProcess()
    {
        _interactObjectNetworkSceneId = Nothing;
        Owner.Live()?.SetActingBool(s_interact, false, false, false);
    }

    private void SetLookAtObject(int networkSceneId)
    {
        if (Owner == null || Global.ObjectManager.FindByNID<QXObject>(networkSceneId) is not { } target) return;
        // Height is dropped so that the character turns without tilting. Standing exactly on the
        // target leaves no direction, and the rotation stays.
        var way = (target.Transform.Position - Owner.Transform.Position) with { Y = 0 };
        if (way != Vector3.Zero) Owner.SetRotation(Rotation.Look(way));
    }
}
