using System.Numerics;

namespace Engine;

/// <summary>What a shader's text says of itself: its properties with their defaults, its queue.</summary>
internal sealed class ShaderSource
{
    private static readonly ShaderSource s_any = new();

    public int Queue => Material.OpaqueQueue;

    public static ShaderSource Find(string name) => s_any;

    public bool TryGetDefault(PropertyId id, out Vector4 value)
    {
        value = default;
        return false;
    }
}
