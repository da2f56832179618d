/*
 * Shows all bodies of the wardrobe's main lists at once, in rows one behind the other, with the
 * guardians floating above the front. Place centres each row, so lists of any length stay in the
 * middle of the view.
 */
using System.Numerics;
using Engine;

namespace Gallery.Bodies;

[Exhibit("bodies", "Everyone who lives in the harbour, and some who should not")]
internal static class LineUp
{
    public static void Build(Stage stage)
    {
        Place(Wardrobe.Players, z: 0, apart: 1.5f);
        // The first ten townsfolk stand before the rest; the list must hold at least ten.
        Place(Wardrobe.People[..10], z: 2.4f, apart: 1.2f);
        Place(Wardrobe.People[10..], z: 4.8f, apart: 1.4f);
        Place(Wardrobe.Monsters, z: 8, apart: 3.6f);
        Place(Wardrobe.Guardians, z: 0.6f, apart: 0.9f, height: 2.1f);
        Wardrobe.Show(stage, 40, from: new Vector3(0, 5.4f, -9.5f), at: new Vector3(0, 0.9f, 1.6f));
    }

    private static void Place(string[] bodies, float z, float apart, float height = 0)
    {
        // Four bodies 1.5 apart stand at -2.25, -0.75, 0.75 and 2.25.
        for (var i = 0; i < bodies.Length; i++) Wardrobe.Dress(bodies[i], new Vector3((i - (bodies.Length - 1) / 2f) * apart, height, z));
    }
}
