/*
 * Works out, vertex by vertex, how far a blend shape shifts a mesh: at full strength in the middle
 * of an ellipsoid, fading smoothly to nothing at its border.
 */
using System.Numerics;
using Engine;

namespace ContentCompiler.Models;

/// <summary>Reads one blend shape: a soft region of a part that is moved and stretched.</summary>
internal static class Morph
{
    private static readonly Vector3 s_flip = new(-1, 1, 1);

    public static BlendShape Read(Node node, Mesh mesh, Skeleton skeleton)
    {
        var joint = node.Text("joint", "");
        var origin = joint == "" ? Vector3.Zero : skeleton.Find(joint)?.Position ?? throw node.Error($"The body has no bone {joint}.");
        var middle = origin + node.Vector("at", Vector3.Zero);
        var reach = node.Vector("reach", new Vector3(0.1f));
        var move = node.Vector("move", Vector3.Zero);
        var scale = node.Vector("scale", Vector3.One);
        var mirror = node.Flag("mirror");
        var name = node.Text("name");
        node.Finish();
        return new BlendShape(name, Array.ConvertAll(mesh.Vertices, vertex =>
        {
            var offset = OffsetAt(vertex, middle);
            // The mirrored half is measured at the flipped vertex and its offset flipped back, so
            // a vertex within reach of both sides gets the sum of both.
            return mirror ? offset + OffsetAt(vertex * s_flip, middle) * s_flip : offset;
        }));

        Vector3 OffsetAt(Vector3 vertex, Vector3 around)
        {
            var from = vertex - around;
            var distance = (from / reach).Length();
            if (distance >= 1) return Vector3.Zero;
            // Halfway to the border share is 0.75 and the strength 0.75 * 0.75 * 1.5, about 0.84.
            var share = 1 - distance * distance;
            return (move + from * (scale - Vector3.One)) * (share * share * (3 - 2 * share));
        }
    }
}
