/*
 * Opens a scene of the game by name and looks at it from one point towards another. The exhibits
 * here only give name and points, and Weathers, Staged and Wilds build on the same Towns.Show.
 */
using System.Numerics;
using Engine;

namespace Gallery.Places;

[Exhibit("quay", "Lantern Quay at dusk, seen from the water")]
internal static class LanternQuay
{
    public static void Build(Stage stage) => Towns.Show("Harbour", new Vector3(3, 7, -12), new Vector3(-1, 3.5f, 24));
}

[Exhibit("quay-street", "Lantern Quay as one walks through it")]
internal static class LanternQuayStreet
{
    public static void Build(Stage stage) => Towns.Show("Harbour", new Vector3(-8, 3.6f, 6), new Vector3(2, 2.5f, 30));
}

[Exhibit("upper-town", "The Upper Town by night, around its old tree")]
internal static class UpperTown
{
    public static void Build(Stage stage) => Towns.Show("UpperTown", new Vector3(4, 4.4f, -19), new Vector3(-3, 3.2f, 0));
}

internal static class Towns
{
    /// <summary>Opens a whole scene of the game in place of the stage.</summary>
    public static void Show(string name, Vector3 from, Vector3 to)
    {
        // The loop below has to tick the host itself, because the program's frame loop starts only
        // after Build returns.
        var loading = Engine.Scenes.LoadAsync(name);
        while (!loading.Done) Host.Current.Tick();
        // Made after loading, as the new scene takes the stage's place and an earlier camera would
        // go with it.
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.IsMain = true;
        camera.Transform.Position = from;
        camera.Transform.LookAt(to);
    }
}
