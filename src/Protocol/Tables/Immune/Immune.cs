namespace TBL.Immune;

/// <summary>What a profile is immune to.</summary>
[Sheet]
public sealed partial class Immune
{
    [Key] public readonly byte ID;
    public readonly bool Knockback;
    public readonly bool AirBorne;
    public readonly bool Knockdown;
    public readonly bool Pulling;
    public readonly bool Stun;
    public readonly bool Freezing;
    public readonly bool Taunt;
    public readonly bool Silent;
    public readonly bool Chaos;
}
