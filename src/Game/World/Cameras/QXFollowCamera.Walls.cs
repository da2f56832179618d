using System.Numerics;

namespace Game;

public sealed partial class QXFollowCamera
{
    private const int RayCastMask = 1 << (int)eObjectLayer.Ground | 1 << (int)eObjectLayer.Wall;

    /// <summary>Keeps walls and ground out of the picture.</summary>
    private Vector3 InFrontOfWalls(Vector3 lookAt, Vector3 position)
    {
        var way = position - lookAt;
        var radius = cameraMan.FrustumNear + 0.1f;
        return Physics.SphereCast(lookAt, radius, way, way.Length(), RayCastMask, out var hit) ? lookAt + way.Unit() * hit.Distance : position;
    }
}
