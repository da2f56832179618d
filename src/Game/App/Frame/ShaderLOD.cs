namespace Game;

/// <summary>How much detail shaders show.</summary>
public enum ShaderLOD
{
    High = 0,
    Low = 1,
    Profiler = 2,
}
