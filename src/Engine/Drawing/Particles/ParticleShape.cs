namespace Engine;

/// <summary>Where particles are born around the object, and which way they set out.</summary>
public enum ParticleShape
{
    /// <summary>From a disc along the forward axis, spreading by an angle.</summary>
    Cone,
    /// <summary>From a ball, away from its middle.</summary>
    Ball,
    /// <summary>From a box, along the forward axis.</summary>
    Box,
    /// <summary>From a ring around the forward axis, away from its middle.</summary>
    Ring,
}
