namespace Game;

/// <summary>What hits: the base of blades, missiles and areas.</summary>
public partial class AttackCollider : Component
{
    /// <summary>By which attacks find it.</summary>
    public string keyName = "R_Hand";

    public Commander? OwnerCharacter { get; set; }

    public Attack? CurrentAttack { get; set; }

    public int AttackTargetLayerMask => Unbuilt.Answer(0);

    public virtual void Initialize() => Unbuilt.Tell();

    public virtual void Activate() => Unbuilt.Tell();

    public virtual void Deactivate() => Unbuilt.Tell();

    /// <summary>Whether a stranger's attack is shown.</summary>
    public virtual bool GetApplyCollider() => Unbuilt.Answer(true);

    /// <summary>Once in each activation.</summary>
    public void Explosion(bool isForceExplosion) => Unbuilt.Tell();
}
