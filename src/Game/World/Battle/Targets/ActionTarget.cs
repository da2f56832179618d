using System.Numerics;

namespace Game;

/// <summary>Whom an attack aims at, or where.</summary>
public sealed class ActionTarget
{
    public Commander? Target { get; set; }

    public Vector3 TargetPosition { get; set; }

    public float TargetScore { get; set; }
}
