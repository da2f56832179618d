namespace Game;

/// <summary>Tells the listeners of an effect what it hit.</summary>
public sealed class CollisionInfo : EventArgs
{
    public RayHit Hit;
}
