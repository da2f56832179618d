/*
 * Shows navigation over baked ground. Ground and walls are laid first, because the bake has to
 * find them; the grid it returns is given to the active scene, and a tile is put on each walkable
 * cell. Then a path is sought between two opposite corners of the ground, with a large ball at
 * each of its corners and small beads between them.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Physics;

[Exhibit("paths", "Ways over baked ground: green where one can stand, beads along the way around the walls")]
internal static class Ways
{
    public static void Build(Stage stage)
    {
        var material = new Material("Lit");
        stage.Camera.Transform.Position = new Vector3(0, 15, -9);
        stage.Camera.Transform.LookAt(new Vector3(0, 0, -0.5f));
        // The foot lies at y = -1 and the block is 1 high, so its top is at y = 0, where the walls
        // stand.
        Block(new Vector3(0, -1, 0), new Vector3(20, 1, 12), new Color(0.6f, 0.55f, 0.45f), material, 19);
        foreach (var (x, z, width, depth) in ((float, float, float, float)[])[(-5, -1, 0.5f, 8), (0, 1.5f, 0.5f, 8), (5, -1.5f, 0.5f, 8), (-2.5f, 2, 2, 0.5f)])
            Block(new Vector3(x, 0, z), new Vector3(width, 1.2f, depth), new Color(0.62f, 0.48f, 0.42f), material, 23);

        // The two masks are the bits of the layers given to the blocks above: 19 for the ground,
        // 23 for the walls. A block on another layer would be in neither.
        var grid = NavigationBaker.Bake(Bounds.FromMinMax(new Vector3(-10, -2, -6), new Vector3(10, 4, 6)), 0.4f, 1 << 19, 1 << 23);
        // FindPath below is given no grid, so it relies on the one set here.
        Engine.Scenes.Active.Navigation = grid;
        var tile = Props.Box(0.32f, 0.02f, new Color(0.45f, 0.68f, 0.42f));
        for (var z = 0; z < grid.Depth; z++)
            for (var x = 0; x < grid.Width; x++)
                if (grid.IsWalkable(x, z)) Stage.Add(tile, material, grid.CenterOf(x, z), "Tile").CastsShadows = false;

        var path = new NavigationPath();
        Navigation.FindPath(new Vector3(-9, 0, -4.5f), new Vector3(9, 0, 4.5f), path);
        var bead = Props.Ball(0.13f, new Color(1, 0.75f, 0.3f), 8);
        var corner = Props.Ball(0.26f, new Color(0.95f, 0.45f, 0.3f), 10);
        // With no corners in the path, nothing is drawn.
        for (var i = 0; i < path.Corners.Count; i++)
        {
            Stage.Add(corner, material, path.Corners[i] + new Vector3(0, 0.3f, 0), "Corner");
            if (i == 0) continue;
            var way = path.Corners[i] - path.Corners[i - 1];
            // Beads stand strictly inside the leg: one of length 1.7 gets them at 0.5, 1 and 1.5,
            // and one of 0.5 or less gets none.
            for (var along = 0.5f; along < way.Length(); along += 0.5f)
                Stage.Add(bead, material, path.Corners[i - 1] + way.Unit() * along + new Vector3(0, 0.25f, 0), "Bead");
        }
    }

    /// <summary>
    /// The point given is the middle of the underside, not the centre as in MotorCourse.Solid.
    /// </summary>
    private static void Block(Vector3 foot, Vector3 size, Color color, Material material, int layer)
    {
        var renderer = Stage.Add(Props.Box(1, 1, color), material, foot, "Block");
        renderer.Owner.Layer = layer;
        renderer.Transform.LocalScale = size;
        renderer.Owner.AddComponent<BoxCollider>().Center = new Vector3(0, 0.5f, 0);
    }
}
