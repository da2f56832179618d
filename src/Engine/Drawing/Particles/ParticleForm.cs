namespace Engine;

/// <summary>What a particle looks like. All but the square are figures of light: a bright core with the particle's colour around it.</summary>
public enum ParticleForm
{
    /// <summary>What the material makes of a square: a soft dot, a puff, a picture.</summary>
    Square,
    /// <summary>Rays around a middle; two of them make a shard.</summary>
    Star,
    /// <summary>A part of a ring, or all of it, brightest near its outer edge.</summary>
    Arc,
    /// <summary>A band along the upward axis that fades at its ends.</summary>
    Beam,
    /// <summary>What an outline tells.</summary>
    Outline,
}
