/*
 * Shows what a second camera sees on a flat screen in the same world. The watcher looks at a tree
 * and a pillar and draws into a texture, which the screen's material then uses as its picture.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Scenes;

[Exhibit("render-textures", "A second camera's picture on a screen in the world")]
internal static class RenderTextures
{
    public static void Build(Stage stage)
    {
        var lit = new Material("Lit");
        Stage.Add(Props.Ground(40, 20, new Color(0.5f, 0.55f, 0.5f)), lit, Vector3.Zero);
        Stage.Add(Props.Tree(), lit, new Vector3(-3.2f, 0, 0));
        Stage.Add(Props.Pillar(), lit, new Vector3(-1.6f, 0, -1));

        var watcher = new SceneObject("Watcher").AddComponent<Camera>();
        watcher.Transform.Position = new Vector3(-6, 3, -4);
        watcher.Transform.LookAt(new Vector3(-2.5f, 1.2f, 0));
        watcher.Target = new RenderTexture(512, 512);
        // The lower depth draws this camera first, so its picture is ready when the main camera
        // draws the screen.
        watcher.Depth = -1;

        // Upright, its first texture row at the top.
        var screen = new Mesh
        {
            Vertices = [new(-1.6f, 0.3f, 0), new(-1.6f, 3.5f, 0), new(1.6f, 3.5f, 0), new(1.6f, 0.3f, 0)],
            Uvs = [new(0, 1), new(0, 0), new(1, 0), new(1, 1)],
            Triangles = [[0, 1, 2, 0, 2, 3]],
        };
        // The screen is 3.2 units square, like the 512 by 512 texture, so nothing is stretched.
        // Unlit keeps the scene's light from shading the picture a second time.
        Stage.Add(screen, new Material("Unlit") { Texture = watcher.Target }, new Vector3(2, 0, 1));
        Stage.Add(Props.Box(3.5f, 0.3f, new Color(0.4f, 0.35f, 0.33f)), lit, new Vector3(2, 0, 1.4f));
    }
}
