namespace TBL.HitSoundCombination;

/// <summary>The sound of one material hitting another.</summary>
[Sheet]
public sealed partial class Cost
{
    [Key] public readonly int ID;
    /// <summary>Material of the attack.</summary>
    public readonly eHitMaterial AttackMaterial;
    /// <summary>Material of the hit character.</summary>
    public readonly eHitMaterial TargetMaterial;
    /// <summary>Name of the sound played at the hit point.</summary>
    public readonly string HitSound;
}
