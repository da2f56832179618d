using System.Numerics;

namespace Engine;

/// <summary>The corners of a way, the first of which is its start. Keep one and let it be filled again.</summary>
public sealed class NavigationPath
{
    public PathStatus Status { get; internal set; }

    public List<Vector3> Corners { get; } = [];
}
