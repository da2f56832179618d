using System.Numerics;

namespace Game;

/// <summary>Makes the collider of a world object a body that attacks can hit.</summary>
public partial class QXBodyColliderBase : Component
{
    /// <summary>Tells the parts of a body apart.</summary>
    public string keyName = "";

    /// <summary>How much of a push it takes.</summary>
    public float Weight = 1;

    public QXPawn? OwnerObject { get; set; }

    public Collider? Collider { get; private set; }

    public RigidBody? RigidBody { get; private set; }

    public virtual void InitializeForIngame(float mass)
    {
        OwnerObject = GetComponentInParent<QXPawn>();
        if (OwnerObject == null) Log.Error("_ownerCharacter == null");
        Collider = GetComponent<Collider>();
        if (Collider == null) return;
        Collider.IsTrigger = false;
        RigidBody = GetComponent<RigidBody>();
        if (RigidBody)
        {
            RigidBody.FreeTurns = Vector3.Zero;
            RigidBody.Mass = mass;
        }
        SetEnableCollider(true);
    }

    public void SetEnableCollider(bool isEnabled)
    {
        if (Collider) Collider.Enabled = isEnabled;
    }
}
