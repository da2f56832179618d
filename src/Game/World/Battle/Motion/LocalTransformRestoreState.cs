namespace Game;

/// <summary>Puts the parts of a body back in their places, at the beginning and at the end of a motion that moves them.</summary>
public sealed partial class LocalTransformRestoreState : ActivationMotionState
{
    public bool activeOnEnter = true;
    public bool activeOnExit = true;

    public override bool IsActive
    {
        get => base.IsActive;
        set
        {
            if (base.IsActive == value) return;
            base.IsActive = value;
            if (value ? activeOnEnter : activeOnExit) _ownerCharacter.Live()?.Anim?.ActivateLocalTransformRestorers();
        }
    }
}
