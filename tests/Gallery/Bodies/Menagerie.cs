/*
 * Sets out monsters in rows, small ones in front and large ones behind, each at a given scale.
 * Menagerie.Show does the work for both exhibits here: it takes rows of names and scales, centres
 * each row and aims the camera. The second exhibit only hands it other rows.
 */
using System.Numerics;
using Engine;

namespace Gallery.Bodies;

[Exhibit("monsters", "The monsters around the town, as large beside each other as in the fields")]
internal static class Menagerie
{
    /// <summary>
    /// The scale applies equally to all three axes; the outer index is the row, counted from the
    /// front.
    /// </summary>
    private static readonly (string Name, float Scale)[][] s_rows =
    [
        [("TideCrab", 0.8f), ("TollCrab", 1), ("Wickling", 0.8f), ("CinderWickling", 0.95f), ("ConeCrab", 0.75f), ("SootGull", 1), ("BellCrab", 1.1f), ("DrownedLantern", 1)],
        [("OldPincer", 1.9f), ("LandladyOut", 2.2f), ("Landlady", 2.4f), ("AnchorGolem", 1.2f), ("LastKiln", 1.7f)],
    ];

    public static void Build(Stage stage) => Show(stage, s_rows);

    public static void Show(Stage stage, (string Name, float Scale)[][] rows)
    {
        foreach (var (row, monsters) in rows.Index())
        {
            // Only the front row stands close; any row behind it gets room for large bodies.
            var apart = row == 0 ? 1.7f : 3.6f;
            foreach (var (i, (name, scale)) in monsters.Index())
            {
                // Eight in the front row start at -3.5 × 1.7 = -5.95. Each further row stands 5
                // units back.
                var place = new Vector3((i - (monsters.Length - 1) / 2f) * apart, 0, row * 5);
                // A name without a model leaves a gap, and the others keep their places.
                if (Wardrobe.Dress($"Models/Monsters/{name}", place, yaw: 200) is { } body) body.Transform.LocalScale = new Vector3(scale);
            }
        }
        Wardrobe.Show(stage, 42, from: new Vector3(0, 4.6f, -10.5f), at: new Vector3(0, 1.2f, 2));
    }
}

[Exhibit("monsters-beyond", "Those of Noonrain and the High Shallows")]
internal static class Strangers
{
    /// <summary>
    /// The same camera serves both exhibits, so new rows have to fit the same view.
    /// </summary>
    public static void Build(Stage stage) => Menagerie.Show(stage,
    [
        [("BrollyCrab", 1), ("DampWickling", 0.95f), ("HatboxCrab", 1), ("LooseKite", 1.15f)],
        [("Parasol", 2), ("Downspout", 1.9f), ("Weathercock", 1.9f), ("LongMooring", 2.1f)],
    ]);
}
