using System.Numerics;

namespace Game;

public sealed partial class QXFollowCamera
{
    private const int RayCastMask = 1 << (int)eObjectLayer.Ground | 1 << (int)eObjectLayer.Wall;

    /// <summary>About how many seconds the camera takes to go back once a wall no longer is in its way.</summary>
    private const float GoBackTime = 0.2f;

    /// <summary>The part of the way to its place that the camera has now, 0 to 1.</summary>
    private float _freePart = 1;
    private float _freePartSpeed;

    /// <summary>Keeps walls and ground out of the picture: at once when they come between, and softly when they go.</summary>
    private Vector3 InFrontOfWalls(Vector3 lookAt, Vector3 position, float deltaTime)
    {
        var way = position - lookAt;
        var length = way.Length();
        var radius = cameraMan.FrustumNear + 0.1f;
        var free = Physics.SphereCast(lookAt, radius, way, length, RayCastMask, out var hit) ? hit.Distance / length : 1;
        if (free > _freePart && deltaTime > 0)
        {
            _freePart = Damp.To(_freePart, free, ref _freePartSpeed, GoBackTime, deltaTime);
        }
        else
        {
            (_freePart, _freePartSpeed) = (free, 0);
        }
        return lookAt + way * _freePart;
    }
}
