/*
 * Dresses a small night scene with props and a light, then plays a looping cut scene in it.
 */
using System.Numerics;
using Engine;
using Engine.Timeline;
using Maths;

namespace Gallery.Motion;

[Exhibit("timeline", "A cut scene: the camera, a chest, its light and its sound against one clock")]
internal static class CutScenes
{
    public static void Build(Stage stage)
    {
        stage.TurnToNight();
        // The stage's camera is switched off to leave the view to the cut scene.
        stage.Camera.Owner.SetActive(false);
        Place("GroundCobble", new Vector3(-2, 0, -2));
        Place("GroundCobble", new Vector3(2, 0, -2));
        Place("GroundCobble", new Vector3(-2, 0, 2));
        Place("GroundCobble", new Vector3(2, 0, 2));
        Place("LanternPost", new Vector3(1.7f, 0, 0.8f));
        Place("Barrel", new Vector3(-1.5f, 0, 0.9f));
        Place("Crate", new Vector3(-2.3f, 0, 0.4f));
        Stage.AddLantern(new Vector3(2.1f, 1.8f, 0.8f), 5, new Color(1, 0.75f, 0.4f), 0.5f);
        var scene = Assets.Load<TimelineDirector>("CutScenes/TideChest")
            ?? throw new InvalidOperationException("The cut scene is missing: compile the content first.");
        // Loop is set on the copy that is placed, not on the loaded asset.
        scene.Copy().Loop = true;
    }

    /// <summary>
    /// A prop that does not load is left out silently, whereas a missing cut scene throws.
    /// </summary>
    private static void Place(string prop, Vector3 place) => Assets.Load<SceneObject>("Models/Props/" + prop)?.Copy(place, Quaternion.Identity);
}
