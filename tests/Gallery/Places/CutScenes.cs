using System.Numerics;
using Engine;
using Engine.Timeline;
using Gallery.Bodies;
using Gallery.Widgets;
using Game;
using Maths;

namespace Gallery.Places;

[Exhibit("opening", "How the story begins")]
internal static class Opening
{
    public static void Build(Stage stage) => Staged.Show("Harbour", "Opening");
}

[Exhibit("sexton-comes", "How the Sexton comes")]
internal static class SextonComes
{
    public static void Build(Stage stage) => Staged.Show("Belfry", "Sexton", new Vector3(0, 0, 18), 180);
}

[Exhibit("landlady-comes", "How the Landlady comes")]
internal static class LandladyComes
{
    public static void Build(Stage stage) => Staged.Show("SaltFlats", "Landlady", new Vector3(-45, 0, -27), 60);
}

internal static class Staged
{
    /// <summary>Plays a cut scene where it belongs.</summary>
    public static void Show(string place, string cutScene, Vector3 at = default, float turn = 0)
    {
        Towns.Show(place, new Vector3(0, 5, 0), Vector3.UnitZ);
        Host.Current.Tick();
        Troupe.Gather();
        Client.ReadTexts();
        Global.UIManager.InitLogin();
        var director = Assets.Load<TimelineDirector>("CutScenes/" + cutScene)
            ?? throw new InvalidOperationException($"There is no cut scene {cutScene}: compile the content first.");
        Camera.Main!.Owner.SetActive(false);
        director.Copy(at, Rotation.FromEuler(0, turn)).Play();
    }
}
