using System.Numerics;

namespace Game;

// Where a character stands. One that this client drives is moved by its controller.
public partial class Commander
{
    /// <summary>Hears every step that the animation makes.</summary>
    public event Action<Vector3, Quaternion>? OnAnimationMove;

    /// <summary>Steps of the animation that a character without controller has yet to take.</summary>
    protected Vector3 updateDeltaPosition;
    protected Quaternion updateDeltaRotation = Quaternion.Identity;

    public override Vector3 GetPosition() => TF.Position;

    public override void SetPosition(Vector3 position)
    {
        if (!IsNumber(position)) return;
        if (CommanderController) CommanderController.SetPosition(position, isInitPosition: false);
        else SetPositionDirect(position);
    }

    public override void SetEulerAngles(Vector3 eulerAngles)
    {
        if (CommanderController) CommanderController.SetEulerAngles(eulerAngles);
        else SetEulerAnglesDirect(eulerAngles);
    }

    public override void SetRotation(Quaternion rotation)
    {
        if (CommanderController) CommanderController.SetRotation(rotation);
        else SetRotationDirect(rotation);
    }

    public override void SetPositionAndRotation(Vector3 position, Quaternion rotation)
    {
        if (!IsNumber(position)) return;
        if (CommanderController) CommanderController.SetPositionAndRoration(position, rotation);
        else base.SetPositionAndRotation(position, rotation);
    }

    /// <summary>Scales the body and the room that the character takes, not the character's object.</summary>
    public override void SetScale(Vector3 scale)
    {
        if (GetActorObject() is { } body) body.TF.LocalScale = scale;
        if (CommanderController) CommanderController.capsuleScale = scale.X;
        ScaleFactor = scale.X;
    }

    public void SetPositionDirect(Vector3 position) => base.SetPosition(position);

    public virtual void SetEulerAnglesDirect(Vector3 eulerAngles) => base.SetEulerAngles(eulerAngles);

    public virtual void SetRotationDirect(Quaternion rotation) => base.SetRotation(rotation);

    public virtual void SetScaleDirect(Vector3 scale) => base.SetScale(scale);

    /// <summary>Lifts the body above the character's place.</summary>
    public void SetLocalPosition(float posY)
    {
        if (Anim is { } animation) animation.Transform.LocalPosition = animation.Transform.LocalPosition with { Y = posY };
    }

    public virtual void LookAtTarget(Commander? target)
    {
        if (target) SetRotation(Rotation.Look(((target.TF.Position - TF.Position) with { Y = 0 }).Unit()));
    }

    public void Teleport(Transform destination) => SetPosition(destination.Position);

    /// <summary>Takes a step of the animation.</summary>
    public void UpdateDelta(Vector3 deltaPosition, Quaternion deltaRotation)
    {
        if (CommanderController) CommanderController.UpdateDelta(deltaPosition, deltaRotation);
        OnAnimationMove?.Invoke(deltaPosition, deltaRotation);
    }

    /// <summary>Keeps a step for the next frame of a character without controller.</summary>
    public void AnimatorMove(Vector3 deltaPos, Quaternion deltaRot)
    {
        updateDeltaPosition += deltaPos;
        updateDeltaRotation = deltaRot * updateDeltaRotation;
    }

    /// <summary>Forgets the steps that were not taken yet.</summary>
    public void ResetDelta()
    {
        if (CommanderController) CommanderController.ResetDelta();
    }

    /// <summary>Takes the steps that <see cref="AnimatorMove"/> kept, and stays on the ground.</summary>
    protected void StepOnGround()
    {
        if (updateDeltaPosition == Vector3.Zero) return;
        SetPosition(Ground.At(TF.Position + updateDeltaPosition));
        updateDeltaPosition = Vector3.Zero;
    }

    /// <summary>From now on the character is moved by what the server or its animation says.</summary>
    protected void RemoveController()
    {
        DestroyNow(GetComponent<CommanderCharacterController>());
        DestroyNow(GetComponent<CharacterMotor>());
        DestroyNow(GetComponent<RigidBody>());
    }

    private static bool IsNumber(Vector3 position) => !float.IsNaN(position.X + position.Y + position.Z);
}
