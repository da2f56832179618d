/*
 * Projects coloured marks straight down onto hilly ground and a box, to show that they follow
 * uneven surfaces. Build sets the ground, the camera and three marks. Project makes each projector
 * and hands back its material, on which Build then sets the value that sets that mark apart.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Scenes;

[Exhibit("decals", "Marks and spell areas projected onto uneven ground")]
internal static class Projections
{
    public static void Build(Stage stage)
    {
        var ground = new Material("Lit");
        Stage.Add(Props.Ground(60, 60, new Color(0.55f, 0.6f, 0.42f), hills: 1), ground, Vector3.Zero);
        Stage.Add(Props.Box(1.2f, 0.5f, new Color(0.65f, 0.55f, 0.45f)), ground, new Vector3(-2.7f, 0, 0.5f));
        stage.Camera.Transform.Position = new Vector3(0, 6, -8);
        stage.Camera.Transform.LookAt(Vector3.Zero);

        // This mark's centre is about half a unit from the box's, so it falls across both box and
        // ground.
        Project(new Vector3(-2.5f, 0, 0), 1.8f, new Color(1, 0.3f, 0.2f, 0.8f)).Set("_Fill", 0.6f);
        Project(new Vector3(2.2f, 0, -0.5f), 2.4f, new Color(1, 0.75f, 0.2f, 0.8f)).Set("_Expand", 0.25f);
        // Size 0.6 with an aspect of 6 makes a long strip.
        var line = Project(new Vector3(0, 0, 3.5f), 0.6f, new Color(0.3f, 0.7f, 1, 0.7f), aspect: 6);
        line.Set("_Ring", 0);
    }

    /// <summary>
    /// The projector hangs 3 units above the place and is turned 90 degrees to look down. Each has
    /// its own material, so a value set by the caller touches one mark.
    /// </summary>
    private static Material Project(Vector3 place, float size, Color color, float aspect = 1)
    {
        var owner = new SceneObject("Mark");
        owner.Transform.Position = place + new Vector3(0, 3, 0);
        owner.Transform.EulerAngles = new Vector3(90, 0, 0);
        var projector = owner.AddComponent<Projector>();
        projector.OrthographicSize = size;
        projector.AspectRatio = aspect;
        projector.Material = new Material("Projected") { Color = color };
        return projector.Material;
    }
}
