using System.Numerics;

namespace MultiGame;

/// <summary>Where a character is and how it moves, sampled while it does.</summary>
[Wire]
public partial struct TransformInfo
{
    public NetworkSceneId network_scene_id;
    public Vector3 position;

    /// <summary>The velocity.</summary>
    public Vector3 moveSpeed;

    public float radY;
}
