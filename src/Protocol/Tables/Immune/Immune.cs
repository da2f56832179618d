namespace TBL.Immune;

/// <summary>What a profile is immune to.</summary>
[Sheet]
public sealed partial class Immune
{
    [Key] public readonly byte ID;
    public readonly bool Knockback; // immune to knock-back
    public readonly bool AirBorne; // immune to being thrown into the air
    public readonly bool Knockdown; // immune to knock-down
    public readonly bool Pulling; // immune to pulling
    public readonly bool Stun;
    public readonly bool Freezing; // immune to freezing
    public readonly bool Taunt; // immune to taunt
    public readonly bool Silent; // immune to silence
    public readonly bool Chaos; // immune to chaos
}
