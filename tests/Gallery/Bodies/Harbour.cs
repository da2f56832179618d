/*
 * Builds a quay scene from prop models: tiles for ground and water first, then the props of the
 * s_placed table, then jetty, boats, lanterns and people. Everything but the people goes through
 * Place, which leaves out a prop that the content lacks. Populate dresses townsfolk and players
 * and starts a movement on each of the former. Camera and sun are set here directly, for this one
 * view.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Bodies;

[Exhibit("harbour", "A corner of Lanternreach, built from its props")]
internal static class Harbour
{
    /// <summary>
    /// Positions are in world units and turns in degrees; all of these stand at height 0.
    /// </summary>
    private static readonly (string Prop, float X, float Z, float Yaw)[] s_placed =
    [
        ("HouseSmall", -9, 7, 160), ("HouseTall", -3.4f, 8.5f, 180), ("HouseShop", 3.2f, 8.2f, 184), ("Warehouse", 11.5f, 7.4f, 205),
        ("Lighthouse", 19, -1, 220), ("Well", -4, 2.6f, 20), ("Stall", 2.4f, 3.6f, 176), ("Arch", -13.5f, 2.5f, 90),
        ("LanternPost", -1, 0, 180), ("LanternPost", 7, 0, 0), ("LanternPost", -8, 0, 180), ("Bench", -6.2f, -0.6f, 0), ("Signpost", -9.6f, 1.6f, 200),
        ("Crate", 8, 3, 12), ("Crate", 9, 3.5f, 50), ("Barrel", 7.2f, 3.9f, 0), ("Barrel", 9.2f, 2.4f, 0), ("Chest", 6.4f, 2.2f, 200),
        ("Bollard", 4.6f, -1.5f, 0), ("Bollard", -3, -1.5f, 0), ("RopeCoil", 5.5f, -1.1f, 0), ("Fence", -11.5f, 4.6f, 0),
        ("TreeRound", -12, 8, 0), ("TreeBlossom", -6.6f, 4.4f, 40), ("TreePine", 16, 7, 0), ("TreePine", 17.8f, 5, 50), ("Bush", -0.3f, 6, 0),
        ("Bush", 6.3f, 5.8f, 90), ("Flowers", -5.4f, 5.5f, 0), ("Rock01", 16.5f, -2.2f, 0), ("Rock02", 20.8f, 2, 60), ("Rock03", 14, -1.2f, 0),
    ];

    public static void Build(Stage stage)
    {
        // Tiles are 4 units apart, so the ground runs from x -16 to 20.
        for (var x = -4; x <= 5; x++)
        {
            // The rearmost of the three rows is grass all along. In the other two, plaza lies from
            // x -8 to 4 and cobble on either side.
            for (var z = 0; z < 3; z++) Place(z == 2 ? "GroundGrass" : x is > -3 and < 2 ? "GroundPlaza" : "GroundCobble", x * 4, z * 4, 0, 0);
            Place("QuayWall", x * 4, -2, 180, 0);
            // Five rows of water from z -4.4 to -20.4, lying 1.15 below the ground.
            for (var z = 1; z < 6; z++) Place("Water", x * 4, -z * 4 - 0.4f, 0, -1.15f);
        }
        foreach (var (prop, x, z, yaw) in s_placed) Place(prop, x, z, yaw, 0);
        // Three pieces in line, 4 units apart, make a jetty out over the water.
        Place("JettyDeck", 1, -4.4f, 0, -0.55f);
        Place("JettyDeck", 1, -8.4f, 0, -0.55f);
        Place("JettyEnd", 1, -12.4f, 0, -0.55f);
        Place("BoatSail", 5.2f, -7.5f, 176, -1.3f);
        Place("BoatRow", -2.2f, -6, 30, -1.25f);
        // Five lanterns hang in a sagging arc: the outer two at 2.5, the middle one at 2.2.
        for (var i = 0; i < 5; i++) Place("PaperLantern", -7 + i * 2, 0.1f, 0, 2.5f - 0.3f * MathF.Sin(i * MathF.PI / 4));

        Populate();
        stage.Camera.FieldOfView = 46;
        stage.Camera.Transform.Position = new Vector3(-6.5f, 6.6f, -15);
        stage.Camera.Transform.LookAt(new Vector3(1, 1.4f, 1.5f));
        stage.Sun.Transform.EulerAngles = new Vector3(42, 30, 0);
    }

    private static void Populate()
    {
        (string Body, float X, float Z, float Yaw, string State)[] people =
        [
            ("Models/People/Ditta", 7.2f, 1.2f, 210, "Interact01"), ("Models/People/Pell", 2.4f, 5, 180, "Wave"), ("Models/People/Wen", 1.3f, -11.4f, 150, "Idle"),
            ("Models/People/Barnaby", -6.2f, 1.4f, 120, "Talk"), ("Models/People/Finch", -4.9f, 0.9f, 290, "Congrats"), ("Models/People/Hob", 0.4f, 2, 200, "Walk"),
        ];
        // Who stands beyond z -3 is out on the jetty and gets height 0; the others are lifted by
        // 0.01. A missing body or animator is passed over.
        foreach (var (body, x, z, yaw, state) in people)
            Wardrobe.Dress(body, new Vector3(x, z < -3 ? 0 : 0.01f, z), yaw)?.GetComponent<Animator>()?.Play(TextHash.Of(state));
        // The classes stand in one row along the quay, 1.5 apart, and are given no movement here.
        for (var i = 0; i < Wardrobe.Players.Length; i++) Wardrobe.Dress(Wardrobe.Players[i], new Vector3(-3.6f + i * 1.5f, 0.01f, -0.7f), 190);
    }

    private static void Place(string prop, float x, float z, float yaw, float height)
    {
        if (Assets.Load<SceneObject>($"Models/Props/{prop}") is { } template) template.Copy(new Vector3(x, height, z), Rotation.FromEuler(0, yaw));
    }
}
