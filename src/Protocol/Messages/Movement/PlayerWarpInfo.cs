using System.Numerics;

namespace MultiGame;

/// <summary>Where a character is put at once.</summary>
[Wire]
public partial struct PlayerWarpInfo
{
    public Vector3 Position;
    public float radY;
    public NetworkSceneId network_scene_id;
}
