/*
 * While enabled, draws on each Gui.Draws event: it goes through the direct children, takes those
 * with a Node, and projects points along each of their connections onto the screen. OnDisabled
 * takes off the same handler that OnEnabled added; without that, the event would go on calling a
 * disabled component.
 */
using System.Drawing;
using System.Numerics;
using dijkstras;

namespace Game;

/// <summary>Shows the ways between the nodes below it as dotted lines over the picture.</summary>
[Waiting("Developers put it into scenes of their own.")]
public sealed partial class DrawRoute : Component
{
    private const float Step = 0.5f, Dot = 4;

    protected override void OnEnabled() => Gui.Draws += Draw;

    protected override void OnDisabled() => Gui.Draws -= Draw;

    private void Draw()
    {
        if (Camera.Main.Live() is not { } camera) return;
        Gui.Tint = Maths.Color.White;
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            if (Transform.GetChild(i).GetComponent<Node>() is not { } node) continue;
            foreach (var neighbour in node.connections)
                if (neighbour.Live() is { } there) Draw(camera, node.Transform.Position, there.Transform.Position);
        }
    }

    private static void Draw(Camera camera, Vector3 from, Vector3 to)
    {
        // One more than the whole steps, so the divisor below is at least 1 even when both ends
        // coincide. A distance of 1.2 gives 3 gaps and 4 dots.
        var count = (int)(Vector3.Distance(from, to) / Step) + 1;
        for (var i = 0; i <= count; i++)
        {
            var place = camera.WorldToScreen(Vector3.Lerp(from, to, i / (float)count));
            // Points behind the camera are skipped. The height is turned over because screen
            // places count from the bottom and pictures from the top.
            if (place.Z > 0) Gui.Picture(new RectangleF(place.X - Dot / 2, Screen.Height - place.Y - Dot / 2, Dot, Dot));
        }
    }
}
