/*
 * Shows that flat graphics, a mesh and particles can be mixed in one canvas layer over a scene.
 * Panels fills its draw list once, in the constructor, and the order of the commands is the order
 * of drawing, from back to front. Panel adds a quad with its command, while Between adds a command
 * that stands for a whole renderer.
 */
using System.Drawing;
using System.Numerics;
using Engine;
using Color = Maths.Color;

namespace Gallery.Scenes;

[Exhibit("canvas-layers", "Flat graphics with a clip rectangle, and a body and particles between them")]
internal static class CanvasLayers
{
    public static void Build(Stage stage)
    {
        Stage.Add(Props.Ground(40, 20, new Color(0.5f, 0.55f, 0.5f)), new Material("Lit"), Vector3.Zero);
        Host.Current.Drawing.Add(new Panels());
    }

    private sealed class Panels : ICanvasLayer
    {
        public Panels()
        {
            Panel(new RectangleF(140, 160, 1000, 400), new Color(0.13f, 0.15f, 0.22f, 0.9f));
            Panel(new RectangleF(160, 180, 460, 360), new Color(0.27f, 0.32f, 0.45f));
            // Larger than its frame, which cuts it off.
            Panel(new RectangleF(560, 100, 400, 300), new Color(0.85f, 0.5f, 0.3f), new RectangleF(660, 180, 460, 180));
            Between(Body());
            // Added after the tree, so it is drawn over it where they meet; its alpha of 0.75 lets
            // the tree show through.
            Panel(new RectangleF(160, 180, 460, 90), new Color(0.1f, 0.12f, 0.18f, 0.75f));
            Between(Sparkle());
        }

        public Camera? Camera => null;

        public int Order => 0;

        public Matrix4x4 Matrix => Matrix4x4.Identity;

        public DrawList List { get; } = new();

        private void Panel(RectangleF area, Color color, RectangleF? clip = null)
        {
            // Taken before the quad is added, so the command starts at the quad's own indices: 0
            // for the first panel, 6 for the second. Renderer commands add no indices and do not
            // shift this.
            var first = List.Indices.Count;
            List.AddQuad(
                new Vector3(area.X, area.Y, 0), new Vector3(area.Width, 0, 0), new Vector3(0, area.Height, 0), Vector2.Zero, Vector2.One, color.ToBytes());
            // Six indices are the quad's two triangles. A clip cuts the area: 560 to 960 across,
            // clipped to 660 to 1120, leaves 660 to 960. Null leaves it whole.
            List.Commands.Add(new DrawCommand(first, 6, Clip: clip));
        }

        private void Between(Renderer renderer)
        {
            renderer.OnCanvas = true;
            // The index range is empty because the renderer brings its own shape; the entry only
            // holds its place in the order.
            List.Commands.Add(new DrawCommand(0, 0, Renderer: renderer));
        }

        private static MeshRenderer Body()
        {
            var tree = Stage.Add(Props.Tree(), new Material("Lit"), new Vector3(390, 210, 0));
            // The canvas is measured in far larger numbers than the world, so at its own size the
            // tree would be tiny: one unit of it becomes 95 here.
            tree.Transform.LocalScale = new Vector3(95);
            return tree;
        }

        private static Particles Sparkle()
        {
            var owner = new SceneObject("Sparkle");
            owner.Transform.Position = new Vector3(890, 440, 0);
            var sparkle = owner.AddComponent<Particles>();
            // With a lifetime of 1 second, about 60 particles are alive at once.
            sparkle.Rate = 60;
            sparkle.Shape = ParticleShape.Ring;
            sparkle.ShapeRadius = 60;
            sparkle.StartSpeed = new Varying(10, 40);
            sparkle.StartLifetime = 1;
            sparkle.StartSize = new Varying(10, 24);
            sparkle.StartColor = new Color(1, 0.85f, 0.45f);
            // White leaves the start colour as it is; only the alpha falls, from 1 to 0 over the
            // particle's life.
            sparkle.ColorOverLife = new Maths.Gradient((0, Color.White), (1, Color.White.WithAlpha(0)));
            return sparkle;
        }
    }
}
