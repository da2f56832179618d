/*
 * Builds an obstacle course and sets a walker at its start. Ground, steps, platform, slope and
 * wall all come from Solid, which pairs a visible box with a collider. The walker is an empty
 * object with a head and a body as children, and its CourseWalker does the moving once frames run.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Physics;

[Exhibit("motor", "A character motor climbs steps and slopes, slides along a wall and follows the ground; the beads are its way")]
internal static class MotorCourse
{
    private static readonly Color s_stone = new(0.72f, 0.68f, 0.6f);

    public static void Build(Stage stage)
    {
        var material = new Material("Lit");
        stage.Camera.Transform.Position = new Vector3(4, 6.5f, -10);
        stage.Camera.Transform.LookAt(new Vector3(4, 0.5f, 0));
        Solid(new Vector3(4, -0.5f, 0), new Vector3(24, 1, 14), new Color(0.52f, 0.62f, 0.42f), material);
        // Each box reaches down to y = -1 and its top lies at step * 0.3, so the tops rise from
        // 0.3 to 1.5. The fifth ends at x = 3.4, where the platform begins at the same height.
        for (var step = 1; step <= 5; step++)
            Solid(new Vector3(-1 + step * 0.8f, step * 0.15f - 0.5f, -2), new Vector3(0.8f, 1 + step * 0.3f, 3), s_stone, material);
        Solid(new Vector3(4.4f, 0.25f, -2), new Vector3(2, 2.5f, 3), s_stone, material);
        // Tilted by 20 degrees, its upper edge comes near x 5.47 and y 1.51, close to the
        // platform's end at x 5.4 and y 1.5.
        Solid(new Vector3(7.55f, 0.22f, -2), new Vector3(4.8f, 1, 3), s_stone, material, new Vector3(0, 0, -20));
        Solid(new Vector3(11.5f, 1, 0), new Vector3(0.4f, 2, 9), new Color(0.6f, 0.45f, 0.38f), material, layer: 23);

        var walker = new SceneObject("Walker") { Layer = 8 };
        walker.Transform.Position = new Vector3(-4, 0.05f, -2);
        Stage.Add(Props.Ball(0.35f, new Color(0.95f, 0.6f, 0.3f)), material, default, "Head").Transform.SetParent(walker.Transform, keepWorld: false);
        // This finds the head only because the body is not attached yet; keep it above the lines
        // that add the body.
        walker.GetComponentInChildren<MeshRenderer>()!.Transform.LocalPosition = new Vector3(0, 1.3f, 0);
        var body = Stage.Add(Props.Box(0.5f, 1, new Color(0.3f, 0.42f, 0.65f)), material, default, "Body");
        body.Transform.SetParent(walker.Transform, keepWorld: false);
        // The bead's material is read only in OnFrame, so it can be set after the component is
        // added.
        walker.AddComponent<CourseWalker>().Bead = material;
    }

    /// <summary>A box that one sees and bumps into.</summary>
    public static void Solid(Vector3 center, Vector3 size, Color color, Material material, Vector3 rotation = default, int layer = 19)
    {
        var renderer = Stage.Add(Props.Box(1, 1, color), material, center, "Solid");
        renderer.Owner.Layer = layer;
        // The rotation has to be set before the shift below, which goes along the box's own Up.
        // That way a tilted box keeps its centre at the point asked for.
        renderer.Transform.EulerAngles = rotation;
        renderer.Transform.LocalScale = size;
        // The mesh stands on its origin, the collider lies around it.
        renderer.Transform.Position -= renderer.Transform.Up * size.Y / 2;
        renderer.Owner.AddComponent<BoxCollider>().Center = new Vector3(0, 0.5f, 0);
    }
}
