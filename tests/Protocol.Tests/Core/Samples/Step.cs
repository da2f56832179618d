using System.Numerics;
using ZozivuVIR;

namespace Samples;

/// <summary>Lies in memory as it travels.</summary>
[Wire]
public partial struct Step
{
    public Vector3 position;
    public float radY;
    public NetworkSceneId id;
}
