/// <summary>Where a push comes from.</summary>
public enum eKnockBackDirectionType : short
{
    AttackColliderRadiation = 1,
    CharacterVelocity = 2,
    CharacterRadiation = 3,
    ColliderRadiation = 4,
}
