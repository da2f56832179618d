/*
 * Shows a box mesh made at run time, 2 units on a side and raised by half its height, under the
 * stage's own sun and camera.
 */
using System.Numerics;
using Engine;

namespace Gallery.Scenes;

[Exhibit("meshes", "Run-time meshes in the light of the sun")]
internal static class Meshes
{
    public static void Build(Stage stage)
    {
        var material = new Material("Lit");
        Stage.Add(Shapes.Box(new Vector3(2, 2, 2)), material, new Vector3(0, 1, 0));
    }
}
