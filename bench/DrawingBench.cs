/*
 * Compares three ways to bring the same scene through a frame on a graphics device that only
 * counts draws. Build fills the two static lists, which Run clears first so that a second run does
 * not keep objects of an earlier host. The posed frame is timed first, then ShowResting swaps each
 * body for an unskinned renderer with the same mesh, and nothing swaps them back. The plain form
 * never ticks the host; it only transforms the vertices of everything in the list.
 */
using System.Numerics;
using Engine;
using Engine.Backend.Null;

namespace Bench;

/// <summary>A crowded frame without the drawing driver: 100 bodies of 30 bones and 500 props around the camera.</summary>
[Bench("drawing")]
internal static class DrawingBench
{
    private const int Bodies = 100;
    private const int Props = 500;
    private const int BodyVertices = 2000;

    private static readonly List<(Renderer Renderer, Mesh Mesh)> s_all = [];
    private static readonly List<Body> s_bodies = [];

    public static void Run(Report report)
    {
        var device = new NullGraphics();
        using var host = new Host(new HostSettings { Graphics = device });
        s_all.Clear();
        s_bodies.Clear();
        Build();
        host.Tick();
        // The first tick is left out of the count, so the number reported belongs to the second
        // frame alone.
        device.Drawn = 0;
        host.Tick();
        var seen = s_all.Where(thing => thing.Renderer.Visible).ToArray();
        report.Line($"{seen.Length} of {s_all.Count} things in sight, {seen.Count(thing => thing.Renderer is SkinnedMeshRenderer)} of them bodies");
        report.Line($"{device.Drawn} draws a frame, shadows included");

        var posed = report.Time("frame with 100 bodies posed and 500 props", () => host.Tick());
        foreach (var body in s_bodies) body.ShowResting();
        var frame = report.Time("the same with ready vertex buffers", () => host.Tick());
        var naive = report.Time("no culling, no order, buffers rebuilt", RebuildEverything);
        report.Line(FormattableString.Invariant(
            $"a frame of 60 a second lasts 16.67 ms: posed {posed.Milliseconds / 16.67:P1} used, ready {frame.Milliseconds / 16.67:P1}"));
        report.Ratio("ready vertex buffers beside the naive form", frame, naive, 1);
    }

    private static void Build()
    {
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.Transform.Position = new Vector3(0, 6, -10);
        camera.Transform.EulerAngles = new Vector3(20, 0, 0);
        camera.Far = 120;
        var sun = new SceneObject("Sun") { Layer = Light.SunLayer }.AddComponent<Light>();
        sun.Transform.EulerAngles = new Vector3(50, 30, 0);
        sun.Shadows = ShadowKind.Hard;

        // Each third material is a "Character". Bodies have indices divisible by 6 and so get
        // material 0 or 6, both of that kind; props use all the others and share these two only by
        // index.
        Material[] materials = [.. Enumerable.Range(0, 12).Select(i => new Material(i % 3 == 0 ? "Character" : "Lit"))];
        var body = MakeMesh(BodyVertices, bones: 30);
        var prop = MakeMesh(300, bones: 0);
        for (var i = 0; i < Bodies + Props; i++)
        {
            var owner = new SceneObject("Thing");
            // A grid of 25 columns and 24 rows, 4 apart: x runs from -50 to 46 and z from -40 to
            // 52.
            owner.Transform.Position = new Vector3(i % 25 * 4 - 50, 0, i / 25 * 4 - 40);
            // Every sixth thing is a body, since 1 + 500 / 100 = 6: indices 0, 6 and so on to 594
            // make exactly 100.
            var isBody = i % (1 + Props / Bodies) == 0;
            Renderer renderer = isBody ? AddBody(owner, body) : owner.AddComponent<MeshRenderer>();
            if (renderer is MeshRenderer still) still.Mesh = prop;
            renderer.SharedMaterial = materials[i % materials.Length];
            s_all.Add((renderer, isBody ? body : prop));
        }
    }

    private static SkinnedMeshRenderer AddBody(SceneObject owner, Mesh mesh)
    {
        var renderer = owner.AddComponent<SkinnedMeshRenderer>();
        renderer.Mesh = mesh;
        var bones = new Transform[30];
        // One long chain, in which each bone hangs on the one before, so the last has 29 bones
        // above it.
        for (var i = 0; i < bones.Length; i++) bones[i] = new SceneObject("Bone", i == 0 ? owner.Transform : bones[i - 1]).Transform;
        renderer.Bones = bones;
        var resting = owner.AddComponent<MeshRenderer>();
        resting.Mesh = mesh;
        // Stays off until ShowResting, or each body would be drawn twice.
        resting.Enabled = false;
        s_bodies.Add(new Body(renderer, resting));
        return renderer;
    }

    private static Mesh MakeMesh(int vertices, int bones)
    {
        var random = new Random(1);
        var mesh = new Mesh
        {
            Vertices = [.. Enumerable.Range(0, vertices).Select(_ => new Vector3(random.NextSingle(), random.NextSingle() * 2, random.NextSingle()))],
            Triangles = [[.. Enumerable.Range(0, vertices / 3 * 3)]],
        };
        // The plain form reads a normal for each vertex, so props need them too, and this has to
        // come before the early return.
        mesh.RecalculateNormals();
        if (bones == 0) return mesh;
        mesh.BindPoses = [.. Enumerable.Repeat(Matrix4x4.Identity, bones)];
        // The two weights add up to 1. Vertex 100 of a body with 30 bones hangs on bones 10 and
        // 14.
        mesh.BoneWeights = [.. Enumerable.Range(0, vertices).Select(i => new BoneWeight((byte)(i % bones), (byte)(i / 7 % bones), 0, 0, new Vector4(0.7f, 0.3f, 0, 0)))];
        return mesh;
    }

    /// <summary>Moves every vertex of everything to its place in new buffers, seen or not.</summary>
    private static void RebuildEverything()
    {
        foreach (var (renderer, mesh) in s_all)
        {
            var world = renderer.Transform.WorldMatrix;
            var buffer = new PosedVertex[mesh.Vertices.Length];
            for (var i = 0; i < buffer.Length; i++)
                buffer[i] = new PosedVertex(Vector3.Transform(mesh.Vertices[i], world), Vector3.TransformNormal(mesh.Normals[i], world));
            GC.KeepAlive(buffer);
        }
    }

    /// <summary>A body, and the same vertices as they would come ready from elsewhere.</summary>
    private sealed record Body(SkinnedMeshRenderer Posed, MeshRenderer Resting)
    {
        public void ShowResting()
        {
            // Copied only now, because Build sets the material after AddBody has returned, and
            // only on the posed renderer.
            Resting.SharedMaterials = Posed.SharedMaterials;
            (Posed.Enabled, Resting.Enabled) = (false, true);
        }
    }
}
