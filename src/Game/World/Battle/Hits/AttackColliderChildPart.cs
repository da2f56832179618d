using System.Numerics;

namespace Game;

/// <summary>A further collider of an attack: whoever it touches is hit by the attack's own one.</summary>
[Waiting("The service decides whom a blow meets.")]
public sealed partial class AttackColliderChildPart : Component
{
    public AttackCollider? BaseAttackCollider { get; private set; }

    public Collider? Collider { get; private set; }

    public RigidBody? RigidBody { get; private set; }

    public void Initialize(AttackCollider baseAttackCollider)
    {
        BaseAttackCollider = baseAttackCollider;
        Owner.Layer = baseAttackCollider.Owner.Layer;
        Collider = GetComponent<Collider>();
        RigidBody = Owner.EnsureComponent<RigidBody>();
        RigidBody.FreeAxes = RigidBody.FreeTurns = Vector3.Zero;
        RigidBody.UseGravity = false;
        if (Collider && baseAttackCollider.Collider) Collider.IsTrigger = baseAttackCollider.Collider.IsTrigger;
        if (baseAttackCollider.RigidBody) RigidBody.IsKinematic = baseAttackCollider.RigidBody.IsKinematic;
    }

    /// <summary>The attack that a collider belongs to. Those that only look for bodies at a blow hit nobody by touch.</summary>
    internal static AttackCollider? AttackOf(Collider collider) =>
        (collider.GetComponent<AttackCollider>() ?? collider.GetComponent<AttackColliderChildPart>()?.BaseAttackCollider.Live()) is { } attack
        && attack is not SimpleCheckCollider && attack.CurrentAttack is not null
            ? attack
            : null;
}
