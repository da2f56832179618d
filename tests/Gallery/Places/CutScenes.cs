/*
 * Shows cut scenes and weather in the game's own places. The exhibits only choose the arguments;
 * Weathers.Show and Staged.Show do the work, and both begin with Towns.Show, which returns once
 * the place is loaded. Weathers then starts the managers and sets the weather, while Staged
 * prepares cast, texts and UI before it plays a timeline.
 */
using System.Numerics;
using DynamicWeatherSystem;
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

[Exhibit("all-at-once", "Every lamp of the town, and an answer")]
internal static class AllAtOnce
{
    public static void Build(Stage stage) => Staged.Show("Harbour", "AllAtOnce");
}

[Exhibit("sexton-comes", "How the Sexton comes")]
internal static class SextonComes
{
    /// <summary>
    /// Unlike the two in the harbour, which play at the origin without a turn, this one is moved 18
    /// along z and turned half around.
    /// </summary>
    public static void Build(Stage stage) => Staged.Show("Belfry", "Sexton", new Vector3(0, 0, 18), 180);
}

[Exhibit("landlady-comes", "How the Landlady comes")]
internal static class LandladyComes
{
    public static void Build(Stage stage) => Staged.Show("SaltFlats", "Landlady", new Vector3(-45, 0, -27), 60);
}

[Exhibit("quay-rain", "It rains on Lantern Quay")]
internal static class QuayRain
{
    /// <summary>
    /// These are the two points of LanternQuayStreet, so the street can be compared wet and dry.
    /// </summary>
    public static void Build(Stage stage) => Weathers.Show("Harbour", WeatherParamsType.Rain, new Vector3(-8, 3.6f, 6), new Vector3(2, 2.5f, 30));
}

[Exhibit("flats-salt", "The wind over the Salt Flats")]
internal static class FlatsSalt
{
    /// <summary>
    /// The blowing salt is shown with the Snow weather, from the same view as SaltFlatsBeacon but
    /// without its monsters.
    /// </summary>
    public static void Build(Stage stage) => Weathers.Show("SaltFlats", WeatherParamsType.Snow, new Vector3(-21, 4.5f, -7), new Vector3(-38, 3, 18));
}

[Exhibit("pines-embers", "The Cinderpines remember")]
internal static class PinesEmbers
{
    public static void Build(Stage stage) => Weathers.Show("Cinderpines", WeatherParamsType.Firefly, new Vector3(1, 5, -28), new Vector3(2, 2, 0));
}

[Exhibit("noon-rain", "Noonrain, at noon")]
internal static class NoonRain
{
    public static void Build(Stage stage) => Weathers.Show("Noonrain", WeatherParamsType.Rain, new Vector3(-40, 5, -32), new Vector3(0, 2, 0));
}

[Exhibit("rock-storm", "A storm over Bell Rock")]
internal static class RockStorm
{
    public static void Build(Stage stage) => Weathers.Show("BellRock", WeatherParamsType.Rain, new Vector3(-2, 6, -20), new Vector3(2, 2, 10));
}

internal static class Weathers
{
    public static void Show(string place, WeatherParamsType weather, Vector3 from, Vector3 to)
    {
        Towns.Show(place, from, to);
        // Weather is where the world's camera is.
        if (Engine.Scenes.FindComponent<QXCameraMan>() is { } rig) rig.Owner.SetActive(false);
        // The managers are started before the weather is set. The lookup after them must succeed:
        // without an UpdateEnvironment the assignment throws.
        Client.StartManagers();
        Engine.Scenes.FindComponent<UpdateEnvironment>()!.curWeatherType = weather;
    }
}

internal static class Staged
{
    /// <summary>Plays a cut scene where it belongs.</summary>
    public static void Show(string place, string cutScene, Vector3 at = default, float turn = 0)
    {
        // This view does not last: the main camera is switched off below, before the cut scene
        // plays.
        Towns.Show(place, new Vector3(0, 5, 0), Vector3.UnitZ);
        // One tick lets the scene's root run before the game around it is set up, as in
        // Wilds.Show.
        Host.Current.Tick();
        Troupe.Gather();
        Client.ReadTexts();
        Global.UIManager.InitLogin();
        // A cut scene that cannot be loaded ends here with its name, rather than as a null error
        // further down.
        var director = Assets.Load<TimelineDirector>("CutScenes/" + cutScene)
            ?? throw new InvalidOperationException($"There is no cut scene {cutScene}: compile the content first.");
        Camera.Main!.Owner.SetActive(false);
        // A copy is played, placed at the given point and turned about the vertical by degrees;
        // the defaults leave it at the origin, unturned.
        director.Copy(at, Rotation.FromEuler(0, turn)).Play();
    }
}
