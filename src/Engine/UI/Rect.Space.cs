using System.Numerics;

namespace Engine.UI;

public sealed partial class Rect
{
    /// <summary>The corners in the world, clockwise from the bottom left.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        GetLocalCorners(corners);
        for (var i = 0; i < 4; i++) corners[i] = ToWorld(corners[i]);
    }

    /// <summary>The corners in the own space, clockwise from the bottom left.</summary>
    public void GetLocalCorners(Span<Vector3> corners)
    {
        var (min, max) = (Min, Max);
        corners[0] = new Vector3(min, 0);
        corners[1] = new Vector3(min.X, max.Y, 0);
        corners[2] = new Vector3(max, 0);
        corners[3] = new Vector3(max.X, min.Y, 0);
    }

    /// <summary>True when a point of the own space lies inside.</summary>
    public bool Contains(Vector2 local)
    {
        var (min, max) = (Min, Max);
        return local.X >= min.X && local.Y >= min.Y && local.X < max.X && local.Y < max.Y;
    }

    /// <summary>True when the screen point (pixels from the bottom left) lies on the rectangle; no camera for an overlay.</summary>
    public bool ContainsScreenPoint(Vector2 screen, Camera? camera = null) => TryToLocal(screen, camera, out var local) && Contains(local);

    /// <summary>Takes a screen point (pixels from the bottom left) to the own space; false when it looks past the plane.</summary>
    public bool TryToLocal(Vector2 screen, Camera? camera, out Vector2 local)
    {
        local = default;
        if (!TryToWorld(screen, camera, out var world)) return false;
        var point = ToLocal(world);
        local = new Vector2(point.X, point.Y);
        return true;
    }

    /// <summary>Where the screen point (pixels from the bottom left) meets the rectangle's plane.</summary>
    public bool TryToWorld(Vector2 screen, Camera? camera, out Vector3 world)
    {
        world = new Vector3(screen, 0);
        if (!camera) return true;
        var ray = camera.ScreenToRay(screen);
        var normal = Forward;
        var slope = Vector3.Dot(normal, ray.Direction);
        if (MathF.Abs(slope) < 1e-6f) return false;
        var distance = Vector3.Dot(normal, Position - ray.Origin) / slope;
        world = ray.Origin + ray.Direction * distance;
        return distance >= 0;
    }

    /// <summary>Pixels from the bottom left of a point in the world; no camera for an overlay.</summary>
    public static Vector2 ToScreen(Vector3 world, Camera? camera = null)
    {
        if (camera) world = camera.WorldToScreen(world);
        return new Vector2(world.X, world.Y);
    }
}
