namespace TBL.Immune;

/// <summary>What a profile is immune to.</summary>
[Sheet]
public sealed partial class Immune
{
    [Key] public readonly byte ID;
    /// <summary>Immune to knock-back.</summary>
    public readonly bool Knockback;
    /// <summary>Immune to being thrown into the air.</summary>
    public readonly bool AirBorne;
    /// <summary>Immune to knock-down.</summary>
    public readonly bool Knockdown;
    /// <summary>Immune to pulling.</summary>
    public readonly bool Pulling;
    public readonly bool Stun;
    /// <summary>Immune to freezing.</summary>
    public readonly bool Freezing;
    /// <summary>Immune to taunt.</summary>
    public readonly bool Taunt;
    /// <summary>Immune to silence.</summary>
    public readonly bool Silent;
    /// <summary>Immune to chaos.</summary>
    public readonly bool Chaos;
}
