using Engine;

namespace ContentCompiler.Models;

/// <summary>Ground that the low quality shows as a picture of itself: what does not fit into that stays a mesh.</summary>
internal static class GroundTile
{
    /// <summary>What rises no higher looks the same in a picture.</summary>
    private const float Flat = 0.06f;

    public static void Describe(Mesh mesh, float size, IReadOnlyList<Piece> pieces, float reach)
    {
        mesh.TileSize = size;
        var standing = pieces.Where(StandsOut).ToList();
        if (standing.Count == 0) return;
        mesh.Standing = new MeshMaker(Skeleton.None).Make(mesh.Name, standing, reach, ground: false, around: pieces);
        Simplifier.Simplify(mesh.Standing);
    }

    /// <summary>True for what rises, and for what shines by itself.</summary>
    private static bool StandsOut(Piece piece) => piece.Shape.Corners.Any(corner => corner.Position.Y > Flat) || piece.PaintAt(0).Shine > 0;
}
