using System.Numerics;

namespace Game;

/// <summary>
/// Keeps walls and ground out of a camera's picture: at once when they come between, and softly when they go. Where a wall leaves too little
/// room, the camera stands behind it and looks through.
/// </summary>
internal sealed class CameraWalls
{
    private const int Ground = 1 << (int)eObjectLayer.Ground, RayCastMask = Ground | 1 << (int)eObjectLayer.Wall;
    private const int Things = 1 << (int)eObjectLayer.Prop | 1 << (int)eObjectLayer.Obstacle;

    /// <summary>About how many seconds the camera takes to go back once a wall no longer is in its way.</summary>
    private const float GoBackTime = 0.2f;

    /// <summary>Nearer the camera would be inside the body that it looks at. One sees through a wall from behind, but not through a body.</summary>
    private const float Nearest = 1.6f;

    private const float BesideHills = 0.1f;

    /// <summary>The part of the way to its place that the camera has now, 0 to 1.</summary>
    private float _freePart = 1;
    private float _freePartSpeed;

    /// <summary>How far the camera gets from a point, at most as far as it wants.</summary>
    public static float FreeWay(QXCameraMan cameraMan, Vector3 lookAt, Vector3 way, float wanted)
    {
        var room = cameraMan.FrustumNear + 0.1f;
        var free = Physics.SphereCast(lookAt, room, way, wanted, RayCastMask, out var hit) ? hit.Distance : wanted;
        // The sphere passes through what it touches from the start: whoever leans on a wall would be seen from its other side.
        return Physics.Raycast(lookAt, way, free, RayCastMask, out hit) ? MathF.Max(0, hit.Distance - room) : free;
    }

    /// <summary>The same where only the ground is in the way, close to which a camera may stand.</summary>
    public static float FreeWayOverGround(Vector3 lookAt, Vector3 way, float wanted) =>
        Physics.SphereCast(lookAt, BesideHills, way, wanted, Ground, out var hit) ? hit.Distance : wanted;

    /// <summary>Whether nothing stands where the camera would, nor between it and the point.</summary>
    public static bool IsFreeBetween(QXCameraMan cameraMan, Vector3 lookAt, Vector3 place)
    {
        var way = lookAt - place;
        // Whoever is looked at may lean against something.
        var length = MathF.Max(0.1f, way.Length() - Nearest / 2);
        var hits = new RayHit[16];
        var count = Physics.SphereCast(place, cameraMan.FrustumNear + 0.1f, way, length, RayCastMask | Things, hits, QueryOptions.StartOverlaps | QueryOptions.Triggers);
        return !Array.Exists(hits[..count], hit => IsSeen(hit.Collider));
    }

    /// <summary>
    /// One can walk into an entrance or under a tree, but not see through them. Other volumes that notice somebody are nothing to look at:
    /// whoever may board a ferry stands beside it.
    /// </summary>
    public static bool IsSeen(Collider thing) =>
        !thing.IsTrigger || thing.Owner.Layer == (int)eObjectLayer.Obstacle || thing.GetComponent<QXProp>() is { } prop && prop is not QXPortalProp { IsWarpPortal: true };

    /// <summary>The place from which the point is seen, as near as possible to the wanted one.</summary>
    /// <param name="away">So far away the camera stays behind a wall, if the ground lets it.</param>
    public Vector3 InFrontOf(QXCameraMan cameraMan, Vector3 lookAt, Vector3 position, float away, float deltaTime)
    {
        var way = position - lookAt;
        var length = way.Length();
        var free = FreeWay(cameraMan, lookAt, way, length);
        if (free < away) free = MathF.Max(free, FreeWayOverGround(lookAt, way, MathF.Min(away, length)));
        free = length > Nearest ? MathF.Max(Nearest, free) / length : 1;
        if (free > _freePart && deltaTime > 0) _freePart = Damp.To(_freePart, free, ref _freePartSpeed, GoBackTime, deltaTime);
        else (_freePart, _freePartSpeed) = (free, 0);
        return lookAt + way * _freePart;
    }
}
