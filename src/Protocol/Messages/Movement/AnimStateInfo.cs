using System.Numerics;

namespace MultiGame;

/// <summary>The animation that a character has begun, and where.</summary>
[Wire]
public partial struct AnimStateInfo
{
    public NetworkSceneId networkSceneId;
    public int stateHash;
    public float normalizedTime;
    public Vector3 position;
    public float radY;
}
