namespace TBL.Buff;

/// <summary>Attacks that a character makes as it dies.</summary>
[Sheet]
public sealed partial class LifeEndAttack
{
    [Key] public readonly int Attack_ID;
    public readonly int ApplyID;
    public readonly eHitMaterial AttackMaterial; // material of the attack
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    public readonly int AttackPower;
    public readonly string HitEffectResourcePath; // hit effect asset spawned at the hit point
}
