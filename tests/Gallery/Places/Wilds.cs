/*
 * Shows the game's wild places and dungeons with their monsters standing in them. Each exhibit
 * gives Wilds.Show a scene name, a camera point and a point to look at. Show opens the scene
 * through Towns.Show, gathers the troupe, reads the monster table and the level data of the same
 * name, and enters one monster for each monster place in that data.
 */
using System.Numerics;
using Engine;
using Gallery.Bodies;
using Gallery.Widgets;
using Game;
using MultiGame;

namespace Gallery.Places;

[Exhibit("salt-flats", "The Salt Flats in the morning, from the town's gate")]
internal static class SaltFlats
{
    public static void Build(Stage stage) => Wilds.Show("SaltFlats", new Vector3(53, 7, -9), new Vector3(20, 1, 8));
}

[Exhibit("salt-flats-beacon", "The sunken lighthouse, and who gathers there")]
internal static class SaltFlatsBeacon
{
    /// <summary>
    /// The same scene and monsters as SaltFlats; only the camera differs, as Show places the
    /// monsters by the scene name alone.
    /// </summary>
    public static void Build(Stage stage) => Wilds.Show("SaltFlats", new Vector3(-21, 4.5f, -7), new Vector3(-38, 3, 18));
}

[Exhibit("cinderpines", "The Cinderpines at sunset, where the green ends")]
internal static class Cinderpines
{
    /// <summary>
    /// PinesEmbers looks from the same two points, so change both together if the pictures are to
    /// stay comparable.
    /// </summary>
    public static void Build(Stage stage) => Wilds.Show("Cinderpines", new Vector3(1, 5, -28), new Vector3(2, 2, 0));
}

[Exhibit("cinderpines-anchor", "The anchor that somebody dropped in a forest")]
internal static class CinderpinesAnchor
{
    public static void Build(Stage stage) => Wilds.Show("Cinderpines", new Vector3(0, 4.5f, 14), new Vector3(12, 4, 38));
}

[Exhibit("bell-rock", "Bell Rock at low tide")]
internal static class BellRock
{
    /// <summary>
    /// RockStorm shares this view, but goes through Weathers.Show and so has rain and no monsters.
    /// </summary>
    public static void Build(Stage stage) => Wilds.Show("BellRock", new Vector3(-2, 6, -20), new Vector3(2, 2, 10));
}

[Exhibit("noonrain", "Noonrain, from where the boards begin")]
internal static class Noonrain
{
    public static void Build(Stage stage) => Wilds.Show("Noonrain", new Vector3(-40, 5, -32), new Vector3(0, 2, 0));
}

[Exhibit("noonrain-outflow", "Where the noon comes from")]
internal static class NoonrainOutflow
{
    public static void Build(Stage stage) => Wilds.Show("Noonrain", new Vector3(4, 5, 8), new Vector3(22, 7, 34));
}

[Exhibit("shallows", "The High Shallows at sunrise, from the basket")]
internal static class Shallows
{
    public static void Build(Stage stage) => Wilds.Show("Shallows", new Vector3(-3, 5, -44), new Vector3(4, 3, 0));
}

[Exhibit("shallows-mooring", "The rope, and what hangs on it")]
internal static class ShallowsMooring
{
    public static void Build(Stage stage) => Wilds.Show("Shallows", new Vector3(2, 5, 16), new Vector3(12, 5, 50));
}

[Exhibit("belfry", "The Drowned Belfry")]
internal static class Belfry
{
    public static void Build(Stage stage) => Wilds.Show("Belfry", new Vector3(2, 5, -20), new Vector3(0, 2, 10));
}

[Exhibit("warehouse", "The Warehouse after Hours")]
internal static class Warehouse
{
    public static void Build(Stage stage) => Wilds.Show("Warehouse", new Vector3(0, 6, -36), new Vector3(0, 1, -12));
}

[Exhibit("overboard", "The hole below the anchor, and what fell into it")]
internal static class Overboard
{
    public static void Build(Stage stage) => Wilds.Show("Overboard", new Vector3(0, 6, -24), new Vector3(0, 1, 8));
}

[Exhibit("yard", "The Practice Yard")]
internal static class Yard
{
    public static void Build(Stage stage) => Wilds.Show("Yard", new Vector3(-10, 6, -16), new Vector3(4, 1, 6));
}

/// <summary>
/// The name serves twice, for the scene and for its level data: "Belfry" opens the scene Belfry and
/// reads Level_Belfry. A new exhibit needs both.
/// </summary>
internal static class Wilds
{
    /// <summary>Opens a scene, and stands the monsters of its level in their places.</summary>
    public static void Show(string name, Vector3 from, Vector3 to)
    {
        Towns.Show(name, from, to);
        // The scene's root has found no game by then, and leaves the place to us.
        Host.Current.Tick();
        // Comes after the tick, so that the scene's root has already run without a game. The lines
        // below need it done, as they use Global.DataManager and enter monsters.
        Troupe.Gather();
        // Fills the table in which the loop below looks up each monster's row.
        Client.Read<TBL.MonsterTable.Loader>();
        var level = new LevelDesignDataManager().ReadLDData($"Level_{name}", Global.DataManager.Language, isResourceLoad: false)!;
        // Level data holds other objects too, and spawn places for other kinds; both are passed
        // over.
        foreach (var place in level._objects.OfType<LevelDesign.LDSpawnObject>().Where(place => place._objectType == eObjectType.MONSTER))
        {
            // The id in the level data is the key of the monster's row, which gives its model and
            // its size.
            var row = TBL.MonsterTable.Monster.Map_[place._tblID];
            // The level data keeps the turn in radians and Enter is given degrees: 1.5708 becomes
            // 90. The row has one scale for all three axes, so 1.5 gives (1.5, 1.5, 1.5).
            Troupe.Enter(row.Resource_Path_ID, eObjectType.MONSTER, place._position, float.RadiansToDegrees(place._radY)).Transform.LocalScale = new Vector3(row.Scale);
        }
    }
}
