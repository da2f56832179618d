using System.Numerics;

namespace Game;

/// <summary>Makes the collider of a world object a body that attacks can hit.</summary>
public partial class QXBodyColliderBase : Component
{
    /// <summary>Tells the parts of a body apart.</summary>
    public string keyName = "";
    public string bodyTypeName = "Extra";

    /// <summary>How much of a push it takes.</summary>
    public float Weight = 1;

    /// <summary>How far the body reaches, as last measured.</summary>
    [Authored] protected float _boundRadius;

    public QXPawn? OwnerObject { get; set; }

    public Collider? Collider { get; protected set; }

    public RigidBody? RigidBody { get; protected set; }

    public float BoundRadius => CalculateBoundRadius();

    public virtual void InitializeForIngame(float mass)
    {
        if (!FindCollider()) return;
        Collider!.IsTrigger = false;
        TakeBody(GetComponent<RigidBody>(), mass);
        SetEnableCollider(true);
    }

    public virtual void FinalizeForIngame() { }

    public virtual float CalculateBoundRadius() => 0;

    public virtual void ProcessDamage(AttackCollider attackCollider, HitInfo? hitInfo, bool explosionDamage) { }

    /// <summary>Keeps the body where it is, or lets it be pushed.</summary>
    public void SetFreeze(bool bFreeze)
    {
        if (RigidBody) (RigidBody.FreeAxes, RigidBody.FreeTurns) = (bFreeze ? Vector3.Zero : Vector3.One, Vector3.Zero);
    }

    public void SetEnableCollider(bool isEnabled)
    {
        if (Collider) Collider.Enabled = isEnabled;
    }

    protected bool FindCollider()
    {
        OwnerObject = GetComponentInParent<QXPawn>();
        if (OwnerObject == null) Log.Error("_ownerCharacter == null");
        Collider = GetComponent<Collider>();
        return Collider;
    }

    protected void TakeBody(RigidBody? body, float mass)
    {
        RigidBody = body;
        if (body == null) return;
        body.FreeTurns = Vector3.Zero;
        body.Mass = mass;
    }
}
