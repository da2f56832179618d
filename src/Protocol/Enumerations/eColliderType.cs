namespace MultiGame;

/// <summary>The shapes of colliders.</summary>
public enum eColliderType
{
    Box = 0,
    Sphere = 1,
    Capsule = 2,
}
