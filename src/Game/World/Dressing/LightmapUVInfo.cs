using System.Numerics;

namespace Game;

/// <summary>Where each corner of a joined mesh lies in the picture of the scene's light.</summary>
public sealed partial class LightmapUVInfo : Component
{
    public Vector2[] LightmapUVs { get; private set; } = [];

    /// <summary>False without a mesh that has such places.</summary>
    public bool GenerateLightmapUV()
    {
        if (GetComponent<MeshRenderer>()?.Mesh.Live() is not { Uvs.Length: > 0 } mesh) return false;
        LightmapUVs = [.. mesh.Uvs];
        return true;
    }
}
