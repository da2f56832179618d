namespace TBL.Buff;

/// <summary>Attacks that a character makes as it dies.</summary>
[Sheet]
public sealed partial class LifeEndAttack
{
    [Key] public readonly int Attack_ID;
    public readonly int ApplyID;
    /// <summary>Material of the attack.</summary>
    public readonly eHitMaterial AttackMaterial;
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    public readonly int AttackPower;
    /// <summary>Hit effect asset spawned at the hit point.</summary>
    public readonly string HitEffectResourcePath;
}
