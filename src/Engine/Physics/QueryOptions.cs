namespace Engine;

[Flags]
public enum QueryOptions
{
    None = 0,

    /// <summary>Colliders that only raise events count too.</summary>
    Triggers = 1,

    /// <summary>A moving shape also reports what it overlaps before it moves, at distance 0.</summary>
    StartOverlaps = 2,
}
