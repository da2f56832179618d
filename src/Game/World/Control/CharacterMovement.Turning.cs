using System.Numerics;

namespace Game;

public partial class CharacterMovement
{
    /// <summary>The part of the way to its goal that a turn makes in a second.</summary>
    private const float RotationControlPower = 15;

    /// <summary>The character faces <see cref="AttackDirection"/> as long as this is set.</summary>
    public bool IsNeedAttackDirecting { get; set; }

    public Vector3 AttackDirection { get; set; }

    public float DefaultAttackDirectingAngleSpeed => 10000;

    public float AttackDirectingAngleSpeed { get; set; }

    /// <summary>What turned the character last.</summary>
    public RotatingMode CurrentRotatingMode { get; private set; }

    /// <summary>Turns softly towards a direction on the ground, a frame's worth.</summary>
    public void SetRotation(Vector3 horizonalDirection)
    {
        var direction = (horizonalDirection with { Y = 0 }).Unit();
        if (direction == Vector3.Zero || !_owner) return;
        _owner.SetRotation(Rotation.Slerp(_owner.Transform.WorldRotation, Rotation.Look(direction), RotationControlPower * Clock.Delta));
    }

    private void UpdateRotation()
    {
        if (IsMoving != eMoveType.Run || Stat?.HasAuthority != true || Battle is not { } battle) return;
        var isKnockedAround = battle.useKnockBackRotating && _owner!.IsOnState(QXComponent.KnockbackState);
        if (!isKnockedAround && battle.IsActionEnableState()) SetRotation(_movingDirection);
    }

    /// <summary>Attacks need their direction at once.</summary>
    private void UpdateAim()
    {
        if (!IsNeedAttackDirecting || Stat?.HasAuthority != true) return;
        if (_owner!.IsOnState(QXComponent.DodgeState))
        {
            IsNeedAttackDirecting = false;
            return;
        }
        CurrentRotatingMode = RotatingMode.FORCE;
        var direction = (AttackDirection with { Y = 0 }).Unit();
        if (direction != Vector3.Zero) _owner.SetRotation(Rotation.Look(direction));
    }
}
