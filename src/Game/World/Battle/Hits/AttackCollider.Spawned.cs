namespace Game;

public partial class AttackCollider
{
    /// <summary>Hits for an attack from now on, away from the character that sent it.</summary>
    protected void Serve(Attack? attack, Commander? owner)
    {
        Enabled = true;
        (CurrentAttack, OwnerCharacter) = (attack, owner);
        Owner.Layer = (int)(owner.Live()?.Stat.Kind == EPlayerKind.Our ? eObjectLayer.FriendAttack : eObjectLayer.EnemyAttack);
    }
}
