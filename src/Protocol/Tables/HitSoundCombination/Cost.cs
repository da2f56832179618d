namespace TBL.HitSoundCombination;

/// <summary>The sound of one material hitting another.</summary>
[Sheet]
public sealed partial class Cost
{
    [Key] public readonly int ID;
    public readonly eHitMaterial AttackMaterial; // material of the attack
    public readonly eHitMaterial TargetMaterial; // material of the hit character
    public readonly string HitSound; // name of the sound played at the hit point
}
