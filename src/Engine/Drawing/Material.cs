namespace Engine;

/// <summary>A shader by name with its properties.</summary>
public sealed class Material(string shader) : EngineObject
{
    public string Shader { get; } = shader;
}
