namespace Engine;

/// <summary>How a particle's square lies in the world.</summary>
public enum ParticleFacing
{
    Camera,
    /// <summary>Faces the camera and is drawn out along its way.</summary>
    Motion,
    /// <summary>Lies level.</summary>
    Ground,
    /// <summary>Stands as its rotation says.</summary>
    Rotation,
}
