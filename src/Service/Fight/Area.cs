using System.Numerics;
using TBL.Skill;

namespace Service;

/// <summary>Where an attack hits, as clients draw and check it: before somebody who stands and looks somewhere.</summary>
internal readonly record struct Area(eSimpleColliderType Shape, float Depth, float Width, Vector2 Offset, float Angle, float Turn)
{
    public static Area Of(SimpleHit row, float scale) => new(
        row.ColliderType, row.DepthRatio * scale, row.WidthRatio * scale, new Vector2(row.OffsetWidthRatio, row.OffsetDepthRatio) * scale,
        row.Angle * MathF.PI / 180, row.DirectionAngle * MathF.PI / 180);

    public static Area Of(CycleHit row, float scale) => new(
        row.ColliderType, row.DepthRatio * scale, row.WidthRatio * scale, new Vector2(row.OffsetWidthRatio, row.OffsetDepthRatio) * scale, MathF.Tau, 0);

    /// <summary>Whether it touches a body of some width.</summary>
    public bool Touches(Vector3 from, float heading, Vector3 body, float radius)
    {
        var way = body - from;
        var (sin, cos) = MathF.SinCos(heading + (Shape == eSimpleColliderType.Box ? Turn : 0));
        // Right and ahead of whom it goes out from.
        var place = new Vector2(way.X * cos - way.Z * sin, way.X * sin + way.Z * cos) - Offset;
        if (Shape == eSimpleColliderType.Box) return MathF.Abs(place.X) <= Width / 2 + radius && MathF.Abs(place.Y) <= Depth / 2 + radius;
        var distance = place.Length();
        return distance <= Width + radius && Shape switch
        {
            eSimpleColliderType.Cone => distance <= radius || MathF.Abs(MathF.Atan2(place.X, place.Y)) <= Angle / 2 + MathF.Asin(Math.Min(1, radius / distance)),
            // Depth is the hole in its middle.
            eSimpleColliderType.Donut => distance >= Depth - radius,
            _ => true,
        };
    }
}
