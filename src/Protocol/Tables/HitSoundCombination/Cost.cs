namespace TBL.HitSoundCombination;

/// <summary>The sound of one material hitting another.</summary>
[Sheet]
public sealed partial class Cost
{
    [Key] public readonly int ID;
    public readonly eHitMaterial AttackMaterial;
    public readonly eHitMaterial TargetMaterial;
    public readonly string HitSound;
}
