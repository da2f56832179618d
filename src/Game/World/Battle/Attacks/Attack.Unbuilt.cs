using CharacterSystem;

namespace Game;

/// <summary>An attack of a character.</summary>
public partial class Attack : ActionTask<AttackInfo>
{
    public AttackCollider? BareHandAttackCollider => Unbuilt.Answer<AttackCollider?>(null);

    /// <summary>The blow itself, one instant: hits, fires or spawns, and is over.</summary>
    public void ActivateAttack() => Unbuilt.Tell();

    public void FindAttackTargets() => Unbuilt.Tell();
}
