/*
 * Holds four fields whose names the XML attributes in ObjectsBench repeat; rename both together.
 */
using System.Numerics;
using Engine;

namespace Bench.Objects;

public partial class Part : Component
{
    public string Title = "";
    public float Speed;
    public Vector3 Offset;
    public SceneObject? Target;
}
